/*
 * Keeps daily sums of energy, gems and island goods in the preferences, one number for each kind.
 * The update methods go through CountToday, which adds and limits, and the getters read the same
 * key. For enum kinds KeyOf builds that key from the type and the number of the member. Nothing
 * here looks at the date, so the sums grow until they are taken off or ClearDay sets them to 0.
 */
namespace Corvalis.Brambleton;

/// <remarks>What has come in and was spent today. Whoever reports a day takes off what he has told.</remarks>
public static partial class LocalDB
{
    /// <summary>
    /// This key doesn't come from KeyOf, so ClearDay doesn't reach it; a negative addNum brings the
    /// sum down.
    /// </summary>
    const string EnergyUsed = "EgyUsed1Day";

    public static int GetEnergyUsedInOneDay() => Prefs.GetInt(EnergyUsed);

    /// <summary>Adds to the cups that were drunk today.</summary>
    public static void UpdateEnergyUsedInOneDay(int addNum) => CountToday(EnergyUsed, addNum);

    public static int GetGemSourceInOneDay(GemSourceFrom from) => Prefs.GetInt(KeyOf(from));

    public static void UpdateGemSourceInOneDay(GemSourceFrom from, int addNum) => CountToday(KeyOf(from), addNum);

    public static int GetGemSpendInOneDay(GemSpendTo spendTo) => Prefs.GetInt(KeyOf(spendTo));

    public static void UpdateGemSpendInOneDay(GemSpendTo spendTo, int addNum) => CountToday(KeyOf(spendTo), addNum);

    public static int GetIslandPowerSourceInOneDay(IslandPowerSourceFrom from) => Prefs.GetInt(KeyOf(from));

    public static void UpdateIslandPowerSourceInOneDay(IslandPowerSourceFrom from, int addNum) => CountToday(KeyOf(from), addNum);

    public static int GetIslandPowerSpendInOneDay(IslandPowerSpendTo spendTo) => Prefs.GetInt(KeyOf(spendTo));

    public static void UpdateIslandPowerSpendInOneDay(IslandPowerSpendTo spendTo, int addNum) => CountToday(KeyOf(spendTo), addNum);

    public static int GetIslandEnergySourceInOneDay(IslandEnergySourceFrom from) => Prefs.GetInt(KeyOf(from));

    public static void UpdateIslandEnergySourceInOneDay(IslandEnergySourceFrom from, int addNum) => CountToday(KeyOf(from), addNum);

    public static int GetIslandEnergySpendInOneDay(IslandEnergySpendTo spendTo) => Prefs.GetInt(KeyOf(spendTo));

    public static void UpdateIslandEnergySpendInOneDay(IslandEnergySpendTo spendTo, int addNum) => CountToday(KeyOf(spendTo), addNum);

    /// <summary>The day's sums of one kind begin at 0 again.</summary>
    public static void ClearDay<T>() where T : struct, Enum
    {
        // Touches the keys of this one enum only: for IslandEnergySpendTo, "IEn.Spend0" to
        // "IEn.Spend2".
        foreach (var kind in Enum.GetValues<T>()) Prefs.SetInt(KeyOf(kind), 0);
    }

    /// <summary>
    /// The number is appended to whichever prefix was chosen, so GemSourceFrom.Map gives
    /// "Gem.Source2". Enums that aren't listed share one prefix, and their members with equal
    /// numbers would share a sum; a new enum needs its own arm.
    /// </summary>
    static string KeyOf(Enum kind) => kind switch
    {
        GemSourceFrom => "Gem.Source",
        GemSpendTo => "Gem.Spend",
        IslandPowerSourceFrom => "IPo.Source",
        IslandPowerSpendTo => "IPo.Spend",
        IslandEnergySourceFrom => "IEn.Source",
        IslandEnergySpendTo => "IEn.Spend",
        _ => "RemainsBeing",
    } + $"{kind:d}";

    /// <summary>
    /// Adds as long, so that a large sum is limited instead of wrapping around to a negative one. A
    /// sum never falls below 0: 5 with an addNum of -8 gives 0.
    /// </summary>
    static void CountToday(string key, int addNum) => Prefs.SetInt(key, (int)Math.Clamp((long)Prefs.GetInt(key) + addNum, 0, maxIntNum));
}

/// <summary>Where the island's power has come from. Saved by number.</summary>
public enum IslandPowerSourceFrom
{
    /// <summary>
    /// The order fixes the saved keys: HomeMerge is "IPo.Source0", IslandAD "IPo.Source3".
    /// </summary>
    HomeMerge, IslandClick, IslandCastle, IslandAD,
}

/// <summary>Saved by number.</summary>
public enum IslandPowerSpendTo
{
    UnlockArea,
}

/// <summary>Saved by number.</summary>
public enum IslandEnergySpendTo
{
    /// <summary>
    /// Castle is 2 here, so a member put before it would take over its saved sum.
    /// </summary>
    Obstacle, Mine, Castle,
}
