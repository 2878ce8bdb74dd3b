namespace Corvalis.Brambleton;

/// <remarks>What hides the change from one place to the next.</remarks>
public sealed partial class Game
{
    static string _firstLoadingText = "";

    /// <summary>The loading screen stays until the player has tapped it.</summary>
    public static void ShowScreenTransition(string loadingText, bool isDemonIsland)
    {
        if (GameLoader.Exists && !UserStartPlay) _firstLoadingText = loadingText;
        else CommonUISystem.Instance.uiPanel_loadPanel.ShowLoadTransition(loadingText, isDemonIsland);
    }

    public static void HideScreenTransition() => CommonUISystem.Instance.uiPanel_loadPanel.HideLoadTransition();

    /// <param name="progress">From 0 to 1.</param>
    public static void SetScreenTransitionProgress(float progress) => CommonUISystem.Instance.uiPanel_loadPanel.SetProgress(progress);

    /// <summary>The player is in: the place that has waited for him comes.</summary>
    internal static void StartPlay()
    {
        UserStartPlay = true;
        ShowScreenTransition(_firstLoadingText, isDemonIsland: false);
    }
}
