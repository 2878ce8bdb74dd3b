namespace Corvalis.Brambleton;

/// <summary>What the interface shows while a level is played.</summary>
public sealed partial class InLevel_UIEventHandler : Singleton<InLevel_UIEventHandler>
{
    /// <summary>Asks how to leave the level.</summary>
    public static void LevelOptionsButtonClicked() => CommonUISystem.Instance.Modal_LevelOptions.Show();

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
