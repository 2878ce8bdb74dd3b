using System.Globalization;
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>A pack of the store's catalogue: dew, a month of it, a garden, a pass.</summary>
[Sheet(k_DataResourceFileName)]
public sealed partial class PremiumCurrencyPackDefinition
{
    public const string k_DataResourceFileName = "Catalog_Gems";
    public const string StarterPackSaveId = "StarterPack_1";
    public const string BattlePassPayMoneyID = "battlepass";

    public static readonly SheetColumns<PremiumCurrencyPackDefinition> Columns = new()
    {
        { "Save ID", d => ref d.SaveID, Required },
        { "Kiln ID", d => ref d.KilnID, Required },
        { "AppleID", d => ref d.AppleProductID },
        { "GooglePlayID", d => ref d.GooglePlayProductID },
        { "Analytics Name", d => ref d.DebugAnalyticsStoreItemName },
        { "Type", (d, cell) => d.ProductType = TypeOf(cell.String) },
        { "Icon Prefab", d => ref d.IconPrefab },
        { "Amount", d => ref d.NumberOfGems, Filled },
        { "Cost", d => ref d.Cost, Filled },
        { "Limite to One?", d => ref d.LimitToOneTimeOneDay },
        { "Limite to Week?", d => ref d.LimitToOneTimeOneWeek },
        { "Key - Sizzle", d => ref d.SizzleTextLocKey },
        { "Key-PackName", d => ref d.PackNameKey },
        { "Currency Pack?", d => ref d.IsCurrencyPack },
        { "Particle on Buy", d => ref d.ParticlesOnGotGemsDialog },
        { "Subscription Days", d => ref d.SubscriptionDays, Filled },
        { "Value Sticker Multiple", d => ref d.ValueStampText },
        { "Tag", (d, cell) => d.Tags = [.. cell.StringArray ?? []] },
        { "Bundle Item 1", (d, cell) => d.BundleItems.Add(new(cell.String)), Filled, new() { { "Bundle Item 1 Count", (d, cell) => d.SetCount(cell), Filled } } },
        { "Bundle Item 2", (d, cell) => d.BundleItems.Add(new(cell.String)), Filled, new() { { "Bundle Item 2 Count", (d, cell) => d.SetCount(cell), Filled } } },
        { "Bundle Item 3", (d, cell) => d.BundleItems.Add(new(cell.String)), Filled, new() { { "Bundle Item 3 Count", (d, cell) => d.SetCount(cell), Filled } } },
        { "Bundle Item 4", (d, cell) => d.BundleItems.Add(new(cell.String)), Filled, new() { { "Bundle Item 4 Count", (d, cell) => d.SetCount(cell), Filled } } },
    };

    /// <summary>The store's number, as a text.</summary>
    public string KilnID = "";

    /// <summary>0 if it isn't a number.</summary>
    public int StoreId => int.TryParse(KilnID, CultureInfo.InvariantCulture, out int billingId) ? billingId : 0;

    /// <summary>The pack's name in saved games.</summary>
    public string SaveID = "";

    public string AppleProductID = "", GooglePlayProductID = "", DebugAnalyticsStoreItemName = "";
    public ProductType ProductType;
    public string IconPrefab = "";

    /// <summary>For what is no thing of the board.</summary>
    public string Picture = "1f9f9";

    public int NumberOfGems;

    /// <summary>The price as long as the store says none.</summary>
    public float Cost;

    public bool LimitToOneTimeOneDay, LimitToOneTimeOneWeek, IsCurrencyPack;
    public string SizzleTextLocKey = "", PackNameKey = "", ParticlesOnGotGemsDialog = "", ValueStampText = "";
    public int SubscriptionDays;

    /// <summary>The first one says on which card it stands.</summary>
    public List<string> Tags = [];

    public List<BundleItem> BundleItems = [];

    public string LocalizedCost = "", LocalizedProductName = "";

    public bool IsSubscription => SubscriptionDays > 0;

    /// <summary>The tidy neighbour isn't paid in days of dew.</summary>
    public bool IsNeighbour => Tags.FirstOrDefault() == Consts.PremiumShop_Tag_Subscription;

    public bool IsBattlePassPayID => SaveID == BattlePassPayMoneyID;

    public bool IsPrimaryPack => Tags.Contains(Consts.PremiumShop_Tag_PrimaryPack);

    public bool IsGooglePlayPack => Tags.Contains("google");

    public bool HasValueStamp => ValueStampText != "";

    /// <summary>All that is in it: dew first.</summary>
    public BillingData Contents => new(StoreId,
    [
        .. NumberOfGems > 0 ? (GoodsData[])[new(GoodsType.Premium, "none", NumberOfGems)] : [],
        .. BundleItems.Select(static item => new GoodsData(GoodsType.Item, item.BundleItemID, item.Amount)),
    ]);

    /// <summary>Puts something else into it.</summary>
    public void Fill(IReadOnlyList<RewardItemSystem.RewardID> rewards)
    {
        NumberOfGems = rewards.Where(static it => it.type == nameof(GoodsType.Premium)).Sum(static it => it.count);
        BundleItems = [.. rewards.Where(static it => it.type == nameof(GoodsType.Item)).Select(static it => new BundleItem(it.name, Amount: it.count))];
    }

    static ProductType TypeOf(string text) => text switch
    {
        "One Time" => ProductType.DailyOneTime,
        "Subscription" => ProductType.Subscription,
        "LifeOneTime" => ProductType.LifeOneTime,
        _ => ProductType.None,
    };

    void SetCount(ExcelCell cell)
    {
        int count = cell.Int32;
        if (BundleItems is [.., var item]) BundleItems[^1] = item with { Amount = count };
    }
}

/// <summary>How often a pack is sold. Stored by number.</summary>
public enum ProductType { None, DailyOneTime, Subscription, LifeOneTime }

/// <summary>Something in a pack. Currencies have no template.</summary>
public sealed record BundleItem(string BundleItemID = "", BundleItemType Type = BundleItemType.IN_GAME_ITEM, int Amount = 1);

/// <summary>What an entry of a pack is. Stored by number.</summary>
public enum BundleItemType { IN_GAME_ITEM, COIN, STONE, GEM, MONSTER }
