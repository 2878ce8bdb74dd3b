using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Corvalis.Brambleton.Offline;

/// <summary>Keeps the documents of an account in a folder, which several machines may share. A garden is many documents, so a list says which ones belong together:
/// it changes when the last one has come, the one that describes the garden. Whoever reads meanwhile sees the one before.
/// Each list is kept as one more document. So if the latest can't be read, another is found among them.</summary>
/// <param name="folder">For the account without a name that each machine has.</param>
/// <param name="sharedFolder">For all others.</param>
sealed partial class DocumentStore(string folder, string sharedFolder, Identity identity)
{
    const string Empty = "{}";

    /// <summary>What the game gets for a document that is damaged, so that it doesn't take it for an empty one.</summary>
    const string Moths = "?";

    /// <summary>Somebody may still be reading them.</summary>
    const int MostOldFiles = 60;

    /// <summary>In seconds. What another machine has sent may be on its way for so long; then it is missing.</summary>
    const double LongestJourney = 300;

    readonly HashSet<string> _read = [];
    readonly Dictionary<string, string> _coming = [];
    Listing _list = new([], []);

    /// <summary>The file that describes the garden at which the game has looked last; null if there was none.</summary>
    string? _seen;

    /// <summary>The list that names a file which isn't there, and since when this is known.</summary>
    (string List, double Since)? _gap;

    string Folder => Path.Combine(identity.HasName ? sharedFolder : folder, identity.Account);

    string ListFile => Path.Combine(Folder, "documents.json");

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
            _list = FindList();
            _read.Clear();
            _read.Add(name);
        }
        string text = _list.Now.TryGetValue(name, out var file) ? ReadText(file) : Empty;
        if (name == QVSaveLoad.PlayerMetaDataFileName) _seen = file;
        VantorSdkListener.Post("onFirestoreReadData", $"{name}|{text}");
    });

    /// <summary>The readers of schedules look for a second name.</summary>
    public void ReadSchedule(string document) =>
        VantorSdkListener.Post("onFirestoreReadData", $"configs|{document}|{Schedules.TextOf(document) ?? Empty}");

    /// <summary>A garden sets out. What is still here of one that has never arrived is no part of it.</summary>
    public void Begin() => _coming.Clear();

    /// <summary>If there is a garden that the player has to see first, the game hears of that instead.</summary>
    public void Write(string name, string json) => Try("onFirestoreSetFail", name, () =>
    {
        if (name == QVSaveLoad.PlayerMetaDataFileName && !MayBeReplacedBy(json))
        {
            VantorSdkListener.Post("onFirestoreSnapshot", $"{name}|");
            return;
        }
        if (!identity.IsForgotten) Keep(name, json);
        VantorSdkListener.Post("onFirestoreSetSuccess", name);
    });

    public void Delete(string name) => Try("onFirestoreDeleteFail", name, () =>
    {
        if (FindList().Now.ContainsKey(name)) Change(list => list.Remove(name)); // a drive that is away gets no new folder
        VantorSdkListener.Post("onFirestoreDeleteSuccess", name);
    });

    /// <summary>Whether one of his accounts can't be reached. Where somebody has only swept, its folder is still there.</summary>
    public bool IsAnyAway => sharedFolder != folder && !identity.OwnAccounts.All(Directory.Exists);

    /// <summary>All documents of his accounts, also of those that he doesn't use any more: the next start would find them.
    /// Only a folder whose name was made by chance has nothing else in it.</summary>
    public IEnumerable<string> Files =>
        from account in (Directory.Exists(folder) ? Directory.GetDirectories(folder) : []).Union(identity.OwnAccounts).Union(identity.HasName ? [Folder] : [])
        let isMade = Guid.TryParse(Path.GetFileName(account), out _)
        where (isMade || Path.GetFileName(account) is Identity.Google or Identity.Facebook) && Directory.Exists(account)
        from file in Directory.GetFiles(account)
        where isMade || IsDocument(file)
        select file;

    void Keep(string name, string json)
    {
        string file = KeepText(json);
        if (QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: false).Contains(name)) _coming[name] = file;
        else if (name == QVSaveLoad.PlayerMetaDataFileName) EndJourney(file);
        else Change(list => list[name] = file);
    }

    /// <exception cref="IOException">It may still be on its way.</exception>
    string ReadText(string file) => IsWhole(file) || !File.Exists(PathOf(file)) && !HasLost(_list) ? File.ReadAllText(PathOf(file)) : Moths;

    /// <returns>The name of its file.</returns>
    string KeepText(string text)
    {
        string file = $"{identity.Mark}-{HashOf(text)}";
        if (!File.Exists(PathOf(file)) || IsDamaged(file)) WholeFile.Write(PathOf(file), text);
        return file;
    }

    /// <summary>A description without its garden would promise what nobody has.</summary>
    void EndJourney(string description)
    {
        Dictionary<string, string> garden = new(_coming) { [QVSaveLoad.PlayerMetaDataFileName] = description };
        _coming.Clear();
        if (!QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: true).All(garden.ContainsKey)) throw new IOException("A part of the garden hasn't come.");
        if (!garden.Values.All(file => File.Exists(PathOf(file)))) throw new IOException("Somebody has cleaned up too early.");
        Change(list =>
        {
            foreach (var (name, file) in garden) list[name] = file;
        });
    }

    /// <summary>A garden makes way for another only if this machine has sent it, or if the game has looked at it last; and that of another town only if the player has said so.
    /// Files are compared by their names: the latest may be on a list already, and still on its way.</summary>
    bool MayBeReplacedBy(string description)
    {
        if (FindList().Now.GetValueOrDefault(QVSaveLoad.PlayerMetaDataFileName) is not { } latest) return true;
        if (latest != _seen && !latest.StartsWith(identity.Mark, StringComparison.Ordinal)) return false;
        return !File.Exists(PathOf(latest)) || Describe(description) is not { overWriteSave: false } here
            || Describe(File.ReadAllText(PathOf(latest))) is not { } there || there.town == here.town;
    }

    static SaveData_PlayerMetaData? Describe(string json)
    {
        var copy = new CloudCopy();
        copy.Add(QVSaveLoad.PlayerMetaDataFileName, json);
        return copy.Meta;
    }

    void Change(Action<Dictionary<string, string>> change)
    {
        var (before, old) = FindList();
        var now = before.ToDictionary();
        change(now);
        old = [.. old.Concat(before.Values).Append(KeepText(JsonSerializer.Serialize(new Listing(now, [])))).Distinct().Where(file => !now.ContainsValue(file))];
        WholeFile.Write(ListFile, JsonSerializer.Serialize(new Listing(now, [.. old.TakeLast(MostOldFiles)])));
        foreach (string file in old.SkipLast(MostOldFiles)) File.Delete(PathOf(file));
    }

    /// <summary>If the power has failed before the latest garden was on the disk, or somebody has lost a piece of it, the one before it counts.</summary>
    void Mend()
    {
        if (FindList() is var list && (list.Now.Values.Any(IsDamaged) || HasLost(list))) MakeList(list);
    }

    Listing FindList() => TryReadList(ListFile) ?? MakeList(broken: null);

    /// <summary>Makes the list anew from what lies there. It names all of that, so nothing goes before its time.</summary>
    /// <param name="broken">Stays if there is nothing better, but only if anybody can tell whose garden it was.</param>
    Listing MakeList(Listing? broken)
    {
        string[] files = Directory.Exists(Folder) ? [.. Directory.GetFiles(Folder, "*.json").Where(path => path != ListFile && IsDocument(path)).OrderBy(File.GetLastWriteTimeUtc)] : [];
        var latest = files.Reverse().Select(TryReadList).FirstOrDefault(list => list?.Now.ContainsKey(QVSaveLoad.PlayerMetaDataFileName) == true && list.Now.Values.All(IsWhole));
        if (latest is null && broken?.Now.GetValueOrDefault(QVSaveLoad.PlayerMetaDataFileName) is { } description && IsWhole(description)) return broken;

        var now = latest?.Now ?? [];
        var made = new Listing(now, [.. files.Select(static path => Path.GetFileNameWithoutExtension(path)).Where(file => !now.ContainsValue(file))]);
        if (latest is null && !File.Exists(ListFile)) return made; // the first garden may be on its way
        EngineLog.Error($"The player's documents are damaged. {(latest is null ? "They begin anew" : "The latest that are whole count")}.");
        WholeFile.Write(ListFile, JsonSerializer.Serialize(made));
        return made;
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
        return Clock.Uptime - _gap.Value.Since >= (identity.HasName && sharedFolder != folder ? LongestJourney : 0);
    }

    bool IsWhole(string file) => File.Exists(PathOf(file)) && !IsDamaged(file);

    bool IsDamaged(string file) => File.Exists(PathOf(file)) && !file.EndsWith(HashOf(File.ReadAllText(PathOf(file))), StringComparison.Ordinal);

    static string HashOf(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>What this machine has sent while it was cut off lies on no list.</summary>
    void ForgetJourneys()
    {
        if (!Directory.Exists(Folder)) return;
        var (now, old) = FindList();
        foreach (string path in Directory.GetFiles(Folder, $"{identity.Mark}-*"))
            if (Path.GetFileNameWithoutExtension(path) is var file && !now.ContainsValue(file) && !old.Contains(file)) File.Delete(path);
    }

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

    static bool IsDocument(string path) => DocumentName().IsMatch(Path.GetFileName(path));

    [GeneratedRegex(@"^(documents(-before)?|[0-9a-f]{8}-[0-9a-f]{64})\.json(\.[0-9a-f]{32})?$")]
    private static partial Regex DocumentName();

    /// <summary>Files are named after what they hold, so no name leads out of the folder.</summary>
    string PathOf(string file) => Path.Combine(Folder, file + ".json");

    /// <param name="Now">The file of each document.</param>
    /// <param name="Old">Those that were on the list before, the latest ones last.</param>
    sealed record Listing(Dictionary<string, string> Now, List<string> Old);
}
