namespace Corvalis.Brambleton;

public sealed partial class Game
{
    /// <summary>The home camp's level; empty until the player has been there.</summary>
    public static string m_mostRecentHomeID { get; set; } = "";

    public static string m_mostRecentLevelID { get; set; } = "";

    /// <summary>Where the last run ended; empty when it was no level.</summary>
    public static string GamePreviouslyExitedOnLevelID { get; set; } = "";

    public static bool IsCampUnlocked => m_mostRecentHomeID != "";

    /// <summary>Leaves the place and goes to a level.</summary>
    [NotBuilt]
    public static void LoadLevel(string levelID) { }

    [NotBuilt]
    public static void Request_LoadHome() { }

    /// <summary>Ends the level and goes home: there is no map of the world any more.</summary>
    [NotBuilt]
    public static void Request_LoadWorldMap() { }

    /// <summary>Ends the level, but stays where the player is.</summary>
    [NotBuilt]
    public static void EndLevel() { }

    /// <summary>The level that is played was won.</summary>
    public static void LevelCompleted() => Finish(LevelStateID.Complete);

    /// <summary>The level that is played was lost.</summary>
    public static void Defeated() => Finish(LevelStateID.Defeat);

    static void Finish(LevelStateID end)
    {
        if (CurrentLevel is { State: not (LevelStateID.Complete or LevelStateID.Defeat) } level) level.SetState(end);
    }
}
