using System.Text;
using System.Text.Json;

namespace Corvalis.Brambleton;

/// <summary>A garden out of the player's account. Each of its documents is tested when it comes: if one makes no sense, none of them counts.</summary>
public sealed class CloudCopy
{
    readonly Dictionary<string, QVSyncObject> _files = [];
    bool _isDamaged;

    /// <summary>How far it is; null if nobody has finished sending it.</summary>
    public SaveData_PlayerMetaData? Meta { get; private set; }

    /// <summary>What every file holds; an empty tree where that garden has nothing. What is missing wasn't sent, so nobody knows.</summary>
    public IReadOnlyDictionary<string, QVSyncObject> Files => _files;

    /// <summary>Null if they weren't sent.</summary>
    public IReadOnlyDictionary<string, QVSyncObject>? Levels { get; private set; }

    /// <summary>Whether it can take the place of the one here: its player, his home and his creatures are there.</summary>
    public bool IsWhole => !_isDamaged && HasGarden;

    public bool HasGarden => QVSyncManager.ProtectedFiles.All(file => _files.TryGetValue(file, out var tree) && QVSyncManager.SyncObjectHasData(file, tree));

    /// <summary>Whether nobody has ever sent all of one here.</summary>
    public bool IsUnfinished => Meta is null && !_isDamaged && !HasGarden;

    public void Add(string name, string json)
    {
        try
        {
            Read(name, json);
        }
        catch (Exception e) when (e is JsonException or FormatException or ArgumentException or InvalidOperationException or InvalidCastException)
        {
            _isDamaged = true;
            EngineLog.Error($"Parse Firestore data error::: {name}: {e.Message}");
        }
    }

    void Read(string name, string json)
    {
        if (name == QVSaveLoad.PlayerMetaDataFileName)
        {
            if (ReadTree(json) is { IsEmpty: false } meta) Meta = SaveData_PlayerMetaData.From(meta);
        }
        else if (CloudDocument.Unpack(json) is { } text)
        {
            if (name == Level_StatsList.Name) Levels = Level_StatsList.Parse(text);
            else _files[name] = Test(name, ReadTree(text));
        }
    }

    static QVSyncObject ReadTree(string json) => QVSyncObject.ReadFromIntKeyJson(Encoding.UTF8.GetBytes(json == "" ? "{}" : json));

    /// <summary>Whoever takes it over later can't say no any more.</summary>
    static QVSyncObject Test(string name, QVSyncObject tree)
    {
        if (name == QVSaveLoad.PlayerPrefsFileName) SaveData_PlayerPrefs.Test(tree);
        else if (!tree.IsEmpty) QVSaveLoad.TryMakeRecord(name)?.Import(tree);
        return tree;
    }
}
