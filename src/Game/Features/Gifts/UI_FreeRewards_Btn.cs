/*
 * Puts the gifts button on the HUD and shows on it how many pages have something to take.
 * CheckStatus first brings the return presents up to date, then decides whether the button is
 * seen, then counts. UpdatePIP can also be called alone, when only the count has changed. The
 * conditions offered as static properties are read afresh from saved data and game state.
 */
namespace Corvalis.Brambleton;

/// <summary>The way to all that is free. It counts what waits there.</summary>
public sealed partial class UI_FreeRewards_Btn : HudFeature
{
    const int DaysOfFirstCalendar = 7;

    readonly UIHudButton _button;

    public UI_FreeRewards_Btn() : base(HudGroup.Offers, order: 120) => Whole = _button = new UIHudButton("1f381", "HUD/Gifts", Event_Clicked);

    /// <summary>Whether the first seven days are over.</summary>
    public static bool IsMonth => LocalDB.hasNormalLoginReward30Day || LocalDB.hasVideoLoginReward30Day || LocalDB.loginReward7DayIdx >= DaysOfFirstCalendar;

    /// <summary>Whether today's present waits.</summary>
    public static bool HasClaim => LocalDB.loginReward7DayIdx < DaysOfFirstCalendar ? LocalDB.hasNormalLoginReward7Day : LocalDB.hasNormalLoginReward30Day;

    public static bool HasFilmGift => Game.InAHomeArea && (!CommonUISystem.VideoFreeRewardCollectedToday || Component_Plume_VideoReward.HasTier);

    public static bool HasEnergy => UI_ElvesLimitlessWork.IsLimitlessAvailable && !LocalDB.isELF_LimitlessWork;

    /// <summary>
    /// Holds only while the first level is not won, the gift tutorial is still pending and fog area
    /// D is there. One of these failing is enough to end it.
    /// </summary>
    static bool IsTooEarly => !LevelDataManager.WasWon(Consts.LEVEL_START_1) && UI_TutorManager.IsPending(TutorStep.Tip_FreeReward)
        && Board.Instance.GetFogArea(FogGroupID.D);

    public override bool IsOfUse => _button.News > 0;

    public override void OnPlaceReady() => CheckStatus();

    public void CheckStatus()
    {
        // Comes before the two lines below, so that whatever they read of the return state is
        // already up to date.
        if (Game.InAHomeArea && !IsTooEarly) CheckReturn();
        SceneObject.Active = Game.InAHomeArea && !IsTooEarly && Component_Plume_FreeRewards.HasGifts;
        UpdatePIP();
    }

    /// <summary>Counts the pages on which something can be taken now.</summary>
    public void UpdatePIP()
    {
        _button.News = Component_Plume_FreeRewards.PagesWithNews.Count();
        // The film button is checked along with each count, so callers need not do it themselves.
        CommonUISystem.Instance.mainPanel.VideoRewardBtn.CheckStatus();
    }

    public void Event_Clicked() => UIManager.Instance.OpenUIPanel(Component_Plume_FreeRewards.Path);
}

public sealed partial class UIPanel_MainPanel
{
    public UI_FreeRewards_Btn FreeRewardsBtn { get; } = new();
}
