namespace Corvalis.Brambleton;

public sealed partial class Level
{
    /// <summary>Reads a level's map and opens it at the end of the frame.</summary>
    /// <returns>Whether there is one.</returns>
    public static bool Load(string levelName)
    {
        if (MapData.Load(levelName) is not { } map) return false;
        Open(new(levelName, map));
        return true;
    }

    public static void Open(Level level)
    {
        EngineLog.Notice($"{level.ID} opens.");
        Game.CurrentLevel = level;
        Scenes.Load(GameScenes.SceneLevel);
    }
}
