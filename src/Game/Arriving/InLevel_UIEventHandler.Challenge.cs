namespace Corvalis.Brambleton;

/// <remarks>A challenge runs against the clock, with the shop at hand.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    static void BeginChallenge(LevelData level)
    {
        if (!level.IsChallenge)
        {
            ChallengeLevelController.SetAsDisabled();
            return;
        }
        if (level.GetChallengeV2Data() is { } next) ChallengeLevelController.Init(next.TimeLimit);
    }

    /// <summary>A challenge whose time is over by now has no goal any more.</summary>
    static void AnnounceGoal(LevelData level)
    {
        if (!level.IsChallenge) Instance.StartRoutine(SetLevelGoalPopup(OnLevelIntroClose));
        else if (ChallengeLevelController.TimeLeftInSeconds is < 0 or > 1) Instance.StartRoutine(SetLevelGoalPopup(Instance.OnChallengeIntroClose));
        else IsAnnouncingGoal = false;
    }

    static void ShowChallengeExit()
    {
        UIManager.Show(new ChallengeExitDefinition(
            static () => UIManager.Show(Doors.Shop, page: ""), ShowBuyTimePopup, static () => CommonUISystem.Instance.Modal_LevelOptions.Event_CampButtonPressed()));
    }

    /// <summary>Offers more time.</summary>
    public static void ShowBuyTimePopup()
    {
        if (!Game.InAChallengeArea) return;
        UIManager.Show(Component_Plume_ModalBuyTime.Offer());
    }
}
