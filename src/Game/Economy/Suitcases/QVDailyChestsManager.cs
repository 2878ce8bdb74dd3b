namespace Corvalis.Brambleton;

/// <summary>The chest that opens once a day.</summary>
public static partial class QVDailyChestsManager
{
    /// <summary>What it stands on.</summary>
    public const string Daily_Chest_Prefab = "DailyChestPlinth_Root";

    [NotBuilt]
    public static void FastForwardToNextChest() { }

    /// <summary>The chest comes when it is due.</summary>
    /// <param name="hasChest">Whether this visit counts.</param>
    [NotBuilt]
    public static void OnEnterCamp(bool hasChest) { }

    /// <summary>The player is a friend's guest.</summary>
    [NotBuilt]
    public static void OnVisitCamp() { }

    [NotBuilt]
    public static bool IsDailyChestUnlocked => false;
}
