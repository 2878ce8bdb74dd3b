using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>How often the wind blows at home can be changed from afar.</remarks>
public sealed partial class WindLoot
{
    static RangeI UsualPause => new(120, 300); // seconds

    static RangeI UsualCount => new(2, 6);

    void TakeRemoteRanges()
    {
        var remote = RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.seed_show, ForceRequst: true);
        if (remote is null) EngineLog.Error("下发 WindLoot 没值啊");
        var pause = Parse(remote, "time", UsualPause);
        m_secondDelayBetweenWaves_Range = new(pause.Min, pause.Max);
        m_countPerWave_Range = Parse(remote, "seed_num", UsualCount);
    }

    /// <summary>Two whole numbers with a comma between them. Whatever else stands there is reported, and the usual holds.</summary>
    static RangeI Parse(JsonNode? remote, string member, RangeI usual)
    {
        if ((remote as JsonObject)?[member]?.ToString() is not { } text) return usual;
        string[] ends = text.Split(',');
        if (ends.Length != 2) EngineLog.Error($"WindLoot 远程解析失败 {member}");
        else if (int.TryParse(ends[0], out int min) && int.TryParse(ends[1], out int max) && 0 < min && min <= max) return new(min, max);
        else EngineLog.Error($"WindLoot 数据解析失败 {member}");
        return usual;
    }
}
