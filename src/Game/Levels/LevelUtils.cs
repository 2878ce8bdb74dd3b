namespace Corvalis.Brambleton;

/// <summary>Counts what happens during one visit to a level.</summary>
public static class LevelUtils
{
    public static LevelStats levelStats { get; private set; } = new();

    /// <summary>Told whenever a level is won, lost or left.</summary>
    public static void EndLevel(Level level, EnumLevelEndStatus status) => DEBUG.Log($"{level.ID}: {status}");
}
