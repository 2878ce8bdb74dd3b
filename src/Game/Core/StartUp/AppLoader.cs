namespace Corvalis.Brambleton;

/// <summary>The first scene: it reads the preferences. Everything else waits until the loading screen is seen.</summary>
public sealed class AppLoader : Component
{
    protected override void OnStarted() => StartRoutine(Prepare());

    static IEnumerator<Wait?> Prepare()
    {
        yield return null;
        LanguageManager.SelectStartupLanguage();
        LoadingScreen.Instance.ShowNextTip();
        LoadingScreen.Instance.SetProgress(0);
        yield return null;
        if (Graphics.Gpu is not null) BoardArt.PaintAhead();
        VantorSdk.Init();
        LocalDB.Init();
        BrambletonAppConfig.Init();
        Scenes.Load(GameScenes.GameLoader);
    }
}
