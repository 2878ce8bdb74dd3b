using System.Text.RegularExpressions;

namespace Corvalis.Brambleton;

/// <summary>Keeps the saved game in a database of the player's folder. Preferences go to the disk with whatever is saved next.</summary>
public sealed partial class QVSyncManagerSQLite : QVSyncManager
{
    public const string DB_NAME = "kh_db";

    /// <summary>Kept among the preferences, so that it is still known when every file is gone.</summary>
    const string KeyHasHome = "_has_home";

    /// <summary>A preference: the player wants to be forgotten, and not all is gone yet.</summary>
    const string KeyIsGoing = "_is_going";

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    readonly string _path;
    readonly SaveStore _store;
    bool _isForgotten;
    bool _isComingBack;

    QVSyncManagerSQLite(string path, SaveStore store) : base(new(store)) => (_path, _store) = (path, store);

    /// <summary>Whether a home was there at the end of the last run.</summary>
    bool HadHome => _store.Preferences.ContainsKey(KeyHasHome);

    /// <summary>The garden that was replaced last.</summary>
    string PathBeside => _path + ".before";

    public override bool IsSealed => _store.IsSealed;

    public override bool IsFree => _store.IsWritable && Others.All(QVFileHandler.CanDelete);

    string Folder => Path.GetDirectoryName(_path)!;

    /// <summary>What was kept beside, what games have left that were killed while they made it, and what is older than all of that. The player may have other things there.</summary>
    string[] Others =>
    [
        .. Directory.GetFiles(Folder).Where(static file => Leftover().IsMatch(Path.GetFileName(file))),
        .. FindDamaged(Folder),
        .. QVSaveLoad.localManager?.Everything ?? [],
    ];

    protected override bool IsAllSaved => _store.IsAllSaved;

    protected override ErrorStatus? Failure => _store.Trouble is { } trouble ? new("SAVE_FAILED", trouble) : null;

    /// <summary>Opens the saved games of a folder and reads the preferences. A new player gets new ones. Dispose it at the end of the run.</summary>
    /// <exception cref="SaveStoreException">They can't be used, or are gone. Nothing was changed.</exception>
    public static QVSyncManagerSQLite Open(string folder)
    {
        string path = SqliteUtilities.GetPathToDatabaseFile(folder, DB_NAME);
        bool isGone = !File.Exists(path) && (HasLeftovers(folder) || VantorSdk.KnowsPlayer()) && !File.Exists(path); // or another game has just begun
        if (isGone) throw new SaveStoreException(StoreTrouble.Gone, path, new FileNotFoundException());
        var saves = Open(folder, path);
        if (!Prefs.HasKey(KeyIsGoing)) return saves;

        EngineLog.Notice("Whoever has played here wants to be forgotten, and the game has ended too early for that.");
        using (saves) saves.ForgetEverything(AccountDeletion.ForgetFormerPlayer);
        return Open(folder, path);
    }

    /// <summary>Writes what still waits.</summary>
    public override void Dispose()
    {
        SavePreferences();
        Prefs.SaveWanted -= SavePreferences;
        _store.Dispose();
        if (_isForgotten) DeleteFile(_path);
        if (_isComingBack && File.Exists(PathBeside)) File.Move(PathBeside, _path, overwrite: true);
        if (_store.Trouble is { } trouble) EngineLog.Error($"The last changes could not be saved: {trouble}");
        base.Dispose();
    }

    public override bool Flush() => _store.Flush(Patience);

    public override void SaveTogether(Action changes) => _store.SaveTogether(changes);

    public override void Reconnect() => _store.TryAgain();

    public override void SetAside(string file) => _store.SetAside(file);

    public override IReadOnlyDictionary<string, byte[]> ReadTexts(IEnumerable<string> files) => _store.ReadTexts(files);

    public override bool KeepBeside()
    {
        if (IsEmpty) return true;
        SavePreferences();
        return Flush() && _store.CopyTo(PathBeside);
    }

    public override void BringBack() => _isComingBack = true;

    public override void SavePreferences()
    {
        if (Prefs.HasChanges) Save(new());
    }

    public override bool LoadGameState()
    {
        if (IsEmpty && !HadHome && !QVSaveLoad.MigrateAllSaveFilesToSyncManager()) return false;
        if (IsEmpty && !HadHome) LoadNewUserGameState();
        else foreach (string file in ProtectedFiles) CheckProtected(file);
        return !_store.IsSealed;
    }

    public override void ClearAllData()
    {
        var commit = new SaveCommit();
        foreach (var file in _store.Files) commit.Delete(file);
        Save(commit);
    }

    public override void ForgetEverything(Action? forgetRest = null)
    {
        Prefs.SetInt(KeyIsGoing, 1);
        SavePreferences();
        Flush();
        forgetRest?.Invoke();
        QVFileHandler.Sweep(Others, Folder);
        Prefs.DeleteAll();
        ClearAllData();
        Flush();
        _isForgotten = true;
        if (!_store.Empty()) EngineLog.Error("The saved games go with the end of the run."); // else now: he is told that all is gone, and the game may be killed
    }

    /// <summary>Whoever has been at home has all of them. A first start that was cut short begins anew.</summary>
    void CheckProtected(string file)
    {
        if (_store.Read(file) is { } tree && SyncObjectHasData(file, tree) || _store.IsUnreadable(file)) return;
        bool hasHome = HadHome || _store.Files.Overlaps([Consts.LEVEL_HOME, $"{Consts.LEVEL_HOME}_stats", QVSaveLoad.HOME_STATS])
            || _store.Read(QVSaveLoad.MONSTERS)?.Holds($"{(int)SyncData_OwnedMonsters.Keys.Monsters}") == true;
        if (hasHome || _store.Files.Contains(file)) _store.GiveUp(file, "It is gone, or holds nothing that is known.");
        else EngineLog.Notice($"Protected file is empty after loading the game state: {file}");
    }

    /// <summary>If there is no room for it, it waits for some, like all that comes later.</summary>
    void LoadNewUserGameState()
    {
        EngineLog.Notice("[QVSyncManager] LOAD GAME STATE: no data found in database! Is this a new user?");
        ApplyActionToGameState(SyncType.Synchronous, new SyncAction_ReplaceFile(QVSaveLoad.WORLD_MAP, NewWorldMap()));
    }

    static QVSyncManagerSQLite Open(string folder, string path)
    {
        var manager = new QVSyncManagerSQLite(path, new(path, ProtectedFiles));
        Prefs.Load(manager._store.Preferences);
        Prefs.SaveWanted += manager.SavePreferences;
        CreateInstance(manager);
        QVSaveLoad.localManager = new(folder);
        return manager;
    }

    /// <summary>Whether there were saved games: whatever else lies there comes from them.</summary>
    static bool HasLeftovers(string folder) =>
        FindDamaged(folder).Any() || File.Exists(Path.Combine(folder, DB_NAME + ".db-journal")) || File.Exists(Path.Combine(folder, DB_NAME + ".db.before"));

    /// <summary>What lies beside a town: the one before, and what was to become one.</summary>
    [GeneratedRegex($@"^({DB_NAME}\.db\.(before|[0-9a-f]{{32}})|{NextName}_[0-9a-f]{{32}}\.db)(-journal|\.new|\.[0-9a-f]{{32}})*$")]
    private static partial Regex Leftover();

    /// <summary>Alone, the journal would look like the rest of a town.</summary>
    static void DeleteFile(string path)
    {
        QVFileHandler.Delete(path + "-journal");
        QVFileHandler.Delete(path);
    }

    void Save(SaveCommit commit)
    {
        if (_isForgotten || _isComingBack)
        {
            commit.Dispose();
            return;
        }
        foreach (var (name, value) in Prefs.TakeChanges()) commit.SetPreference(name, value);
        if (commit.Files.TryGetValue(Consts.LEVEL_HOME, out var home)) commit.SetPreference(KeyHasHome, home is null ? null : 1);
        _store.Save(commit);
    }

    static SaveData_Map_World NewWorldMap() => new()
    {
        m_cameraData = new() { m_position = new(-2.94f, 20.66f, -10), m_orthographicSize = 3 },
    };
}
