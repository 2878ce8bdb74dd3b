namespace Corvalis.Brambleton;

/// <summary>The first scene: it reads the preferences, and then the loading screen comes.</summary>
public sealed class AppLoader : Component
{
    /// <summary>So the sky is there from the first picture on.</summary>
    public AppLoader() => new WelcomeSky(SceneObject);

    protected override void OnStarted() => StartRoutine(Prepare());

    /// <summary>Everything else waits until the first picture is seen.</summary>
    static IEnumerator<Wait?> Prepare()
    {
        yield return null;
        LanguageManager.SelectStartupLanguage();
        VantorSdk.Init();
        LocalDB.Init();
        BrambletonAppConfig.Init();
        yield return null;
        Scenes.Load(GameScenes.GameLoader);
    }
}
