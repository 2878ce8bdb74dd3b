namespace Corvalis.Brambleton;

/// <remarks>How the player's camp shows itself to others.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const int PowerThatFriendsSee = 8;

    static bool IsFriendModeRequirementMet() => DrawnObject.TotalDragonPower >= PowerThatFriendsSee;

    static bool ShouldAutoShowCampProfileUI() =>
        IsFriendModeRequirementMet() && TomeTip.TipsShownBefore.Contains("SD_CampWelcome") &&
        QVServices.GetFriendService() is { } friends && GameBackendServiceUtils.IsAvailable &&
        friends.IsAuthenticated() && friends.IsSocialModuleEnabled() && !friends.HasCampProfileBeenSet();

    static void AskForProfile()
    {
        if (ShouldAutoShowCampProfileUI()) UIManager.Instance.OpenUIPanel("Prefabs/Plume/GameUI/UIPanel_EditProfile");
    }

    /// <summary>The home camp greets with the name that the player gave it. A newcomer has something to do at once.</summary>
    static void ShowCampName(LevelData level)
    {
        if (UI_TutorManager.IsPending(TutorStep.SD_DragonEggs)) return;
        var friends = QVServices.GetFriendService();
        bool hasName = Game.InHomeCampArea && friends is not null && friends.IsSocialModuleEnabled() && friends.HasCampProfileBeenSet();
        ShowBanner(hasName && friends!.GetMyUserModel() is { } me ? me.CampName : level.LevelBanner);
    }
}
