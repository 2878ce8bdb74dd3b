using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>All that is free each day, on one panel.</summary>
[Panel(Path)]
public sealed class Component_Plume_FreeRewards : PopupUIBase
{
    public const string Path = Doors.Gifts;

    /// <summary>Its pages.</summary>
    public const int Calendar = 0, Films = 1, Energy = 2, Return = 3;

    /// <summary>That of the tallest page: the tabs stay where they are.</summary>
    const float Height = 624;

    readonly UITab[] _tabs =
    [
        new("1f4c5", "UI/FreeRewards/Calendar"), new("1f3ac", "UI/FreeRewards/Videos"),
        new("1f31e", "HUD/Awake"), new("1f44b", "UI/FreeRewards/Return"),
    ];

    readonly UITabs SelectTabs;
    readonly UIButton _cross;
    readonly UILoginReward7Day Reward7Day = new();
    readonly UILoginReward30Day Reward30Day = new();
    readonly Component_Plume_VideoReward VideoReward = new();
    readonly Component_Plume_UIPanel_UnlimitedEnergy UnlimitedEnergy = new();
    readonly UIPanel_ReturnReward ReturnReward = new();

    public Component_Plume_FreeRewards()
    {
        SelectTabs = Tabs(SwitchTabTo, _tabs);
        var pages = new Column(0, Reward7Day, Reward30Day, VideoReward, UnlimitedEnergy, ReturnReward) { Share = 1 };
        _cross = Pages(SelectTabs, 1580, Sized(Row(0, pages), height: Height), Event_OkayClicked);
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ShipSetting = new() { homeShipPos = ShipPlace(.92f, .93f), onlyHomeShip = true };
    }

    /// <summary>Which page is open.</summary>
    public int currentTabIndex { get; private set; }

    /// <summary>The calendar comes with the fourth fog.</summary>
    public static bool IsCalendarLocked =>
        UI_TutorManager.IsPending(TutorStep.Tip_FreeReward) && Board.Exists && Board.Instance.GetFogArea(FogGroupID.E)
        && Game.CurrentLevel?.Data.FogGoals.GetValueOrDefault(FogGroupID.E) is not { m_completed: true };

    /// <summary>Films aren't for the first day, unless the player has looked at everything else.</summary>
    public static bool AreFilmsLocked => !LocalDB.GetVideoShopPushedState();

    static UI_FreeRewards_Btn HudButton => CommonUISystem.Instance.mainPanel.FreeRewardsBtn;

    /// <summary>Whether there is anything to see but the time without naps.</summary>
    public static bool HasGifts => !IsCalendarLocked || !AreFilmsLocked || HudButton.returnRewardOpen;

    /// <summary>Those on which something can be taken now, the most pressing first.</summary>
    public static IEnumerable<int> PagesWithNews => new[] { Calendar, Return, Films, Energy }.Where(static page => page switch
    {
        Calendar => UI_FreeRewards_Btn.HasClaim && !IsCalendarLocked,
        Return => HudButton.returnRewardOpen && HudButton.CanReceiveToday(),
        Films => UI_FreeRewards_Btn.HasFilmGift && !AreFilmsLocked,
        _ => UI_FreeRewards_Btn.HasEnergy && !HudButton.returnRewardOpen,
    });

    static bool IsEnergyOffered => UI_ElvesLimitlessWork.IsLimitlessAvailable || UI_ElvesLimitlessWork.CheckLimitlessTimeLeft();

    public override void TurnTo(string page) => SwitchTabTo(page switch
    {
        Doors.Films => Films,
        Doors.Energy => Energy,
        Doors.Return => Return,
        _ => Calendar,
    });

    /// <summary>Something was taken, perhaps from here.</summary>
    public static void RefreshOpenOne()
    {
        if (UIManager.GetUIByPrefabName(Path) is Component_Plume_FreeRewards panel && panel) panel.UpdatePIP();
    }

    /// <summary>Opens a page, or another one as long as that is locked.</summary>
    public void SwitchTabTo(int tab)
    {
        currentTabIndex = SelectTabs.Open = tab switch
        {
            Calendar when IsCalendarLocked => UI_ElvesLimitlessWork.IsLimitlessAvailable || AreFilmsLocked ? Energy : Films,
            Films when AreFilmsLocked => UI_ElvesLimitlessWork.IsLimitlessAvailable || IsCalendarLocked ? Energy : Calendar,
            _ => tab,
        };
        if (currentTabIndex == Calendar) UI_TutorManager.MarkDone(TutorStep.Tip_FreeReward); // whoever has found it needn't be shown it
        bool isMonth = UI_FreeRewards_Btn.IsMonth;
        if (currentTabIndex == Calendar && isMonth) Reward30Day.InitPanel(this);
        if (currentTabIndex == Calendar && !isMonth) Reward7Day.InitPanel(this);
        if (currentTabIndex == Films) VideoReward.InitPanel(this);
        if (currentTabIndex == Energy) UnlimitedEnergy.InitPanel(this);
        if (currentTabIndex == Return) ReturnReward.InitPanel(this);
        Reward7Day.SceneObject.Active = currentTabIndex == Calendar && !isMonth;
        Reward30Day.SceneObject.Active = currentTabIndex == Calendar && isMonth;
        VideoReward.SceneObject.Active = currentTabIndex == Films;
        UnlimitedEnergy.SceneObject.Active = currentTabIndex == Energy;
        ReturnReward.SceneObject.Active = currentTabIndex == Return;
        _cross.SceneObject.Active = currentTabIndex != Energy || !UnlimitedEnergy.IsQuestion; // "Not now" says it better
    }

    public override bool IsOfToday => true;

    public override void OnRefresh()
    {
        UpdateLockState();
        SwitchTabTo(PagesWithNews.FirstOrDefault(Calendar));
    }

    public override void OnShowBegin() => UpdatePIP();

    public override void OnShowEnd() => HudButton.UpdatePIP();

    /// <summary>Says on which pages something waits.</summary>
    public void UpdatePIP()
    {
        UpdateLockState();
        foreach (int page in new[] { Calendar, Films, Energy, Return }) _tabs[page].Badge.Text = PagesWithNews.Contains(page) ? "!" : "";
    }

    /// <summary>What can't be opened yet isn't there.</summary>
    public void UpdateLockState()
    {
        _tabs[Calendar].SceneObject.Active = !IsCalendarLocked;
        _tabs[Films].SceneObject.Active = !AreFilmsLocked;
        _tabs[Return].SceneObject.Active = HudButton.returnRewardOpen;
        _tabs[Energy].SceneObject.Active = IsEnergyOffered && !HudButton.returnRewardOpen;
    }

    /// <summary>Once he has seen the calendar there are films, too; they wait until he asks for them.</summary>
    public void Event_OkayClicked()
    {
        if (currentTabIndex == Calendar) LocalDB.UpdateVideoShopPushedState(true);
        UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
    }
}
