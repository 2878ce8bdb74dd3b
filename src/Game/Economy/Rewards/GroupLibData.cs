using System.Globalization;
using System.Text.Json;

namespace Corvalis.Brambleton;

/// <summary>Groups of objects that the publisher can change from afar. Where a reward names one, a member is drawn,
/// and whoever has drawn it keeps it for a while: what an offer shows is what it gives.</summary>
public static partial class GroupLibData
{
    const string DATA_NAME = "GLDName.", REFRESH_TIME = "GLDRT.";
    const int ShortestList = 10;

    static Dictionary<string, List<string>> libDataDic = [];

    /// <summary>Asks the publisher for all of them. Those that he hasn't changed come when they are needed.</summary>
    public static void RequestAllData()
    {
        foreach (string group in Enum.GetNames<GroupLibDataType>())
            if (!ParseData(group, VantorSdk.GetRemoteConfigString(group))) libDataDic.Remove(group);
    }

    /// <returns>Whether the publisher has a list of his own.</returns>
    public static bool RequestData(string dataType) =>
        Enum.TryParse<GroupLibDataType>(dataType, ignoreCase: true, out _) && ParseData(dataType, VantorSdk.GetRemoteConfigString(dataType));

    /// <param name="jsonStr">A list of names; without one, the group's usual members are taken.</param>
    public static bool ParseData(string dataType, string? jsonStr)
    {
        if (dataType == "") return false;
        if (jsonStr is not { Length: >= ShortestList })
        {
            if (GetInitData(dataType) is { } usual) libDataDic[dataType] = usual;
            return false;
        }
        try
        {
            libDataDic[dataType] = JsonSerializer.Deserialize<List<string>>(jsonStr) ?? [];
            return true;
        }
        catch (JsonException mistake)
        {
            EngineLog.Error($"GroupLibData, Parse Data Error, jsonStr as follow:::\n{jsonStr}\nerror as follow:::\n{mistake.StackTrace}");
            return false;
        }
    }

    /// <param name="refreshDataSeconds">How long the draw holds.</param>
    /// <param name="defaultData">What comes back where there is no such group.</param>
    public static string GetRandomName(string groupDataType, GroupLibUseType useType, int refreshDataSeconds, string defaultData) =>
        GetGroupLibDataList(groupDataType) is { Count: > 0 } members ? GetDataName(groupDataType, useType, refreshDataSeconds, members) : defaultData;

    /// <summary>What was drawn last, or a new one when its time is over.</summary>
    public static string GetDataName(string groupDataType, GroupLibUseType useType, int refreshDataSeconds, List<string> dataList)
    {
        string nameKey = $"{DATA_NAME}{groupDataType}{useType}", timeKey = $"{REFRESH_TIME}{groupDataType}{useType}", drawn = Prefs.GetString(nameKey);
        var now = Clock.LocalDate;
        if (!DateTime.TryParse(Prefs.GetString(timeKey), CultureInfo.InvariantCulture, out var refresh) || now >= refresh)
        {
            Prefs.SetString(timeKey, now.AddSeconds(refreshDataSeconds).ToString(CultureInfo.InvariantCulture));
            drawn = "";
        }
        if (drawn == "") Prefs.SetString(nameKey, drawn = dataList[Globals.RandomInt(0, dataList.Count - 1)]);
        return drawn;
    }

    public static List<string>? GetGroupLibDataList(string groupDataType)
    {
        if (libDataDic.GetValueOrDefault(groupDataType) is not { Count: > 0 }) RequestData(groupDataType);
        return libDataDic.GetValueOrDefault(groupDataType);
    }

    public static List<string>? GetAllNameInOneGroup(GroupLibDataType group) => GetGroupLibDataList($"{group}") is { Count: > 0 } members ? members : null;

    public static bool CheckNameInGroupLib(string name, GroupLibDataType group) => GetAllNameInOneGroup(group)?.Contains(name) ?? false;
}
