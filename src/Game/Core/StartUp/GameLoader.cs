namespace Corvalis.Brambleton;

/// <summary>The loading screen. It tells how far the game is, and when all is there, it chooses the first place.</summary>
public sealed class GameLoader : Singleton<GameLoader>
{
    const int Tips = 26;
    const float SecondsPerTip = 1.2f;
    const float SecondsOfMorning = .8f;

    readonly WelcomeSky _sky;
    readonly LoadingBar _bar;
    readonly Timer m_loadingTextTimer = new(SecondsPerTip);
    bool m_loadTriggered;

    public GameLoader()
    {
        (_sky, _bar) = (new(SceneObject), new(SceneObject));
        ShowNextTip();
        SetLoadProgressTo(0);
    }

    /// <param name="progress">From 0 to 1.</param>
    public void SetLoadProgressTo(float progress) => _bar.Value = progress;

    public void HidePorgressBar() => _bar.IsVisible = false;

    public void TryShowDebugLoadText(string step) => DEBUG.Log($"Loading: {step}");

    protected override void OnUpdate()
    {
        if (Game.IsLoaded) ChooseFirstPlace();
        else if (m_loadingTextTimer.IsUpdateDone(1f / Clock.Rate)) ShowNextTip();
    }

    void ShowNextTip()
    {
        _bar.Words = ScriptLocalization.Get($"LoadText/Load_{Globals.RandomInt(0, Tips - 1)}");
        m_loadingTextTimer.Reset();
    }

    /// <summary>The player goes on where he left off. Home is where he goes otherwise.</summary>
    void ChooseFirstPlace()
    {
        if (m_loadTriggered) return;
        m_loadTriggered = true;
        WelcomeIsland.Build();
        Tween.Value(SceneObject, "Morning", SecondsOfMorning, share => _sky.Air.Alpha = 1 - share, Ease.InQuad);

        string lastLevel = Game.GamePreviouslyExitedOnLevelID;
        if (CanGoOnIn(lastLevel)) Game.LoadLevel(lastLevel);
        else Game.Request_LoadHome();
    }

    /// <summary>Nobody begins on the island, nor in an event that is over.</summary>
    static bool CanGoOnIn(string levelID)
    {
        if (LevelDataManager.LevelData.GetValueOrDefault(levelID) is not { IsDemonIsland: false, IsEventLevel: false } data) return false;
        if (Level.IsSaveFileMapVersionCurrent(levelID)) return true;
        if (!data.IsAHomeArea) Level.DeleteSaveFileAndBackup(levelID);
        Game.GamePreviouslyExitedOnLevelID = "";
        return false;
    }
}
