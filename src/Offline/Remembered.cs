using System.Text.Json;

namespace Corvalis.Brambleton.Offline;

/// <summary>Something that the world remembers of the town. It lies among the town's own preferences: so it reaches the disk together with what was given,
/// is tried again when there was no room, and goes along to another machine.</summary>
/// <param name="folder">Older games have kept some of it on the machine. A town that knows nothing yet takes it over, once.</param>
sealed class Remembered<T>(string name, string folder = "", string oldFiles = "") where T : class, new()
{
    readonly string _key = $"{TownMemory.World}{name}";

    /// <summary>What the value was made of. Another town may have taken this one's place.</summary>
    string? _text;

    T _value = new();

    /// <summary>Makes one of what lies in the old files.</summary>
    public Func<string[], T> ReadOld { get; init; } = static texts => JsonSerializer.Deserialize<T>(texts[0]) ?? new();

    public T Value
    {
        get
        {
            string text = Prefs.GetString(_key);
            if (text == _text) return _value;
            bool isFirst = _text is null;
            (_text, _value) = (text, new());
            if (text != "") Try(() => _value = JsonSerializer.Deserialize<T>(text) ?? new());
            else if (isFirst) Try(TakeOver);
            return _value;
        }
    }

    /// <summary>Somebody else's file may have such a name: then it says nothing of the town.</summary>
    public string[] OldFiles => Directory.Exists(folder) ? Array.FindAll(Directory.GetFiles(folder, oldFiles), SaysSomething) : [];

    public void Keep()
    {
        Prefs.SetString(_key, _text = JsonSerializer.Serialize(_value));
        Prefs.Save();
    }

    bool SaysSomething(string file)
    {
        try
        {
            return JsonSerializer.Serialize(ReadOld([File.ReadAllText(file)])) != JsonSerializer.Serialize(new T());
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <summary>They go once the town has it: the next one that comes here may know less.</summary>
    void TakeOver()
    {
        if (OldFiles is not { Length: > 0 } old) return;
        _value = ReadOld([.. old.Select(File.ReadAllText)]);
        Keep();
        if (QVSyncManager.Instance?.Flush() == true) Array.ForEach(old, File.Delete);
    }

    /// <summary>What can't be read begins anew.</summary>
    void Try(Action read)
    {
        try
        {
            read();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            EngineLog.Error($"What the town remembers as {name} can't be read: {e.GetType().Name}");
        }
    }
}
