namespace Corvalis.Brambleton;

/// <summary>Reports to the engine's own statistics.</summary>
public static partial class Track
{
    [NotBuilt]
    public static void LevelWin_FirstTime(LevelData levelData) { }
}
