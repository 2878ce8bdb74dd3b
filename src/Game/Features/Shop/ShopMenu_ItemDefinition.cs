/*
 * Turns each row of the shop sheet into an offer that knows its price, its stock and the wait
 * until it can be bought again. Init_LoadDefinitions empties the shop menu's dictionary and files
 * the offers there by tag. A purchase changes nothing in the definition itself: CountPurchase
 * writes to preferences, PermaCostIncManager and ShopSaveManager, and GetCurrentCost, Left and
 * ComesBackIn read from there anew on each call. What is written and what is read must therefore
 * keep the same keys.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>An egg, a nest or a case that the shop sells. Tags say where.</summary>
[Sheet(k_DataResourceFileName)]
public sealed class ShopMenu_ItemDefinition : ShopOffer
{
    public const string k_DataResourceFileName = "Catalog_Shop";

    /// <summary>
    /// LimitOneDay depends on whether its cell is filled, not on what the cell says.
    /// </summary>
    public static readonly SheetColumns<ShopMenu_ItemDefinition> Columns = new()
    {
        { "Save ID", d => ref d.SaveID, Required },
        { "Prefab", d => ref d.PrefabName, Required },
        { "Currency", (d, cell) => d.CurrencyType = cell.Enum<CurrencyID>(), Required },
        { "Cost", d => ref d.BaseCost, Required },
        { "Stars to Unlock", d => ref d.StarsToUnlock },
        { "Cost Cap", d => ref d.CostCap, Filled },
        { "Cost Increment", d => ref d.CategoryCostIncrement, Filled },
        { "Cost Increment Category", (d, cell) => d.CostIncrementCategory = cell.Enum<CategoryID>(), Filled },
        {
            "Perma-Increment", d => ref d.PermaCostIncrement, Filled, new()
            {
                { "Perma-Increment Tag", d => ref d.PermaIncrementTag },
                { "Perma-Increment Restore", d => ref d.PermaIncrementRestore },
            }
        },
        { "Required Discovery", d => ref d.RequiredDiscovery },
        { "Icon Scale Factor", d => ref d.IconScaleFactor, Filled },
        { "Purchase Limit", d => ref d.Limit, Filled },
        { "Interval Hours", d => ref d.Interval, Filled },
        { "Limit To Day", (d, cell) => d.LimitOneDay = cell.HasValue },
        { "Tag", (d, cell) => d.Tags = cell.StringArray ?? [] },
        { "Show in: Egg Button", d => ref d.ShowInShopMenu_Eggs },
        { "Show in: Chest Button", d => ref d.ShowInShopMenu_Chest },
        { "Order", d => ref d.order },
    };

    /// <summary>
    /// A cap below BaseCost is ignored, so -1 leaves a price uncapped. With a base of 100, a cap of
    /// 80 does not make it cheaper.
    /// </summary>
    public int CostCap = -1;

    /// <summary>What each thing of a category on the board adds to the price.</summary>
    public int CategoryCostIncrement;
    public CategoryID CostIncrementCategory;

    /// <summary>What each purchase adds to the price of all offers with this tag.</summary>
    public int PermaCostIncrement;
    public string PermaIncrementTag = "";

    /// <summary>Each day begins at the old price.</summary>
    public bool PermaIncrementRestore;

    public float IconScaleFactor = 1;
    /// <summary>
    /// Zero or less means no limit, and Left is null then.
    /// </summary>
    public int Limit = -1;

    /// <summary>Hours until there is the next one.</summary>
    public int Interval = -1;
    public bool LimitOneDay;
    public string[] Tags = [];
    public bool ShowInShopMenu_Eggs;
    public bool ShowInShopMenu_Chest;

    /// <summary>
    /// The tag changes more than the place of sale: a sold-out offer gets another wording, and
    /// without a day limit it waits for the next boat.
    /// </summary>
    public bool IsIsland => Tags.Contains("DemonIsland");

    public bool HasCategoryCostIncrement => CategoryCostIncrement > 0;

    public bool HasPermaCostIncrement => PermaCostIncrement > 0;

    public bool HasLimit => Limit > 0;

    public override bool GetsDearer => HasPermaCostIncrement || HasCategoryCostIncrement;

    public override string SoldOutTerm => IsIsland ? "UI/Common/Seeyou" : base.SoldOutTerm;

    public override string Stock => Interval > 0 ? Terms.Find("UI/Btn/CanCollect") : base.Stock;

    public override string Store => ShowInShopMenu_Eggs ? "egg_shop" : base.Store;

    public override GemSpendTo GemSpendTo =>
        Game.InAHomeArea ? ShowInShopMenu_Eggs ? GemSpendTo.EggShop : GemSpendTo.SpecialShop
        : Game.InAnEventArea ? GemSpendTo.EventAllGemSpend
        : Game.InDemonIsland ? GemSpendTo.IslandShop
        : GemSpendTo.LevelShop;

    /// <summary>
    /// Purchases are counted by prefab, not by SaveID, so two offers of the same prefab share one
    /// count. The result stops at 0 even if more were bought than the limit allows.
    /// </summary>
    public override int? Left => HasLimit ? Math.Max(0, Limit - ShopSaveManager.CountPurchased(PrefabName, LimitOneDay)) : null;

    public override TimeSpan ComesBackIn
    {
        // An interval goes before any limit: bought at 10:00 with 4 hours, it gives one hour at
        // 13:00. Without one, only a Left of exactly 0 can mean a wait, as null differs from 0
        // too. A day limit then lasts until local midnight, so 21:30 gives two and a half hours.
        get
        {
            var now = Clock.LocalDate;
            // Without a stored purchase the time counts from DateTime.MinValue, so the difference
            // is far below zero and Later makes it zero.
            if (Interval > 0) return IsFromTheFuture(now) ? TimeSpan.Zero : Later(LastPurchase.AddHours(Interval) - now);
            if (Left != 0) return TimeSpan.Zero;
            return LimitOneDay ? now.Date.AddDays(1) - now : IsIsland ? UberShopSystem.NextBoat : TimeSpan.Zero;
        }
    }

    /// <summary>On the player's own clock.</summary>
    DateTime LastPurchase => DateForm.Second.Read(Prefs.GetString(LastPurchaseKey)) ?? DateTime.MinValue;

    /// <summary>Not just from another time zone: the clock was wrong then, and nobody shall wait until it's right.</summary>
    bool IsFromTheFuture(DateTime now) => LastPurchase > now.AddDays(1);

    string LastPurchaseKey => $"U_{SaveID}";

    public static void Init_LoadDefinitions()
    {
        var offers = Component_Plume_ShopMenu.MenuItemDefinitionsPerTag;
        offers.Clear();
        // Of several rows with one SaveID only the first is kept, as that ID is also the key of
        // the stored purchase time.
        foreach (var item in Columns.ReadAll(k_DataResourceFileName).Where(static it => it.PrefabName != "").DistinctBy(static it => it.SaveID))
        {
            item.Check();
            // The same instance goes into the list of each of its tags. A row without tags is
            // checked but lands in no list.
            foreach (string tag in item.Tags)
                if (!offers.TryAdd(tag, [item])) offers[tag].Add(item);
        }
    }

    /// <summary>
    /// Adds both increments to the base and caps the sum last. A base of 50, a worth of 3 on the
    /// board at 10 each and a stored increment of 20 make 100, and a cap of 90 brings that to 90.
    /// </summary>
    public override int GetCurrentCost()
    {
        long cost = BaseCost;
        if (HasCategoryCostIncrement) cost += WorthOf(OnBoard(CostIncrementCategory)) * CategoryCostIncrement;
        if (HasPermaCostIncrement) cost += PermaCostIncManager.GetIncrementValue(PermaIncrementTag);
        return ToPrice(CostCap >= BaseCost ? Math.Min(cost, CostCap) : cost);
    }

    public override void CountPurchase()
    {
        if (Interval > 0) DateForm.Second.Store(LastPurchaseKey, Clock.LocalDate);
        if (HasPermaCostIncrement) PermaCostIncManager.ItemPurchasedWithIncrementTag(PermaIncrementTag, PermaCostIncrement);
        // Reads the count with the same LimitOneDay as Left does, so that Left falls by one.
        if (HasLimit) ShopSaveManager.SetPurchased(PrefabName, ShopSaveManager.CountPurchased(PrefabName, LimitOneDay) + 1);
    }

    static TimeSpan Later(TimeSpan time) => time > TimeSpan.Zero ? time : TimeSpan.Zero;

    /// <summary>
    /// Only logs: an offer with a gap in its increments is still put on sale.
    /// </summary>
    void Check()
    {
        CheckRequired();
        if (HasCategoryCostIncrement && CostIncrementCategory == CategoryID.NONE)
            EngineLog.Error($"Expected shop definition {PrefabName} to have a Cost Increment Category because it has a Cost Increment.");
        if (HasPermaCostIncrement && PermaIncrementTag == "")
            EngineLog.Error($"Expected shop definition {PrefabName} to have a Perma-Increment Tag because it has a Perma-Increment.");
    }
}
