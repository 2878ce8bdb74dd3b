namespace Corvalis.Brambleton;

public sealed partial class Game
{
    public static GameStateID GameState { get; internal set; }

    /// <summary>The place that stands: a level, the home camp, the island, or a friend's camp.</summary>
    public static Level? CurrentLevel { get; internal set; }

    /// <summary>The player himself holds everything still.</summary>
    public static bool PausedByPlayer { get; set; }

    public static bool IsModalShowingInLevel => CurrentLevel is { ActivePausers.Count: > 0 } || UIManager.HasUI;

    /// <summary>Whether objects, creatures and timers on the board stand still.</summary>
    /// <param name="ignoreUI">For what goes on behind open panels.</param>
    public static bool IsSimulationPaused(bool ignoreUI = false) =>
        CurrentLevel is { } level && !level.ShouldSimulateLevel(ignoreUI) || PausedByPlayer || IsChangingScenes;
}
