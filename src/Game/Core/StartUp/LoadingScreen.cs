namespace Corvalis.Brambleton;

/// <summary>The first thing that is seen, and all that is seen until the first place comes: the morning sky, with a loading bar below.</summary>
public sealed class LoadingScreen : Singleton<LoadingScreen>
{
    const int Tips = 26;

    readonly WelcomeSky _sky;
    LoadingBar? _bar;

    public LoadingScreen() => _sky = new(SceneObject);

    /// <summary>1 covers what lies behind the clouds, 0 lets it be seen.</summary>
    public float AirAlpha
    {
        set => _sky.Air.Alpha = value;
    }

    /// <summary>The bar comes with the player's language.</summary>
    LoadingBar Bar => _bar ??= new(SceneObject);

    public void ShowNextTip() => Bar.Words = ScriptLocalization.Get($"LoadText/Load_{Globals.RandomInt(0, Tips - 1)}");

    /// <param name="progress">From 0 to 1.</param>
    public void SetProgress(float progress) => Bar.Value = progress;

    /// <summary>The last tip stays above the way in.</summary>
    public void HideBar() => Bar.GiveWay();
}
