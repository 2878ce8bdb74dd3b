namespace Corvalis.Brambleton;

/// <summary>The saved game as the game sees it: the latest state of each file, whether it has reached the disk or not.</summary>
public sealed class QVMutableSnapshot(SaveStore store)
{
    readonly HashSet<string> _known = [];
    readonly HashSet<string> _refused = [];

    public IReadOnlyCollection<string> fileNames => store.Files;

    public bool IsEmpty => store.Files.Count == 0;

    public bool HasFile(string file) => store.Files.Contains(file);

    /// <returns>A copy; an empty one if there is no such file, or it can't be read.</returns>
    public QVSyncObject GetFile(string file)
    {
        _known.Add(file);
        return store.Read(file) ?? new();
    }

    /// <summary>For developers: writes everything to the log.</summary>
    public void Print()
    {
        foreach (string file in fileNames) EngineLog.Notice($"   [{file}] {store.Read(file)}");
    }

    /// <summary>A protected file is neither emptied nor written over before somebody has read it: then what the game has in its place
    /// is a new beginning, made because something else went wrong.</summary>
    public bool Allows(SyncAction change)
    {
        bool isAllowed = !QVSyncManager.IsFileProtected(change.File) || !HasFile(change.File) || change.HasData && _known.Contains(change.File);
        if (isAllowed) _known.Add(change.File);
        else if (_refused.Add(change.File)) EngineLog.Error($"Detected a save action that would clear a protected file: {change.File}");
        return isAllowed;
    }
}
