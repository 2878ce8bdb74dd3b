using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>The packs of the game's own shelves: the store knows their prices best.</remarks>
public static partial class UIGlobal
{
    /// <summary>Old products still carry the name of their game.</summary>
    static readonly string[] GameNames = ["(Brambleton)", "(Lanternbrook)"];

    /// <summary>Takes any answer of the store, be it short.</summary>
    /// <returns>An empty record where the store knows nothing.</returns>
    public static JsonObject GetPriceInfo(PremiumCurrencyPackDefinition? pack)
    {
        if (!int.TryParse(pack?.KilnID, out int billingId)) return [];
        if (googlePriceDict.TryGetValue(KeyOf(billingId), out var known)) return known;
        if (Parse(VantorSdk.GetPaymentData(billingId), shortest: 0) is not { Count: > 0 } record) return [];
        return googlePriceDict[KeyOf(billingId)] = record;
    }

    public static string GetKilnIdPrice(PremiumCurrencyPackDefinition pack) => Read(pack, "price") ?? pack.LocalizedCost;

    /// <summary>In dollars.</summary>
    public static string GetKilnIdUSD(PremiumCurrencyPackDefinition pack) => Read(pack, "usd") ?? pack.LocalizedCost;

    public static string GetKilnIdGoogleTitle(PremiumCurrencyPackDefinition pack)
    {
        if (Read(pack, "title") is not { } title) return Terms.Find(TitleTermOf(pack));
        var name = GameNames.FirstOrDefault(title.EndsWith);
        return name is null ? title : title[..^name.Length];
    }

    static string? Read(PremiumCurrencyPackDefinition pack, string key) => GetPriceInfo(pack)[key]?.ToString();

    static string TitleTermOf(PremiumCurrencyPackDefinition pack) => pack.Tags.FirstOrDefault() switch
    {
        Consts.PremiumShop_Tag_DailyCard => "SceneUI/PremiumShop/DailyCardTitle",
        Consts.PremiumShop_Tag_MonthlyCard => "SceneUI/PremiumShop/MonthlyCardTitle",
        Consts.PremiumShop_Tag_LifeOneTimeCard => "UI/Shop/StarterPack_Title",
        _ => "SceneUI/PremiumShop/PackCardTitle",
    };
}
