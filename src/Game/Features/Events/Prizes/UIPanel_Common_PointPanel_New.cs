/*
 * Shows the prize steps of an event in two rows, with the season's column beside them: ticket,
 * ranks and second helpings. OnRefresh dresses the panel, sets the texts, builds the steps and
 * then calls ShowPrizes, which renews only what changes with points, ticket and claims. PassPanel
 * gets its steps through LevelCount and StepOf, and claims go through ReceiveAllUnlockedReward to
 * the feast.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Where the points of an event are turned into prizes: below for everybody, above for those with a ticket.</summary>
[Panel(Path)]
public sealed class UIPanel_Common_PointPanel_New : PassPanel, IShowsPrizes
{
    public const string Path = "Prefabs/Plume/EventUI/Common/PointPanel/UIPanel_Event_PointPanel";

    readonly UILabel _title;
    readonly UIIcon _sign = Icon("1f3ee", 150, 8);
    readonly UIPrice BuyBtn;
    readonly UILabel BuyDesc = Label("UI/Btn/Active", Lead, Yellow.Edge);
    readonly Column _ticket;
    readonly UIButton _more;
    readonly UICommonIconItem _point = new(92);

    public UIPanel_Common_PointPanel_New()
    {
        // The feast is looked up when the button is pressed, not when the panel is made.
        BuyBtn = new(() => Feast.BuyTicket(Feast.Steps), Side - 48);
        var season = Column(Gap, Over(new UISun(210), .5f, .5f, _sign), new UICountdown(() => Feast.SecondsLeft),
            _ticket = Column(8, Label("UI/Event/Ticket"), BuyBtn), BuyDesc, Button(Blue, "UI/Event/Rank", static () => UIPanel_Common_EventLevelRank.OpenHere(), Side - 48),
            _more = Button(Paper, "UI/Event/More/Title", static () => UIManager.Instance.OpenUIPanel(UIPanel_Common_PointPanel.Path, UILayer.Normal), Side - 48, height: 72));
        _title = Lay(season, _point, Round(Blue, "?", UIPanel_Common_GameRules.Open, 56), scrollView, Close);
        ShipSetting = new() { homeShipPos = ShipPlace(.93f, .86f), onlyHomeShip = true, closeToCollectToShipImmediately = false };
    }

    protected override int LevelCount => Feast.Prizes.Count;

    protected override int FirstSeenLevel => Feast.Next.Step + 1;

    /// <summary>
    /// Falls back on Feast.Event when the player is at no feast, so the panel can also be opened
    /// from elsewhere.
    /// </summary>
    static Feast Feast => Feast.Here ?? Feast.Event;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        FeastPanel.Dress(this, Feast.Theme);
        _title.Text = Feast.Name;
        // A theme without a sign leaves the present picture in place.
        _sign.Picture = Feast.Theme?.Sign ?? _sign.Picture;
        _point.InitIcon(Feast.NameOf("Event_Point_1"), count: 0);
        battlePassTask.Text = Feast.HasReachedAll ? Terms.Find("SceneUI/GoalProgress/Completed") : Terms.Say("UI/Event/Next", Feast.PointsName);
        // The steps must be built before ShowPrizes, which ends by refreshing the items.
        Build();
        ShowPrizes();
    }

    public void ShowPrizes()
    {
        // 30 points of 120 fill a quarter of the bar; when nothing more is needed the bar is 0,
        // which avoids dividing by zero.
        var (_, points, needed) = Feast.Next;
        (battlePassProgressSlider.Value, battlePassProgressSlider.Text) = (needed > 0 ? (float)points / needed : 0, $"{points:n0}/{needed:n0}");
        _ticket.SceneObject.Active = !Feast.HasTicket;
        BuyDesc.SceneObject.Active = Feast.HasTicket;
        Feast.ShowPriceOfTicket(BuyBtn);
        // Open while at least one finished step was received exactly once, the same condition
        // under which UIScoreRewardItem offers a second helping.
        _more.IsEnabled = Feast.Progress.Exists(static it => it is { isCompleted: true, rewardReceivedTimes: 1 });
        RefreshItems();
    }

    /// <summary>
    /// ClaimPrizes gets the callback that hands out the goods and shows them; what it returns is
    /// passed on to FlyToShip.
    /// </summary>
    public override void ReceiveAllUnlockedReward() =>
        FlyToShip(RewardFromType.EventLevelScoreReward, Feast.ClaimPrizes(static goods => Globals.ClaimGoodsReward(goods, RewardFromType.EventLevelScoreReward,
            showGoodsPanel: true, Terms.Find("Dialogs/Level_UI_Reward"), subTextStr: Terms.Find("Dialogs/DailyPassCollect_YouGot"))));

    public override void EndSeason() { }

    protected override PassStep StepOf(int level) => Feast.Show(level);
}
