/*
 * Loads the pack catalogue and looks packs up in it. LoadDefinitions has to run first: it fills
 * one index by save id, one by store number, and the list of packs for sale. Until then lookups
 * give null and the list is empty. The getters with fixed names go through Find, so a pack that
 * the catalogue lacks comes back as null. UpdateWithRemoteStoreData works on the loaded list and
 * writes price and name texts into its packs.
 */
using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>The catalogue, and the packs in it that the game asks for by name.</remarks>
public sealed partial class PremiumCurrencyPackDefinition
{
    /// <summary>
    /// Each load puts new dictionaries here, so a DefinitionMap fetched earlier goes on showing the
    /// old packs.
    /// </summary>
    static Dictionary<string, PremiumCurrencyPackDefinition> s_bySaveId = [], s_byStoreId = [];

    /// <summary>All packs, in the order in which they are sold.</summary>
    public static IReadOnlyList<PremiumCurrencyPackDefinition> Definitions { get; private set; } = [];

    /// <summary>All packs by their save ids.</summary>
    public static IReadOnlyDictionary<string, PremiumCurrencyPackDefinition> DefinitionMap => s_bySaveId;

    public static PremiumCurrencyPackDefinition? Find(string? saveId) => saveId is null ? null : s_bySaveId.GetValueOrDefault(saveId);

    /// <summary>
    /// Compares texts, not numbers: 7 finds a KilnID of "7", but not "007".
    /// </summary>
    public static PremiumCurrencyPackDefinition? FindByStoreId(int billingId) =>
        s_byStoreId.GetValueOrDefault(billingId.ToString(CultureInfo.InvariantCulture));

    public static PremiumCurrencyPackDefinition? GetPremiumLandDefinition() => Find("premium_land_1");

    public static PremiumCurrencyPackDefinition? GetPremiumLand2Definition() => Find("premium_land_2");

    public static PremiumCurrencyPackDefinition? GetPremiumLand3Definition() => Find("premium_land_3");

    public static PremiumCurrencyPackDefinition? GetPremiumLand0Definition() => Find("premium_land_0");

    /// <summary>
    /// The save id is the enum member's own name, so renaming the member without the catalogue
    /// loses the pack.
    /// </summary>
    public static PremiumCurrencyPackDefinition? GetGemLand1Definition() => Find(nameof(GameActionTypeID.GemLand1));

    public static PremiumCurrencyPackDefinition? GetIslandPremiumLand1Definition() => Find(nameof(GameActionTypeID.IslandPremiumLand1));

    public static PremiumCurrencyPackDefinition? GetIslandPremiumLand2Definition() => Find(nameof(GameActionTypeID.IslandPremiumLand2));

    public static PremiumCurrencyPackDefinition? GetIslandGemLand1Definition() => Find(nameof(GameActionTypeID.IslandGemLand1));

    public static PremiumCurrencyPackDefinition? GetIslandGemLand2Definition() => Find(nameof(GameActionTypeID.IslandGemLand2));

    public static PremiumCurrencyPackDefinition? GetStarterPackDefinition() => Find("starter_pack");

    public static PremiumCurrencyPackDefinition? GetBattlePassDefinition() => Find(BattlePassPayMoneyID);

    public static PremiumCurrencyPackDefinition? GetTimedEventOffer() => Find("event_offer");

    public static PremiumCurrencyPackDefinition? GetMonthlyCardDefinition() => Find("dailypass");

    public static PremiumCurrencyPackDefinition? GetCRMOffer(string bundleId) => Find(bundleId);

    public static PremiumCurrencyPackDefinition? GetTimedBundleChestDefinition(string id) => Find(id);

    public static PremiumCurrencyPackDefinition? GetBundlePackDefinition(string? id) => Find(id);

    /// <summary>The first meals have a table of their own.</summary>
    static partial void AddMeals(List<PremiumCurrencyPackDefinition> packs);

    /// <summary>Of two packs with one name or one number, the first is sold.</summary>
    public static void LoadDefinitions()
    {
        (s_bySaveId, s_byStoreId) = ([], []);
        List<PremiumCurrencyPackDefinition> packs = [], all = [.. Columns.ReadAll(k_DataResourceFileName)];
        AddMeals(all);
        foreach (var pack in all)
        {
            // A repeated save id is dropped without a word. A pack without an Apple id stays in
            // s_bySaveId, so Find still gets it, but it is neither indexed by number nor listed in
            // Definitions.
            if (!s_bySaveId.TryAdd(pack.SaveID, pack) || pack.AppleProductID == "") continue; // land for dew is in no store
            if (s_byStoreId.TryAdd(pack.KilnID, pack)) packs.Add(pack);
            else
            {
                EngineLog.Error($"{pack.SaveID} has the store id {pack.KilnID}, which is taken.");
                // Takes back the entry made a few steps above, so that a pack refused for its
                // number isn't found by name either.
                s_bySaveId.Remove(pack.SaveID);
            }
        }
        Definitions = packs;
    }

    public static void UpdateWithRemoteStoreData()
    {
        // Packs outside Definitions keep their texts as they were. A Cost of 4.99 gives "4.99" in
        // any locale.
        foreach (var pack in Definitions) pack.SetLocalizedNameAndCost(pack.Cost.ToString(CultureInfo.InvariantCulture), pack.DebugAnalyticsStoreItemName);
    }

    public void SetLocalizedNameAndCost(string cost, string productName) =>
        (LocalizedCost, LocalizedProductName) = (cost == "" ? "???" : cost, productName);
}
