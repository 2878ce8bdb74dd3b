namespace Corvalis.Brambleton;

/// <summary>Owns the saved game while the game runs: every save passes through here, and every load reads here.</summary>
public abstract partial class QVSyncManager(QVMutableSnapshot gameState) : IDisposable
{
    /// <summary>What would hurt most, and only makes sense together.</summary>
    public static readonly IReadOnlyList<string> ProtectedFiles = [Consts.LEVEL_HOME, QVSaveLoad.MONSTERS, QVSaveLoad.PLAYER];

    /// <summary>None while nothing can be saved, as in a gallery.</summary>
    public static QVSyncManager? Instance { get; private set; }

    public static bool IsEnabled => Instance is not null;

    /// <summary>Off while the player himself wants to lose them.</summary>
    public static bool EnableFileProtection { get; set; } = true;

    /// <summary>Whether nothing was ever saved.</summary>
    public bool IsEmpty => gameState.IsEmpty;

    /// <summary>Whether a file's tree holds what makes it worth a file: the home camp its objects, the creatures their list, the player anything that is known.</summary>
    public static bool SyncObjectHasData(string file, QVSyncObject data) => file switch
    {
        Consts.LEVEL_HOME => data.ContainsKey((int)SyncData_Level.Keys.DrawnObjects),
        QVSaveLoad.MONSTERS => data.ContainsKey((int)SyncData_OwnedMonsters.Keys.Monsters),
        QVSaveLoad.PLAYER => new SaveData_PlayerData().StoredKeys.Any(it => data.ContainsKey(it.Key)),
        _ => !data.IsEmpty,
    };

    public static bool IsFileProtected(string file) => EnableFileProtection && ProtectedFiles.Contains(file);

    public IEnumerable<string> GetFilenames() => gameState.fileNames;

    public bool GameStateHasData(string file) => gameState.HasFile(file);

    /// <returns>The latest state of a file; an empty tree if there is none, or it can't be read.</returns>
    public QVSyncObject GetGameState(string file) => gameState.GetFile(file);

    /// <summary>Saves all that an action names. A file that may not be written is left out, and the rest is saved.</summary>
    /// <returns>Whether nothing was left out; for a synchronous action also whether it is on the disk.</returns>
    public bool ApplyActionToGameState(QVSyncAction action)
    {
        if (!action.TryConsume()) return false;
        var commands = action.Payload.Where(gameState.Allows).Select(change => change.ToCommand()).ToList();
        bool isWhole = commands.Count == action.Payload.Count;
        if (commands.Count > 0) isWhole &= Execute(commands.Count == 1 ? commands[0] : new SequenceServerAction(commands));
        return (action.syncType != SyncType.Synchronous || Flush()) && isWhole;
    }

    public bool ApplyActionToGameState(SyncType syncType, SyncAction change) => ApplyActionToGameState(new QVSyncAction(syncType).Add(change));

    /// <summary>Puts whole files in the place of those here, all of them in one piece. An empty tree takes a file away. Preferences that wait go with them.</summary>
    /// <returns>Whether they are on the disk.</returns>
    public bool Replace(IReadOnlyDictionary<string, QVSyncObject> files)
    {
        var action = new QVSyncAction(SyncType.Synchronous);
        foreach (var (file, tree) in files) action.Add(tree.IsEmpty ? new SyncAction_ClearFile(file) : new SyncAction_ReplaceFile(file, tree));
        EnableFileProtection = false;
        try
        {
            return ApplyActionToGameState(action);
        }
        finally
        {
            EnableFileProtection = true;
        }
    }

    /// <summary>Whether saving was given up for this run. Then what there is isn't worth a copy, either.</summary>
    public abstract bool IsSealed { get; }

    /// <summary>The latest texts of files, all of the same moment. Any thread may ask.</summary>
    public abstract IReadOnlyDictionary<string, byte[]> ReadTexts(IEnumerable<string> files);

    /// <summary>Makes a copy of all saved games and preferences beside them.</summary>
    public abstract bool KeepBeside();

    /// <summary>From now on nothing is saved, and the next run finds what was kept beside.</summary>
    public abstract void BringBack();

    /// <summary>Waits until everything is on the disk. False if that fails, or takes too long.</summary>
    public abstract bool Flush();

    /// <summary>Whatever is saved in the course of this reaches the disk in one piece.</summary>
    public abstract void SaveTogether(Action changes);

    /// <summary>Looks at what the game can't do without. The first time, it takes in what older games have left; a new player gets his first file.</summary>
    /// <returns>False if something is there, but can't be read. Then nothing is saved in this run, and the game must not go on.</returns>
    public abstract bool LoadGameState();

    /// <summary>Forgets all saved games. Preferences stay.</summary>
    public abstract void ClearAllData();

    /// <summary>Whether nothing keeps them from being forgotten: another program may have one of the files open.</summary>
    public abstract bool IsFree { get; }

    /// <summary>Forgets saved games and preferences for good: in this run nothing is saved any more, and no file is left at its end.
    /// If the game is killed in the middle of it, the next start goes on with it.</summary>
    /// <param name="forgetRest">Deletes what others know of the player.</param>
    public abstract void ForgetEverything(Action? forgetRest = null);

    public abstract void SavePreferences();

    /// <summary>Keeps a copy of a file, for whoever may repair it.</summary>
    public abstract void SetAside(string file);

    /// <summary>For developers: writes everything that is saved to the log.</summary>
    public void QueryAllData()
    {
        EngineLog.Notice($"[QVSyncManager] Query result: found {gameState.fileNames.Count} files");
        gameState.Print();
    }

    public virtual void Dispose() => Instance = null;

    protected static void CreateInstance(QVSyncManager manager) => Instance = manager;

    /// <returns>Null if the store has taken the command over; it answers at once, and writes when it can.</returns>
    protected abstract ErrorStatus? ExecuteSyncCommand(ISyncCommand command);

    bool Execute(ISyncCommand command)
    {
        if (ExecuteSyncCommand(command) is not { } refusal) return true;
        command.Dispose();
        EngineLog.Error($"[QVSyncManager] {refusal.code}: {refusal.message}");
        return false;
    }
}
