namespace Corvalis.Brambleton;

/// <summary>Prices and times from the tuning sheet.</summary>
public static partial class Currencies
{
    /// <summary>Above this, a gift of energy asks first whether it should be taken now.</summary>
    public const int GetCurrencyCaps_Energy = 30;

    public const int CupsOfBoost = 7;

    public static int k_energyCostInPremium;
    public static int k_energyEveryNSeconds;
    public static int k_islandEnergyEveryNSeconds;
    public static int k_lifeEveryNSeconds;
    public static int k_lifeCostPerEachInPremium;
    public static int k_lifeCostToRefill;

    public static int k_Booster_Initial_Value_Shovel;
    public static int k_Booster_Initial_Value_Bomb;
    public static int k_Booster_Initial_Value_Swapper;

    public static int k_PremiumCostShovel;
    public static int k_PremiumCostBomb;
    public static int k_PremiumCostSwapper;
    public static int k_PremiumCostBundleShovel;
    public static int k_PremiumCostBundleBomb;
    public static int k_PremiumCostBundleSwapper;
    public static int k_ShovelBundleSize;
    public static int k_BombBundleSize;
    public static int k_SwapperBundleSize;

    /// <summary>What a full pot costs now, in gems.</summary>
    public static int CostToRefillEnergy => (GetCurrencyCaps(CurrencyID.Energy) - Energy) * k_energyCostInPremium;

    /// <summary>What a round for the whole table costs: it fits even into a full pot.</summary>
    public static int CostToBoostEnergy => CupsOfBoost * k_energyCostInPremium;

    /// <summary>When the next cup is due.</summary>
    public static TimeStamp? s_nextEnergyTime;
    public static TimeStamp? s_nextIslandEnergyTime;
    public static TimeStamp? s_nextLifeTime;
}
