/*
 * Keeps one amount per currency and sets up the wallet's starting state. Init fills the caps,
 * amounts, starting amounts and icon names from Held. SetNewGameData then writes those starting
 * amounts through Store, sets the refill clocks and saves, so Init has to run first. The named
 * properties read the amounts through GetCurrencyAmount, while the counts shown on the HUD are
 * kept apart in currentShowCountDict.
 */
using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>The player's wallet.</summary>
public static partial class Currencies
{
    /// <summary>For a price that the player can't pay.</summary>
    public static readonly SKColor Color_CurrencyTextUnaffordable = new(255, 67, 54);

    /// <summary>What the wallet holds, and the template that lends each currency its picture.</summary>
    static readonly (CurrencyID Currency, string Icon)[] Held =
    [
        (CurrencyID.Emblems, "Magic_Coin_Currency_Root"),
        (CurrencyID.Stone, "Stone_Currency_Root"),
        (CurrencyID.Premium, "Premium_Currency_Root"),
        (CurrencyID.Energy, "Energy_Currency_Root"),
        (CurrencyID.Life, "Icon_Currency_Life"),
        (CurrencyID.Booster_Shovel, ""),
        (CurrencyID.Booster_Bomb, ""),
        (CurrencyID.Booster_Swapper, ""),
        (CurrencyID.IslandPower, "Icon_Currency_Life"),
        (CurrencyID.IslandEnergy, "Energy_Currency_Root"),
    ];

    /// <summary>
    /// Currencies with a shown count; lives and boosters are left out.
    /// </summary>
    static readonly CurrencyID[] OnTheHud =
        [CurrencyID.Emblems, CurrencyID.Stone, CurrencyID.Premium, CurrencyID.Energy, CurrencyID.IslandPower, CurrencyID.IslandEnergy];

    static UberDictionary<CurrencyID, int> CurrencyAmounts = new("CurrencyAmounts", "Currencies");
    /// <summary>
    /// Init's starting values, kept apart so that SetNewGameData can still find them after the
    /// amounts have changed.
    /// </summary>
    static UberDictionary<CurrencyID, int> CurrencyNewGameAmounts = new("CurrencyNewGameAmounts", "Currencies");

    /// <summary>The templates that show currencies in shops and on price labels.</summary>
    public static UberDictionary<CurrencyID, string> CurrencyIconPrefabs { get; private set; } = new("CurrencyIconPrefabs", "Currencies");

    /// <summary>What the HUD's bars show just now: they count towards the real amounts.</summary>
    public static Dictionary<CurrencyID, int> currentShowCountDict { get; private set; } = [];

    public static int Emblems => GetCurrencyAmount(CurrencyID.Emblems);

    public static int Stone => GetCurrencyAmount(CurrencyID.Stone);

    public static int Premium => GetCurrencyAmount(CurrencyID.Premium);

    public static int Energy => GetCurrencyAmount(CurrencyID.Energy);

    public static int Life => GetCurrencyAmount(CurrencyID.Life);

    public static int IslandPower => GetCurrencyAmount(CurrencyID.IslandPower);

    public static int IslandEnergy => GetCurrencyAmount(CurrencyID.IslandEnergy);

    /// <summary>
    /// Lives missing up to the cap: with a cap of 5 and 3 lives left, 2.
    /// </summary>
    public static int LifeDepleted => GetCurrencyCaps(CurrencyID.Life) - Life;

    /// <summary>Opens a wallet with what a new player gets: lives and boosters aren't saved. The tuning numbers have to be there before.</summary>
    public static void Init()
    {
        foreach (var (currency, icon) in Held)
        {
            // The cap comes first because NewGameAmount reads it for lives and island energy. A
            // currency without a base storage amount gets a cap of 0.
            CurrencyCaps[currency] = Globals.CurrencyBaseStorageAmounts.GetValueOrDefault(currency);
            CurrencyAmounts[currency] = CurrencyNewGameAmounts[currency] = NewGameAmount(currency);
            // Boosters have an empty name, so this adds no icon entry for them.
            if (icon != "") CurrencyIconPrefabs[currency] = icon;
        }
        foreach (var currency in OnTheHud) currentShowCountDict[currency] = 0;
    }

    /// <summary>
    /// Init makes no entry for NONE or Rewarded, as Held lacks them. A currency without an entry
    /// logs an error and reads as 0.
    /// </summary>
    public static int GetCurrencyAmount(CurrencyID currency)
    {
        if (CurrencyAmounts.TryGetValue(currency, out int amount)) return amount;
        EngineLog.Error($"Unhandled Currency type in Currencies::GetCurrencyAmount() >> {currency}");
        return 0;
    }

    /// <summary>Fills the purse of a new player.</summary>
    public static void SetNewGameData()
    {
        if (DEBUG.PrintSaveLoadMessages) DEBUG.Log("Setting New Game Data for all currencies.");
        foreach (var (currency, _) in Held) Store(currency, CurrencyNewGameAmounts[currency]);
        // The shown counts jump straight to the starting amounts, so the bars have no difference
        // to count through.
        foreach (var currency in OnTheHud) currentShowCountDict[currency] = CurrencyNewGameAmounts[currency];
        s_nextEnergyTime = new(k_energyEveryNSeconds);
        s_nextIslandEnergyTime = new(k_islandEnergyEveryNSeconds);
        s_nextLifeTime = new(k_lifeEveryNSeconds);
        // Comes last, so that the amounts and clocks are already set when the save runs.
        QVSaveLoad.SavePlayerData();
    }

    /// <summary>
    /// Coins and island power reach the last arm and start at 0. Lives and island energy start
    /// full.
    /// </summary>
    static int NewGameAmount(CurrencyID currency) => currency switch
    {
        CurrencyID.Stone => 30,
        CurrencyID.Premium => Context.GetInstance().GetData(KHConsts.SETTINGS__CONTEXT_KEY, KHConsts.SETTINGS__KEY__INITIAL_GEM_AMOUNT, 0),
        CurrencyID.Energy => ChaliceTestManager.GetChaliceStartingCount(),
        CurrencyID.Life or CurrencyID.IslandEnergy => CurrencyCaps[currency],
        CurrencyID.Booster_Shovel => k_Booster_Initial_Value_Shovel,
        CurrencyID.Booster_Bomb => k_Booster_Initial_Value_Bomb,
        CurrencyID.Booster_Swapper => k_Booster_Initial_Value_Swapper,
        _ => 0,
    };
}
