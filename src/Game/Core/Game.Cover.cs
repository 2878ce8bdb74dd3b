namespace Corvalis.Brambleton;

/// <remarks>What hides the change from one place to the next.</remarks>
public sealed partial class Game
{
    /// <summary>Behind the loading screen no other cover is needed.</summary>
    public static void ShowScreenTransition(string loadingText, bool isDemonIsland)
    {
        if (!GameLoader.Exists) CommonUISystem.Instance.uiPanel_loadPanel.ShowLoadTransition(loadingText.Replace("…", ""), isDemonIsland);
    }

    public static void HideScreenTransition() => CommonUISystem.Instance.uiPanel_loadPanel.HideLoadTransition();

    /// <param name="progress">From 0 to 1.</param>
    public static void SetScreenTransitionProgress(float progress)
    {
        if (GameLoader.Exists) GameLoader.Instance.SetEndLoadProgressTo(progress);
        else CommonUISystem.Instance.uiPanel_loadPanel.SetProgress(progress);
    }
}
