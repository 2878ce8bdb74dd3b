namespace Corvalis.Brambleton;

/// <remarks>What the player has paid for.</remarks>
public static partial class LocalDB
{
    [NotBuilt]
    public static void Update10DayPayDataToday(float addPayUsdNum) { }

    /// <summary>Adds to what was spent today.</summary>
    [NotBuilt]
    public static void UpdateGemSpendInOneDay(GemSpendTo spendTo, int gems) { }
}
