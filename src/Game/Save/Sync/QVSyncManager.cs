namespace Corvalis.Brambleton;

/// <summary>Owns the saved game while the game runs: every save passes through here, and every load reads here.
/// Preferences go to the disk with whatever is saved next.</summary>
public sealed partial class QVSyncManager : IDisposable
{
    public const string DB_NAME = "kh_db";
    const string Extension = ".db";

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    readonly string _folder;
    readonly SaveStore _store;

    /// <exception cref="SaveStoreException">The saved games can't be used. Nothing was changed.</exception>
    QVSyncManager(string folder)
    {
        _folder = folder;
        _store = new(Path.Combine(folder, DB_NAME + Extension), ProtectedFiles);
    }

    /// <summary>None while nothing can be saved, as in a gallery.</summary>
    public static QVSyncManager? Instance { get; private set; }

    public static bool IsEnabled => Instance is not null;

    /// <summary>Whether what was saved lately has reached the disk, or will at any moment.</summary>
    public bool IsConnected => _store is { IsSealed: false, Trouble: null };

    /// <summary>Why saving fails; null when all is well. It is tried again and again.</summary>
    public string? Trouble => _store.Trouble;

    /// <summary>Opens the saved games of a folder and reads the preferences. Dispose it at the end of the run.</summary>
    /// <exception cref="SaveStoreException">They can't be used. Nothing was changed.</exception>
    public static QVSyncManager Open(string folder)
    {
        Instance = new(folder);
        Prefs.Load(Instance._store.Preferences);
        Prefs.SaveWanted += Instance.SavePreferences;
        return Instance;
    }

    /// <summary>Writes what still waits.</summary>
    public void Dispose()
    {
        SavePreferences();
        Prefs.SaveWanted -= SavePreferences;
        _store.Dispose();
        if (_store.Trouble is { } trouble) EngineLog.Error($"The last changes could not be saved: {trouble}");
        Instance = null;
    }

    /// <summary>Saves all that an action names. A file that may not be written is left out, and the rest is saved.</summary>
    /// <returns>Whether nothing was left out; for a synchronous action also whether it is on the disk.</returns>
    public bool ApplyActionToGameState(QVSyncAction action)
    {
        var commit = new SaveCommit();
        int refused = 0;
        foreach (var change in action.Payload)
            if (MayApply(change)) change.AddTo(commit);
            else refused++;
        Save(commit);
        return (action.syncType != SyncType.Synchronous || Flush()) && refused == 0;
    }

    /// <summary>Waits until everything is on the disk. False if that fails, or takes too long.</summary>
    public bool Flush() => _store.Flush(Patience);

    public void SavePreferences()
    {
        if (Prefs.HasChanges) Save(new());
    }

    void Save(SaveCommit commit)
    {
        foreach (var (name, value) in Prefs.TakeChanges()) commit.SetPreference(name, value);
        _store.Save(commit);
    }
}
