namespace Corvalis.Brambleton;

/// <summary>A chest that is there for a while: what it costs, for how long, and when it falls from the sky. What is in it is a list of the same name.</summary>
[Sheet(Sheet)]
public sealed class BundleData
{
    public const string Sheet = "Bundles";

    public static readonly SheetColumns<BundleData> Columns = new()
    {
        { "ID", d => ref d.ID, Presence.Required },
        { "Pack", d => ref d.PremiumPackID },
        { "Is Free", d => ref d.IsFree },
        { "Gems", d => ref d.GemCost, Presence.Filled },
        { "Chest", d => ref d.InGameItemID },
        { "Seconds", d => ref d.ExpireSeconds, Presence.Filled },
        { "Stars", d => ref d.StatValue, Presence.Filled },
        { "Expired", d => ref d.ExpiredBundleId },
    };

    static Dictionary<string, BundleData>? s_all;

    /// <summary>In lower case.</summary>
    public string ID = "";

    /// <summary>The pack of the catalogue that pays for it, where it costs money.</summary>
    public string PremiumPackID = "";

    public bool IsFree;
    public int GemCost;

    /// <summary>The chest's template; none where the chest comes by other means.</summary>
    public string InGameItemID = "";

    public int ExpireSeconds;

    /// <summary>It falls when the home camp has exactly so many stars.</summary>
    public int StatValue;

    /// <summary>What is in it once its time is over.</summary>
    public string ExpiredBundleId = "";

    public static IReadOnlyDictionary<string, BundleData> All => s_all ??= Columns.ReadAll(Sheet).ToDictionary(static it => it.ID);

    public BundlePurchaseType PurchaseType => IsFree ? BundlePurchaseType.FREE : GemCost > 0 ? BundlePurchaseType.GEM : BundlePurchaseType.IAP;

    public LootListDefinition? BundleItems => LootListDefinition.Find(ID);
}

/// <summary>What a chest is paid with.</summary>
public enum BundlePurchaseType { FREE, GEM, IAP }
