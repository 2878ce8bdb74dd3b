using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>One good of a reward or a purchase. Dew has no name.</summary>
public sealed record GoodsData(GoodsType goodsType = GoodsType.None, string? goodsName = null, int goodsCount = 0)
{
    const string Type = "type", Name = "name", Count = "count";
    const int ShortestText = 5;

    /// <summary>Reads "name,count".</summary>
    /// <param name="useGroupLib">Whether the name may be that of a group, from which one is drawn.</param>
    /// <returns>Null for a text that is too short for both.</returns>
    public static GoodsData? ParseData(string? dataStr, bool useGroupLib = false)
    {
        if (dataStr is not { Length: >= ShortestText }) return null;
        if (dataStr.Split(',') is not [var name, var count, ..]) return new();
        if (name == "gems") return new(GoodsType.Premium, null, ReadCount(count));
        if (useGroupLib) name = GroupLibData.GetRandomName(name, GroupLibUseType.TimeLimitPack, (int)TimeLimitedPackData.GetRemainSeconds(), name);
        return new(GoodsType.Item, name, ReadCount(count));
    }

    /// <summary>Whatever comes back from a record is a thing of the board.</summary>
    public static GoodsData? ParseData(JsonObject? dataDic) =>
        dataDic is null ? null : new(GoodsType.Item, dataDic[Name]?.ToString(), ReadCount(dataDic[Count]?.ToString()));

    public static JsonObject? GetDataDic(GoodsData? data) =>
        data is null ? null : new() { [Type] = (int)data.goodsType, [Name] = data.goodsName, [Count] = data.goodsCount };

    static int ReadCount(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out int count) ? count : 0;
}
