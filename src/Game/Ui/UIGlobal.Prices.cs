using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>Knows what the store asks for each product, in the player's money.</summary>
public static partial class UIGlobal
{
    const int MostUnasked = 100, ShortestList = 100, ShortestRecord = 10, FewestKeys = 3;

    /// <summary>The store's records by billing id. What was read once stays for the run.</summary>
    static Dictionary<string, JsonObject> googlePriceDict = [];

    static bool allPaymentDataGetted;

    /// <summary>Asks for all products at once; later they needn't be asked for one by one.</summary>
    public static void RequestAllPaymentDatas()
    {
        if (allPaymentDataGetted || Parse(VantorSdk.GetPaymentDatas(), ShortestList) is not { Count: > MostUnasked } products) return;
        googlePriceDict = products.Where(static pair => pair.Value is JsonObject).ToDictionary(static pair => pair.Key, static pair => (JsonObject)pair.Value!);
        allPaymentDataGetted = true;
    }

    public static void RequestPaymentData(int billingId)
    {
        if (billingId >= 0 && Parse(VantorSdk.GetPaymentData(billingId), ShortestRecord) is { Count: > FewestKeys } record)
            googlePriceDict[KeyOf(billingId)] = record;
    }

    /// <returns>Null when the store doesn't know the product.</returns>
    public static JsonObject? GetPaymentDataByBillingId(int billingId)
    {
        if (billingId < 0) return null;
        if (!googlePriceDict.ContainsKey(KeyOf(billingId))) RequestPaymentData(billingId);
        return googlePriceDict.GetValueOrDefault(KeyOf(billingId));
    }

    /// <summary>As it stands on a button, in the store's own words.</summary>
    public static string TellPrice(string price) => VantorSdk.TermOfPrices is { Length: > 0 } term ? Terms.Say(term, price) : price;

    /// <summary>For products whose id is their price.</summary>
    public static JsonObject? GetPaymentDataByPrice(float number) => GetPaymentDataByBillingId((int)MathF.Round(number));

    public static string GetPaymentUSDPrice(int billingId) => Read(billingId, "usd");

    public static string GetPaymentGoogleID(int billingId) => Read(billingId, "id");

    static string Read(int billingId, string key) => GetPaymentDataByBillingId(billingId)?[key]?.ToString() ?? "0";

    static string KeyOf(int billingId) => billingId.ToString(CultureInfo.InvariantCulture);

    /// <returns>Null for answers that are too short to be true, or damaged.</returns>
    static JsonObject? Parse(string? answer, int shortest) =>
        answer is null || answer.Length < shortest ? null : QVJson.TryRead<JsonNode>(answer) as JsonObject;
}
