namespace Corvalis.Brambleton;

public sealed partial class Game
{
    public static GameStateID GameState { get; private set; }

    /// <summary>The place that stands: a level, the home camp, the island, or a friend's camp.</summary>
    public static Level? CurrentLevel { get; internal set; }

    /// <summary>From the save before a change of place until the new place is built.</summary>
    public static bool IsChangingScenes { get; private set; }

    public static bool IsShuttingDown { get; private set; }

    /// <summary>Whether all definitions and the player's data are there.</summary>
    [NotBuilt]
    public static bool IsLoaded => true;

    /// <summary>The player himself holds everything still.</summary>
    public static bool PausedByPlayer { get; set; }

    /// <summary>Whether objects, creatures and timers on the board stand still.</summary>
    public static bool IsSimulationPaused(bool ignoreUI = false) =>
        CurrentLevel is { } level && !level.ShouldSimulateLevel(ignoreUI) || PausedByPlayer;

    [NotBuilt]
    public static bool IsModalShowingInLevel => false;
}
