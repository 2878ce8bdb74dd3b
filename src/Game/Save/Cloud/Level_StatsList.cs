using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>How often which level was played, and how well. Each lies in a file of its own, but they travel together: file by file, each as a text.</summary>
static class Level_StatsList
{
    public const string Name = "level_stats_list";

    /// <summary>The home's, and those of all levels that were played.</summary>
    public static string[] Files =>
    [
        .. LevelDataManager.LevelData.Values.Where(static level => level.TimesPlayed > 0).Select(static level => level.LevelID)
            .Prepend(Consts.LEVEL_HOME).Distinct().Select(QVSaveLoad.GetLevelStatsFileName),
    ];

    public static string Write(IReadOnlyDictionary<string, byte[]> saved, IEnumerable<string> files) => new JsonObject(
        files.Where(saved.ContainsKey).Select(file => KeyValuePair.Create(file, (JsonNode?)Encoding.UTF8.GetString(saved[file])))).ToJsonString();

    /// <summary>A level's own object may also stand there as it is.</summary>
    /// <exception cref="JsonException">It is no such list.</exception>
    public static Dictionary<string, QVSyncObject> Parse(string json) => JsonNode.Parse(json) is JsonObject list
        ? list.ToDictionary(static it => it.Key, static it => QVSyncObject.ReadFromIntKeyJson(Encoding.UTF8.GetBytes(it.Value is JsonObject ? it.Value.ToJsonString() : $"{it.Value}")))
        : throw new JsonException("This is no object.");
}
