namespace Corvalis.Brambleton;

/// <summary>What the interface shows while a level is played.</summary>
public sealed partial class InLevel_UIEventHandler : Singleton<InLevel_UIEventHandler>
{
    /// <summary>Asks how to leave the level.</summary>
    public static void LevelOptionsButtonClicked() => CommonUISystem.Instance.Modal_LevelOptions.Show();

    [NotBuilt]
    public static void GoalProgressedButNotComplete(int index, bool playFeedback, Goal goal) { }

    /// <summary>Celebrates a goal in its place on the HUD.</summary>
    [NotBuilt]
    public static void CompleteGoal(int index, Goal goal) { }

    [NotBuilt]
    public static void ForceUpdateHomeStarTally(bool playFeedback) { }

    /// <summary>How many there are of what wins the level.</summary>
    [NotBuilt]
    public static void UpdateTopLevelGoal(int count) { }

    /// <summary>Great news, across the screen.</summary>
    [NotBuilt]
    public static void ShowBanner(string term) { }

    /// <summary>Tells what a fog asks for, and where to get it.</summary>
    [NotBuilt]
    public static void TryShowFogGoalInfoPanel(Component_FogArea fogArea) { }

    /// <summary>Offers the land under a fog for sale.</summary>
    [NotBuilt]
    public static void TryShowPremiumLandFogGoalInfoPanel(Component_FogArea fogArea) { }
}
