using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>A saved file as it lies in the player's account: packed, in an object with one member. What others may read of him lies there openly.</summary>
static class CloudDocument
{
    const string Member = "data";
    const string NothingSaved = "{}";

    /// <summary>Takes the texts of this moment, and packs them beside the game.</summary>
    /// <returns>Null if a garden without its home, its creatures or its player would come of it.</returns>
    public static Task<List<(string Name, string Json)>?> Collect(IReadOnlyList<string> names)
    {
        if (QVSyncManager.Instance is not { IsSealed: false } saves) return Task.FromResult<List<(string, string)>?>(null);
        var written = names.Select(static name => (Name: name, Text: TextOf(name))).ToList();
        string[] levels = names.Contains(Level_StatsList.Name) ? Level_StatsList.Files : [];
        string[] files = [.. written.Where(static it => it.Text is null).Select(static it => it.Name), .. levels];
        return Task.Run(() =>
        {
            var saved = saves.ReadTexts(files);
            if (QVSyncManager.ProtectedFiles.Any(file => files.Contains(file) && !saved.ContainsKey(file))) return null;
            return written.ConvertAll(it => (it.Name, it.Name == Level_StatsList.Name ? Pack(Level_StatsList.Write(saved, levels)) : it.Text ?? Pack(TextIn(saved, it.Name))));
        });
    }

    /// <returns>The text in it; null if there is none.</returns>
    /// <exception cref="FormatException">It is damaged.</exception>
    public static string? Unpack(string json)
    {
        if (json is "" or NothingSaved) return null;
        try
        {
            var packed = Convert.FromBase64String((string?)JsonNode.Parse(json)?[Member] ?? "");
            if (QVSaveLoad.IsGZipped(packed) && QVSaveLoad.Decompress(packed) is { } text) return text;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException)
        {
        }
        throw new FormatException("It holds no packed text.");
    }

    public static string Pack(string text) => $$"""{"{{Member}}":"{{QVSaveLoad.Compress(text)}}"}""";

    static string TextIn(IReadOnlyDictionary<string, byte[]> saved, string file) =>
        saved.TryGetValue(file, out var text) ? Encoding.UTF8.GetString(text) : NothingSaved;

    /// <returns>Null for what lies on the disk in a file of this name.</returns>
    static string? TextOf(string name) => name switch
    {
        QVSaveLoad.PlayerMetaDataFileName => QVSaveLoad.DescribeCopies(),
        QVSaveLoad.PlayerPrefsFileName => Pack($"{SaveData_PlayerPrefs.GetSaveDataObject()}"),
        QVSaveLoad.DemonIslandWorkerFileName => Pack(Prefs.GetString(QVSaveLoad.Craftsmen, NothingSaved)),
        TownMemory.Name => Pack($"{TownMemory.Collect()}"),
        Level_StatsList.Name => "",
        QVSaveLoad.EventRankUserBaseDataFileName => $"{QVSyncObject.Of(SaveData_EventRankUserBaseData.GetSaveDataObject())}",
        _ => null,
    };
}
