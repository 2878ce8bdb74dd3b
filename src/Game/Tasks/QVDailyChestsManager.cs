namespace Corvalis.Brambleton;

/// <summary>The chest that opens once a day.</summary>
public static partial class QVDailyChestsManager
{
    /// <summary>What it stands on.</summary>
    public const string Daily_Chest_Prefab = "DailyChestPlinth_Root";

    [NotBuilt]
    public static bool IsDailyChestUnlocked => false;
}
