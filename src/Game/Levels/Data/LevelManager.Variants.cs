using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>Two tests of the publisher: who gets another home camp, and who the B forms of the first levels.</remarks>
public static partial class LevelManager
{
    /// <summary>The publisher's word for "as it was".</summary>
    const string NoNetWork = "None";

    const string Switch = "show";

    /// <summary>The home camp's map that this player gets; empty until that is known.</summary>
    public static string HomeName { get; private set; } = "";

    /// <summary>The home camp has another map from today on. The board, once it has taken it in, sets this back.</summary>
    public static bool SetNewHomeName { get; set; }

    /// <summary>Whether this player gets the B forms of the first levels.</summary>
    public static bool Level_BTest { get; private set; }

    /// <summary>The name under which this player has one of the first levels.</summary>
    public static string FormOf(string level) => Level_BTest ? $"{level}B" : level;

    public static string GetDefaultData_garden() => """{"show":"None"}""";

    public static string GetDefaultData_level() => """{"show":"true"}""";

    /// <summary>To be called before levels and their stars are counted.</summary>
    public static void ReadSwitches()
    {
        Parse(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.garden_curse));
        Parse2(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.level));
    }

    internal static void Parse(JsonNode? jsonData)
    {
        if (ReadSwitch(jsonData) is not { } name) return;
        string stored = Prefs.GetString(Consts.HomeABTest, Consts.LEVEL_HOME);
        HomeName = name == NoNetWork ? stored : name;
        SetNewHomeName = HomeName != stored;
        if (SetNewHomeName) Prefs.SetString(Consts.HomeABTest, HomeName);
    }

    internal static void Parse2(JsonNode? jsonData)
    {
        if (ReadSwitch(jsonData) is not { } text) return;
        if (text == NoNetWork)
        {
            Level_BTest = Prefs.GetInt(Consts.LevelABTest, 1) == 1;
            return;
        }
        if (!bool.TryParse(text, out bool isOn)) EngineLog.Error("LevelManager_level 下发数据解析失败");
        Level_BTest = isOn;
        Prefs.SetInt(Consts.LevelABTest, isOn ? 1 : 0);
    }

    static string? ReadSwitch(JsonNode? jsonData)
    {
        if (jsonData is null) EngineLog.Notice("没值啊");
        return (jsonData as JsonObject)?[Switch]?.ToString();
    }
}
