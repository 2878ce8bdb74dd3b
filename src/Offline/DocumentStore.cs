using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Corvalis.Brambleton.Offline;

/// <summary>Keeps the documents of an account in a folder, which several machines may share. A garden is many documents, so a list says which ones belong together:
/// it changes when the last one has come, the one that describes the garden. Whoever reads meanwhile sees the one before.</summary>
/// <param name="folder">For the account without a name that each machine has.</param>
/// <param name="sharedFolder">For all others.</param>
sealed class DocumentStore(string folder, string sharedFolder, Identity identity)
{
    const string Empty = "{}";

    /// <summary>Somebody may still be reading them.</summary>
    const int MostOldFiles = 60;

    /// <summary>In seconds. What another machine has sent may be on its way for so long; then it is missing.</summary>
    const double LongestJourney = 300;

    readonly HashSet<string> _read = [];
    readonly Dictionary<string, string> _coming = [];
    Dictionary<string, string> _list = [];
    bool _isForgotten;

    /// <summary>The list that names a file which isn't there, and since when this is known.</summary>
    (string List, double Since)? _gap;

    string Folder => Path.Combine(identity.HasName ? sharedFolder : folder, identity.Account);

    string ListFile => Path.Combine(Folder, "documents.json");

    /// <summary>The list that the latest garden has replaced.</summary>
    string FormerListFile => Path.Combine(Folder, "documents-before.json");

    /// <summary>The files of this machine begin with this. No other one writes them.</summary>
    string Mark => identity.Device[..8];

    /// <summary>If it can't be reached, nobody answers, and the game asks again later.</summary>
    /// <param name="id">The name of the account.</param>
    public void Connect(string id) => Try(null, "", () =>
    {
        _read.Clear();
        _coming.Clear();
        Mend();
        ForgetJourneys();
        VantorSdkListener.Post("onFirestoreConnected", $$"""{"id":"{{id}}","name":"","picture":""}""");
    });

    /// <summary>All documents of one journey are of the same moment.</summary>
    public void Read(string name) => Try("onFirestoreReadFail", $"{name}|", () =>
    {
        if (_read.Count == 0 || !_read.Add(name))
        {
            Mend();
            _list = ReadList().Now;
            _read.Clear();
            _read.Add(name);
        }
        VantorSdkListener.Post("onFirestoreReadData", $"{name}|{(_list.TryGetValue(name, out var file) ? File.ReadAllText(PathOf(file)) : Empty)}");
    });

    /// <summary>The readers of schedules look for a second name.</summary>
    public void ReadSchedule(string document) =>
        VantorSdkListener.Post("onFirestoreReadData", $"configs|{document}|{Schedules.TextOf(document) ?? Empty}");

    /// <summary>A garden sets out. What is still here of one that has never arrived is no part of it.</summary>
    public void Begin() => _coming.Clear();

    public void Write(string name, string json) => Try("onFirestoreSetFail", name, () =>
    {
        if (!_isForgotten) Keep(name, json);
        VantorSdkListener.Post("onFirestoreSetSuccess", name);
    });

    public void Delete(string name) => Try("onFirestoreDeleteFail", name, () =>
    {
        Change(list => list.Remove(name));
        VantorSdkListener.Post("onFirestoreDeleteSuccess", name);
    });

    /// <summary>What the game still sends in this run is not kept.</summary>
    public void Forget()
    {
        _isForgotten = true;
        if (Directory.Exists(Folder)) Directory.Delete(Folder, recursive: true);
    }

    void Keep(string name, string json)
    {
        string file = $"{Mark}-{HashOf(json)}";
        if (!File.Exists(PathOf(file)) || IsDamaged(file)) WholeFile.Write(PathOf(file), json);

        if (QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: false).Contains(name)) _coming[name] = file;
        else if (name == QVSaveLoad.PlayerMetaDataFileName) EndJourney(file);
        else Change(list => list[name] = file);
    }

    /// <summary>A description without its garden would promise what nobody has.</summary>
    void EndJourney(string description)
    {
        Dictionary<string, string> garden = new(_coming) { [QVSaveLoad.PlayerMetaDataFileName] = description };
        _coming.Clear();
        if (!QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: true).All(garden.ContainsKey)) throw new IOException("A part of the garden hasn't come.");
        if (!garden.Values.All(file => File.Exists(PathOf(file)))) throw new IOException("Somebody has cleaned up too early.");
        if (File.Exists(ListFile)) WholeFile.Write(FormerListFile, File.ReadAllText(ListFile));
        Change(list =>
        {
            foreach (var (name, file) in garden) list[name] = file;
        });
    }

    void Change(Action<Dictionary<string, string>> change)
    {
        var (before, old) = ReadList();
        var now = before.ToDictionary();
        change(now);
        old = [.. old.Concat(before.Values).Distinct().Where(file => !now.ContainsValue(file))];
        WholeFile.Write(ListFile, JsonSerializer.Serialize(new Listing(now, [.. old.TakeLast(MostOldFiles)])));
        foreach (string file in old.SkipLast(MostOldFiles)) File.Delete(PathOf(file));
    }

    /// <summary>If the power has failed before the latest garden was on the disk, or somebody has lost a piece of it, the one before it counts.</summary>
    void Mend()
    {
        if (!File.Exists(ListFile) || TryReadList(ListFile) is { } list && !list.Now.Values.Any(IsDamaged) && !HasLost(list)) return;
        var former = TryReadList(FormerListFile);
        bool isWhole = former is not null && former.Now.Values.All(file => File.Exists(PathOf(file)) && !IsDamaged(file));
        EngineLog.Error($"The player's documents are damaged. {(isWhole ? "Those before them count" : "They begin anew")}.");
        if (isWhole) WholeFile.Write(ListFile, JsonSerializer.Serialize(former));
        else File.Move(ListFile, ListFile + ".damaged", overwrite: true);
    }

    static Listing? TryReadList(string path)
    {
        try
        {
            return File.Exists(path) && JsonSerializer.Deserialize<Listing>(File.ReadAllText(path)) is { Now: not null, Old: not null } list ? list : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Whether a file has been missing for so long that it won't come any more.</summary>
    bool HasLost(Listing list)
    {
        if (list.Now.Values.All(file => File.Exists(PathOf(file)))) return false;
        string name = HashOf(string.Concat(list.Now.Values));
        if (_gap?.List != name) _gap = (name, Clock.Uptime);
        return Clock.Uptime - _gap.Value.Since >= LongestJourney;
    }

    bool IsDamaged(string file) => File.Exists(PathOf(file)) && !file.EndsWith(HashOf(File.ReadAllText(PathOf(file))), StringComparison.Ordinal);

    static string HashOf(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>What this machine has sent while it was cut off lies on no list.</summary>
    void ForgetJourneys()
    {
        if (!Directory.Exists(Folder)) return;
        var (now, old) = ReadList();
        foreach (string path in Directory.GetFiles(Folder, $"{Mark}-*"))
            if (Path.GetFileNameWithoutExtension(path) is var file && !now.ContainsValue(file) && !old.Contains(file)) File.Delete(path);
    }

    Listing ReadList() => File.Exists(ListFile) ? JsonSerializer.Deserialize<Listing>(File.ReadAllText(ListFile))! : new([], []);

    /// <summary>A document that can't be reached is no missing one, so the game hears of it.</summary>
    /// <param name="failure">Null if it isn't told.</param>
    static void Try(string? failure, string answer, Action work)
    {
        try
        {
            work();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            EngineLog.Error($"The player's documents can't be reached: {e.GetType().Name}"); // its message would tell the address
            if (failure is not null) VantorSdkListener.Post(failure, answer);
        }
    }

    /// <summary>Files are named after what they hold, so no name leads out of the folder.</summary>
    string PathOf(string file) => Path.Combine(Folder, file + ".json");

    /// <param name="Now">The file of each document.</param>
    /// <param name="Old">Those that were on the list before, the latest ones last.</param>
    sealed record Listing(Dictionary<string, string> Now, List<string> Old);
}
