namespace Corvalis.Brambleton;

/// <summary>Takes the player into levels, and knows which he may enter.</summary>
public sealed partial class LevelManager : Singleton<LevelManager>
{
    /// <summary>Whether this player gets the B forms of the first levels.</summary>
    [NotBuilt]
    public static bool Level_BTest => false;

    /// <summary>The home camp has another map from today on. The board, once it has taken it in, sets this back.</summary>
    [NotBuilt]
    public static bool SetNewHomeName { get; set; }

    /// <summary>The last level in order that the player may enter.</summary>
    [NotBuilt]
    public static int TryGetUnLockMaxLevel() => 0;

    /// <summary>Null before the player has been in a level.</summary>
    public static LastEnterLevelInfo? lastEnterLevelInfo { get; set; }

    /// <summary>Set when a level begins anew: the chooser then shows new levels at once.</summary>
    public static bool isResetLevelCB { get; set; }

    /// <summary>The player is in a level: the chooser opens there the next time.</summary>
    [NotBuilt]
    public static void SetLastEnterLevelData_LevelIndex(int index) { }

    /// <summary>The player is home: he may have won new levels.</summary>
    [NotBuilt]
    public static void OnEnterCamp() { }

    /// <summary>Opens the level chooser.</summary>
    [NotBuilt]
    public static void ShowLevelPanel(ModalChooseLevelDefinition? definition) { }
}
