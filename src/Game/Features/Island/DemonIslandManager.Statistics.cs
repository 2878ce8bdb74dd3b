/*
 * Adds up the player's horns and reports the island's figures for a day. TellDay appends to the
 * caller's list, sends four tracking events built from the day's tallies in LocalDB, and only then
 * clears those tallies. It takes the horn total from GetPlayerHornStock while the player is at
 * home.
 */
using XUtils;

namespace Corvalis.Brambleton;

/// <remarks>The island's day.</remarks>
public static partial class DemonIslandManager
{
    /// <summary>All the power that the player has for the island: in his purse, on this board, and on the island's.</summary>
    public static int GetPlayerHornStock() =>
        Currencies.GetCurrencyAmount(CurrencyID.IslandPower) + Tools.GetMapHornValue() + Prefs.GetInt(Consts.DIM_HornMapOwned);

    internal static void TellDay(List<object> figures)
    {
        int leftAtHome = Game.InAHomeArea ? 0 : LocalDB.GetHomeDataBeforeEnterLevel()[7];
        // Away from home, the horns on the home board are taken from the data kept before the
        // level was entered: 5 in the purse, 3 on the island and 7 left at home make 15.
        int horns = Game.InAHomeArea ? GetPlayerHornStock() : Currencies.GetCurrencyAmount(CurrencyID.IslandPower) + Prefs.GetInt(Consts.DIM_HornMapOwned) + leftAtHome;
        // Names and values alternate, so add or remove them in pairs. The land count is the one
        // GetLivingCellCountBeforeExit stored, not a fresh count.
        figures.AddRange(
        [
            "demonisland_horn", horns,
            "demonisland_potion", Currencies.GetCurrencyAmount(CurrencyID.IslandEnergy),
            "demonisland_land", Prefs.GetInt(Consts.DIM_LivingCellCount),
            "demonisland_area_build", Prefs.GetString(Consts.DIM_FogAreaBuild, "none"),
            "demonisland_area_horn", Prefs.GetString(Consts.DIM_FogAreaHorn, "none"),
        ]);
        QVAnalyticsHelper.TrackItems("horn_source",
            "source1", LocalDB.GetIslandPowerSourceInOneDay(IslandPowerSourceFrom.HomeMerge),
            "source2", LocalDB.GetIslandPowerSourceInOneDay(IslandPowerSourceFrom.IslandClick),
            "source3", LocalDB.GetIslandPowerSourceInOneDay(IslandPowerSourceFrom.IslandCastle),
            "source4", LocalDB.GetIslandPowerSourceInOneDay(IslandPowerSourceFrom.IslandAD));
        QVAnalyticsHelper.TrackItems("horn_consume", "shop1", LocalDB.GetIslandPowerSpendInOneDay(IslandPowerSpendTo.UnlockArea), "horn_storage", GetPlayerHornStock());
        QVAnalyticsHelper.TrackItems("potion_source",
            "source1", LocalDB.GetIslandEnergySourceInOneDay(IslandEnergySourceFrom.ADReward),
            "source2", LocalDB.GetIslandEnergySourceInOneDay(IslandEnergySourceFrom.Billing),
            "source3", LocalDB.GetIslandEnergySourceInOneDay(IslandEnergySourceFrom.LuckyDraw),
            "item", LocalDB.GetIslandEnergySourceInOneDay(IslandEnergySourceFrom.Item));
        QVAnalyticsHelper.TrackItems("potion_consume",
            "obstacle", LocalDB.GetIslandEnergySpendInOneDay(IslandEnergySpendTo.Obstacle),
            "mine", LocalDB.GetIslandEnergySpendInOneDay(IslandEnergySpendTo.Mine),
            "castle", LocalDB.GetIslandEnergySpendInOneDay(IslandEnergySpendTo.Castle));
        // These come last because the events above read the same tallies; clearing sooner would
        // lose the day's figures.
        LocalDB.ClearDay<IslandPowerSourceFrom>();
        LocalDB.ClearDay<IslandPowerSpendTo>();
        LocalDB.ClearDay<IslandEnergySourceFrom>();
        LocalDB.ClearDay<IslandEnergySpendTo>();
    }
}
