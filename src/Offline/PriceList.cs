using System.Globalization;
using System.Text.Json;

namespace Corvalis.Brambleton.Offline;

/// <summary>What the store says of its products. It takes pocket money only, so its tags ask for flowers: as a rule one for each dollar that a
/// publisher would want, which is a hundred drops of dew, or up to twice as much in other things.</summary>
static class PriceList
{
    const string Currency = "✿";
    const decimal Usual = 4.99m;

    /// <summary>Products that follow one another, from the first on.</summary>
    static readonly (int First, decimal[] Prices)[] Rows =
    [
        (1, [.99m, 1.99m, 4.99m, 9.99m, 19.99m, 49.99m, .99m, 1.99m, 4.99m, .99m]), (30, [Usual, 9.99m, 9.99m]),
        (23, [9.99m]), (29, [Usual]), (38, [19.99m, 9.99m, 14.99m, 1.99m, 4.99m, 9.99m, .99m, 1.99m, 2.99m, 4.99m, 9.99m, 19.99m]),
        (101, [Usual, Usual, Usual, Usual, .99m, 2.99m, 3.99m, Usual, Usual]), (110, [.99m, 4.99m, 1.99m, 2.99m, 4.99m, 9.99m, .99m]),
        (121, [.99m, 1.99m, .99m, .99m, 1.99m, .99m, 1.99m, 1.99m, 2.99m]), (201, [2.99m]),
        (305, [1.99m, 4.99m, 9.99m, 2.99m, 4.99m, 5.99m, 6.99m, 7.99m, 12.99m]),
        (401, [.99m, 1.99m, 4.99m, 9.99m, 19.99m, 49.99m, 2.99m, .99m, 5.99m, 2.99m, 9.99m, 5.99m, 19.99m, 9.99m]),
        (415, [Usual, 4.99m, 9.99m, 19.99m, 39.99m, .99m]),
        (422, [Usual]), (424, [2.99m, 5.99m, 19.99m, 39.99m, Usual]), (431, [.99m, 1.99m, 2.99m, 4.99m, 9.99m]),
        (436, [Usual, Usual, Usual, 34.99m, 19.99m, 24.99m, .99m, 1.99m, 4.99m, 5.99m, 14.99m, 19.99m, 4.99m, Usual]),
        (453, [.99m, 1.99m, 3.99m, 2.99m, 4.99m, .99m, 1.99m, 3.99m, 4.99m, 4.99m, 1.99m]),
        (470, [.99m, 1.99m, 2.99m, 3.99m, 4.99m, 5.99m, 6.99m, 7.99m, 8.99m, 1.99m]),
        (501, [1.99m, 4.99m, 9.99m, 19.99m, 39.99m, Usual, Usual, Usual]),
        (1001, [.. Enumerable.Range(1, 100).Select(static dollars => dollars - .01m)]),
    ];

    /// <summary>Products that hold far more or less than others for as many dollars.</summary>
    static readonly Dictionary<int, int> Flowers = new()
    {
        [44] = 5, [402] = 8, [403] = 12, [404] = 25, [405] = 60, [406] = 150, [427] = 50, [442] = 2, [443] = 3, [479] = 3,
        [415] = 1, [416] = 1, // a crate for newcomers, who have hardly more than that
        [417] = 1, [418] = 2, [419] = 3, // chests that stand there for a day each, in his first weeks
        [422] = 2, [438] = 2, [449] = 2, // a golden row that is there for three days
        [39] = 1, [40] = 3, [439] = 5, [42] = 3, [43] = 4, [440] = 5, [441] = 6, // whoever has all packs of a feast gets the last one, so a month's savings buy them
        [432] = 1, [433] = 1, [434] = 2, [435] = 4, // eggs of guests
    };

    /// <returns>A JSON text; "{}" for what isn't sold.</returns>
    public static string RecordOf(int billingId) =>
        PriceOf(billingId) is { } price ? JsonSerializer.Serialize(Describe(billingId, price)) : "{}";

    public static string AllRecords() => JsonSerializer.Serialize(Rows
        .SelectMany(static row => row.Prices.Select((price, i) => (Id: row.First + i, Price: price)))
        .ToDictionary(static product => Write(product.Id), static product => Describe(product.Id, product.Price)));

    /// <summary>In flowers.</summary>
    public static int CostOf(int billingId) => Flowers.TryGetValue(billingId, out int own) ? own : (int)decimal.Ceiling(PriceOf(billingId) ?? Usual);

    /// <summary>As the player reads it.</summary>
    public static string TagOf(int flowers) => $"{Currency} {Write(flowers)}";

    static decimal? PriceOf(int billingId)
    {
        foreach (var (first, prices) in Rows)
            if (billingId >= first && billingId < first + prices.Length) return prices[billingId - first];
        return null;
    }

    static Dictionary<string, object> Describe(int billingId, decimal price) => new()
    {
        ["id"] = $"{Identity.AppId}.{Write(billingId)}",
        ["title"] = $"No. {Write(billingId)}",
        ["price"] = TagOf(CostOf(billingId)),
        ["usd"] = Write(price),
        ["price_amount"] = CostOf(billingId),
        ["currency"] = Currency,
    };

    static string Write(IFormattable number) => number.ToString(null, CultureInfo.InvariantCulture);
}
