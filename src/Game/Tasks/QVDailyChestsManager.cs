namespace Corvalis.Brambleton;

/// <summary>The chest that opens once a day.</summary>
public static partial class QVDailyChestsManager
{
    [NotBuilt]
    public static bool IsDailyChestUnlocked => false;
}
