using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>An offer of the island's shop: so many sips of tea, at once or day by day.</summary>
[Sheet(Sheet)]
public sealed partial class IslandMenu_ItemDefinition
{
    const string Sheet = "Catalog_DemonShop", Money = "Billing";

    public static readonly SheetColumns<IslandMenu_ItemDefinition> Columns = new()
    {
        { "Save ID", d => ref d.SaveID, Required },
        { "Currency", (d, cell) => d.CurrencyType = cell.String == Money ? CurrencyID.NONE : cell.Enum<CurrencyID>(), Required },
        { "Cost", d => ref d.Cost, Filled },
        { "Kiln ID", d => ref d.BillingID, Filled },
        { "Tag", (d, cell) => d.Tags = cell.StringArray ?? [] },
        { "Order", d => ref d.order, Required },
        { "Key-PackName", d => ref d.TitleName, Required },
        { "Reward", d => ref d.RewardCount, Required },
        { "Subscription Days", d => ref d.SubscriptionDays, Filled },
        { "Purchase Limit CD", d => ref d.BuyLimitCycleDays, Filled },
        { "Purchase Times", d => ref d.BuyLimitOneCycle, Filled },
    };

    public string SaveID = "";
    public CurrencyID CurrencyType;
    public int Cost = -1, BillingID = -1;
    public string[] Tags = [];

    /// <summary>Also how large its picture is: 1, 2 or 3.</summary>
    public int order;

    public string TitleName = "";

    /// <summary>Sips; of a subscription, each day.</summary>
    public int RewardCount;

    public int SubscriptionDays = -1;

    /// <summary>Days until it can be bought again as often as at first.</summary>
    public int BuyLimitCycleDays = -1;

    public int BuyLimitOneCycle = -1;

    public static List<IslandMenu_ItemDefinition> All { get; private set; } = [];

    public bool isBilling => BillingID > 0;

    public bool isSubscription => SubscriptionDays > 0;

    public static void Init_LoadDefinitions() => All = [.. Columns.ReadAll(Sheet).Where(static it => it.SaveID != "").DistinctBy(static it => it.SaveID)];
}
