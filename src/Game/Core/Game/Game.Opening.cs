namespace Corvalis.Brambleton;

/// <remarks>Shortcuts for developers, tests and play scripts.</remarks>
public sealed partial class Game
{
    const int MostFrames = 60 * Clock.Rate;

    static Level? _drawnLevel;

    /// <summary>Whether a place stands, and nothing covers it any more.</summary>
    public static bool IsPlayable => GameState == GameStateID.InLevel && !CommonUISystem.Instance.uiPanel_loadPanel.IsShowing;

    /// <summary>Opens a level or a gallery at once: what lies on the way isn't drawn.</summary>
    /// <param name="place">Empty to go the way that every player goes.</param>
    /// <returns>Whether there is such a place.</returns>
    public static bool Open(string place)
    {
        if (place == "") return true;
        SkipUntil(static () => IsLoaded);
        if (!GoTo(place)) return false;
        SkipUntil(() => Scenes.Loaded == place || IsPlayable);
        return true;
    }

    /// <summary>Leaves for a level or a gallery. On the loading screen nobody has to tap for it.</summary>
    /// <returns>Whether there is such a place.</returns>
    public static bool GoTo(string place)
    {
        if (!Scenes.Exists(place) && !Level.Exists(place)) return false;
        if (GameLoader.Exists) GameLoader.Instance.IsOn = false;
        UserStartPlay = true;
        if (Scenes.Exists(place)) Scenes.Load(place);
        else LoadLevel(place);
        return true;
    }

    /// <summary>Makes the scene for a level that was drawn by hand. It is built there in the next frame.</summary>
    internal static void PrepareSceneFor(Level level)
    {
        (_drawnLevel, CurrentLevel, m_nextLevelID) = (level, level, level.ID);
        (IsLoaded, UserStartPlay) = (true, true);
        (GameState, m_currentScene) = (GameStateID.LoadingLevel, SceneID.SCENE_SWITCH);
        Scenes.Load(GameScenes.SceneLevel);
        FrameLoop.Step();
    }

    static void SkipUntil(Func<bool> isThere)
    {
        for (int i = 0; i < MostFrames && !isThere(); i++) FrameLoop.Step();
    }
}
