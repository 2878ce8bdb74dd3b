using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The loading screen. It tells how far the game is, and when all is there, it chooses the first place.</summary>
public sealed class GameLoader : Singleton<GameLoader>
{
    const int Tips = 26;
    const float SecondsPerTip = 1.2f;

    readonly UIProgress m_loadProgressBar;
    readonly UILabel m_loadingText;
    readonly Timer m_loadingTextTimer = new(SecondsPerTip);
    bool m_loadTriggered;

    public GameLoader()
    {
        new WelcomeScreen(SceneObject);
        m_loadingText = Label("", Title, White, Night);
        m_loadProgressBar = Progress(Green, 1000, 64);
        m_progressBarContainer = Pin(SceneObject, .5f, 1, Column(Near, m_loadingText, m_loadProgressBar));
        ShowNextTip();
        SetLoadProgressTo(0);
    }

    Pinned m_progressBarContainer { get; }

    /// <param name="progress">From 0 to 1.</param>
    public void SetLoadProgressTo(float progress)
    {
        m_loadProgressBar.Value = progress;
        m_loadProgressBar.Text = $"{(int)(progress * 100)}%";
    }

    /// <summary>How far the way into the first place is.</summary>
    public void SetEndLoadProgressTo(float progress)
    {
        m_progressBarContainer.SceneObject.Active = true;
        SetLoadProgressTo(progress);
    }

    public void HidePorgressBar() => m_progressBarContainer.SceneObject.Active = false;

    public void TryShowDebugLoadText(string step) => DEBUG.Log($"Loading: {step}");

    protected override void OnUpdate()
    {
        if (Game.IsLoaded) ChooseFirstPlace();
        else if (m_loadingTextTimer.IsUpdateDone(1f / Clock.Rate)) ShowNextTip();
    }

    void ShowNextTip()
    {
        m_loadingText.Text = ScriptLocalization.Get($"LoadText/Load_{Globals.RandomInt(0, Tips - 1)}");
        m_loadingTextTimer.Reset();
    }

    /// <summary>The player goes on where he left off. Home is where he goes otherwise.</summary>
    void ChooseFirstPlace()
    {
        if (m_loadTriggered) return;
        m_loadTriggered = true;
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
