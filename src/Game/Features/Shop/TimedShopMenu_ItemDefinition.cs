using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What may lie on today's shelf. While it does, it knows which thing of its loot table it is, and how many there are.</summary>
[Sheet(k_DataResourceFileName)]
public sealed class TimedShopMenu_ItemDefinition : ShopOffer
{
    public const string k_DataResourceFileName = "TimedShop";

    public static readonly SheetColumns<TimedShopMenu_ItemDefinition> Columns = new()
    {
        { "Timed Shop ID", d => ref d.SaveID, Required },
        { "Loot or Prefab ID", d => ref d.LootOrPrefabId, Required },
        { "Price Tier", d => ref d.Slot, Required },
        { "Weight", d => ref d.Weight, Required },
        { "Sale Limit Range", d => ref d.SaleLimitRange, Required },
        { "Currency", (d, cell) => d.CurrencyType = cell.Enum<CurrencyID>(), Required },
        { "Base Cost", d => ref d.BaseCost, Required },
        { "Cost Increment", d => ref d.CostIncrement, Required },
        { "Tag", (d, cell) => d.Tags = cell.StringArray ?? [] },
        { "Required Discovery", d => ref d.RequiredDiscovery },
    };

    public string LootOrPrefabId = "";

    /// <summary>1, 2, 3 or Mystery: the places of the shelf.</summary>
    public string Slot = "";
    public int Weight;
    public RangeI SaleLimitRange = new(0, 0);
    public int CostIncrement;
    public string[] Tags = [];

    /// <summary>How many there are today.</summary>
    public int SaleLimit;

    public string TimedShopId => SaveID;

    /// <summary>Nobody pays dew for daylight when there is nothing left to wake.</summary>
    public bool IsOfUse => MatchObjectDefinition.GetDefinition(LootOrPrefabId)?.HasCategory(CategoryID.LifeOrbs) != true
        || !Board.Exists || !Board.Instance.IsAllLandHealed_ExcludingFoggedPremium();

    /// <summary>What was of use in the morning may not be any more. Nothing else takes its place until tomorrow.</summary>
    public override int? Left => IsOfUse && ShopSaveManager.GetSaveDataForTimedShopDefinition(this) is { } entry ? Math.Max(0, entry.m_saleLimit - entry.m_timesPurchased) : 0;

    public override bool GetsDearer => CostIncrement > 0 && Left > 1;

    public override EnumEconSpendType SpentFor => EnumEconSpendType.BUY_ITEM_DUZO;

    public override GemSpendTo GemSpendTo => GemSpendTo.TimeShop;

    public static void Init_LoadDefinitions()
    {
        var rows = Columns.ReadAll(k_DataResourceFileName);
        var offers = rows.Where(static it => it.TimedShopId != "").DistinctBy(static it => it.LootOrPrefabId).ToList();
        Component_Plume_TimedShopMenu.TakeOffers(offers);
        foreach (var item in offers) item.CheckRequired();
    }

    public override int GetCurrentCost() =>
        ToPrice(BaseCost + (long)CostIncrement * (ShopSaveManager.GetSaveDataForTimedShopDefinition(this)?.m_timesPurchased ?? 0));

    /// <summary>Chooses for today: one thing of a loot table, each as likely as the others.</summary>
    public void Draw()
    {
        var loot = LootTable.LootTables.TryGetValue(LootOrPrefabId, out var table) ? table.GetAllLoots() : [];
        PrefabName = loot.Count > 0 ? loot.Random() : LootOrPrefabId;
        SaleLimit = SaleLimitRange.Random();
    }

    public override void CountPurchase() => ShopSaveManager.PurchaseSmartTimedShopItem(this);
}
