/*
 * Keeps the loading screen going until the game is loaded, then sends the player to a first place.
 * Each update either shows a new tip when the timer runs out or, once Game.IsLoaded is true, goes
 * to ChooseFirstPlace, which acts only once. That fades the screen's air and loads either home or
 * the level the player last left. When this component is destroyed, the loading screen goes with
 * it.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells on the loading screen how far the game is, and when all is there, chooses the first place.</summary>
public sealed class GameLoader : Singleton<GameLoader>
{
    const float SecondsPerTip = 1.2f;
    const float SecondsOfMorning = .8f;

    readonly LoadingScreen _screen = LoadingScreen.Instance;
    readonly UILabel m_debugLoadText = Label("", Small, White, Night);
    readonly Timer m_loadingTextTimer = new(SecondsPerTip);
    bool m_loadTriggered;
    bool didSendIndicatorEvent;

    public GameLoader() => Pin(SceneObject, 0, 1, m_debugLoadText);

    /// <param name="progress">From 0 to 1.</param>
    public void SetLoadProgressTo(float progress)
    {
        _screen.SetProgress(progress);
        if (progress <= 0 || didSendIndicatorEvent) return;
        didSendIndicatorEvent = true;
    }

    public void HidePorgressBar()
    {
        _screen.HideBar();
        m_debugLoadText.SceneObject.Active = false;
    }

    public void TryShowDebugLoadText(string step)
    {
        if (DEBUG.IsDevelopmentBuild) m_debugLoadText.Text = $"Loading: {step}";
    }

    protected override void OnStarted() => Feature.Tell(static it => it.OnStarted());

    protected override void OnUpdate()
    {
        if (Game.IsLoaded) ChooseFirstPlace();
        else if (m_loadingTextTimer.IsUpdateDone(1f / Clock.Rate)) ShowNextTip();
    }

    protected override void OnDestroyed() => _screen.SceneObject.DestroyNow();

    void ShowNextTip()
    {
        _screen.ShowNextTip();
        m_loadingTextTimer.Reset();
    }

    /// <summary>The player goes on where he left off. Home is where he goes otherwise.</summary>
    void ChooseFirstPlace()
    {
        // OnUpdate comes here again on each update after loading, and a second pass would build
        // the island and request a place anew.
        if (m_loadTriggered) return;
        m_loadTriggered = true;
        OpeningCloudManager.HaveGathered = true;
        WelcomeIsland.Build();
        Tween.Value(SceneObject, "Morning", SecondsOfMorning, share => _screen.AirAlpha = 1 - share, Ease.InQuad);

        string lastLevel = Game.GamePreviouslyExitedOnLevelID;
        // The order counts: old and new players go home before CanGoOnIn is asked, since that may
        // delete a save.
        if (IsOldPlayer() || IsNewPlayer() || !CanGoOnIn(lastLevel)) Game.Request_LoadHome();
        else Game.LoadLevel(lastLevel);
    }

    /// <summary>Whoever knows the home camp from before it grew needs no lessons, but has to see it.</summary>
    static bool IsOldPlayer()
    {
        if (!LocalDB.CheckIsUserBeforeUpgradeMap()) return false;
        UI_TutorManager.SpareVeteran();
        return true;
    }

    static bool IsNewPlayer() => UI_TutorManager.CheckNewPlayer()
        && (GuidePlayManager.IsGuideStep(GuidePlayManager.GUIDE_START_PLAYANIMATION) || DebugSetting.Has(static it => it.DebugTestGUide));

    static bool CanGoOnIn(string levelID)
    {
        if (LevelDataManager.LevelData.GetValueOrDefault(levelID) is not { } data || !data.Place.CanGoOn(data)) return false;
        if (Level.IsSaveFileMapVersionCurrent(levelID)) return true;
        // A save from another map version isn't continued. A level that ends loses it and starts
        // afresh, a lasting place keeps it, and the remembered ID is cleared for both.
        if (!data.Place.Lasts) Level.DeleteSaveFileAndBackup(levelID);
        Game.GamePreviouslyExitedOnLevelID = "";
        return false;
    }
}
