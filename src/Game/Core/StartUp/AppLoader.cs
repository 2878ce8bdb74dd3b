namespace Corvalis.Brambleton;

/// <summary>The first scene: it reads the preferences, and then the loading screen comes.</summary>
public sealed class AppLoader : Component
{
    const int FramesBeforeLoadingScreen = 2;

    int _waitFrames;

    /// <summary>So the sky is there from the first picture on.</summary>
    public AppLoader() => new WelcomeSky(SceneObject);

    protected override void OnStarted()
    {
        LanguageManager.SelectStartupLanguage();
        VantorSdk.Init();
        LocalDB.Init();
        BrambletonAppConfig.Init();
    }

    protected override void OnUpdate()
    {
        if (++_waitFrames == FramesBeforeLoadingScreen) Scenes.Load(GameScenes.GameLoader);
    }
}
