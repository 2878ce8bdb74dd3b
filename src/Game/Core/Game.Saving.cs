namespace Corvalis.Brambleton;

public sealed partial class Game
{
    /// <summary>Set when the level's save has to go in place of being written.</summary>
    public static bool DeleteCurrentLevel { get; set; }

    public static bool ShouldSaveInLevel => InAwayLevel && CurrentLevel is { RewardsSavedToFile: false };

    /// <summary>To be called after each change of the board or the wallet that a player would miss.</summary>
    /// <param name="delaySaveTime">Seconds, so that what follows from the change is saved with it.</param>
    [NotBuilt]
    public static void SaveLevelOrCamp(float delaySaveTime = 0) { }

    /// <summary>Saves whatever place the player is in, at once.</summary>
    [NotBuilt]
    public static void SaveCurrentSceneAndPlayerData() { }
}
