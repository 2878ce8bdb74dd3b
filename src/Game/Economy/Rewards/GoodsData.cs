using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>One good of a reward or a purchase. Dew has no name.</summary>
public sealed record GoodsData(GoodsType goodsType = GoodsType.None, string? goodsName = null, int goodsCount = 0)
{
    const string Type = "type", Name = "name", Count = "count";
    const int ShortestText = 5;

    /// <summary>Reads "name,count".</summary>
    /// <param name="choose">Gets the name, which may be that of a group, and draws one from it.</param>
    /// <returns>Null for a text that is too short for both.</returns>
    public static GoodsData? ParseData(string? dataStr, Func<string, string>? choose = null)
    {
        if (dataStr is not { Length: >= ShortestText }) return null;
        if (dataStr.Split(',') is not [var name, var count, ..]) return new();
        if (name == "gems") return new(GoodsType.Premium, null, ReadCount(count));
        return new(GoodsType.Item, choose?.Invoke(name) ?? name, ReadCount(count));
    }

    /// <summary>Whatever comes back from a record is a thing of the board.</summary>
    public static GoodsData? ParseData(JsonObject? dataDic) =>
        dataDic is null ? null : new(GoodsType.Item, dataDic[Name]?.ToString(), ReadCount(dataDic[Count]?.ToString()));

    public static JsonObject? GetDataDic(GoodsData? data) =>
        data is null ? null : new() { [Type] = (int)data.goodsType, [Name] = data.goodsName, [Count] = data.goodsCount };

    static int ReadCount(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out int count) ? count : 0;
}
