namespace Corvalis.Brambleton;

/// <remarks>What is saved, and what must not get lost.</remarks>
public sealed partial class QVSyncManager
{
    /// <summary>What would hurt most, and only makes sense together.</summary>
    static readonly string[] ProtectedFiles = [Consts.LEVEL_HOME, QVSaveLoad.MONSTERS, QVSaveLoad.PLAYER];

    readonly HashSet<string> _known = [];
    readonly HashSet<string> _refused = [];

    /// <summary>Off while the player himself wants to lose them.</summary>
    public static bool EnableFileProtection { get; set; } = true;

    /// <summary>Whether nothing was ever saved.</summary>
    public bool IsEmpty => _store.Files.Count == 0;

    public static bool IsFileProtected(string file) => EnableFileProtection && ProtectedFiles.Contains(file);

    public IEnumerable<string> GetFilenames() => _store.Files;

    public bool GameStateHasData(string file) => _store.Files.Contains(file);

    /// <summary>Whether there is a file, but a damaged one. Nothing is written over it in this run.</summary>
    public bool IsUnreadable(string file) => _store.IsUnreadable(file);

    /// <returns>The latest state of a file; an empty tree if there is none, or it can't be read.</returns>
    public QVSyncObject GetGameState(string file)
    {
        _known.Add(file);
        return _store.Read(file) ?? new();
    }

    /// <summary>Looks at what the game can't do without. The first time, it takes in what older games have left; a new player gets his first file.</summary>
    /// <returns>False if something is there, but can't be read. Then nothing is saved in this run, and the game must not go on.</returns>
    public bool LoadGameState()
    {
        if (IsEmpty && !QVSaveLoad.MigrateAllSaveFilesToSyncManager(_folder)) return false;
        if (IsEmpty) return ApplyActionToGameState(new QVSyncAction(SyncType.Synchronous).Add(new SyncAction_ReplaceFile(QVSaveLoad.WORLD_MAP, NewWorldMap())));

        foreach (var file in ProtectedFiles) _store.Read(file);
        return !_store.IsSealed;
    }

    /// <summary>Forgets all saved games. Preferences stay.</summary>
    public void ClearAllData()
    {
        var commit = new SaveCommit();
        foreach (var file in _store.Files) commit.Delete(file);
        Save(commit);
    }

    static SaveData_Map_World NewWorldMap() => new()
    {
        m_cameraData = new() { m_position = new(-2.94f, 20.66f, -10), m_orthographicSize = 3 },
    };

    /// <summary>A protected file is neither emptied nor written over before somebody has read it: then what the game has in its place
    /// is a new beginning, made because something else went wrong.</summary>
    bool MayApply(SyncAction change)
    {
        bool isAllowed = !IsFileProtected(change.File) || !GameStateHasData(change.File) || change.HasData && _known.Contains(change.File);
        if (isAllowed) _known.Add(change.File);
        else if (_refused.Add(change.File)) EngineLog.Error($"Detected a save action that would clear a protected file: {change.File}");
        return isAllowed;
    }
}
