namespace Corvalis.Brambleton;

/// <remarks>The copies of the saved games that lie in the player's account.</remarks>
public static partial class QVSaveLoad
{
    public const string PlayerMetaDataFileName = "PlayerMetaData";
    public const string PlayerPrefsFileName = "PlayerPrefsData";
    public const string EventRankUserBaseDataFileName = "RankUserBaseData";
    public const string DemonIslandWorkerFileName = "DemaonIslandWorker";

    /// <summary>Where the publisher keeps the schedules of events.</summary>
    public const string FirestoreConfigCollectionKey = "configs";

    /// <summary>What belongs to the player rather than to a place. Features name their files themselves.</summary>
    public static IReadOnlyList<string> coreFiles =>
    [
        MONSTERS, PLAYER, TUTORIAL, OBJECT_STATES, METRICS, SETTINGS, WORLD_MAP, HOME_STATS, ISLAND_STATS, BRING_HOME, HOME_REWARDS, PROFILE, .. Feature.AllFiles,
    ];

    /// <summary>The names of all copies, in the order in which they are sent.</summary>
    public static IReadOnlyList<string> GetAllSyncDataKeys(bool syncPlayerMetaData) =>
    [
        .. coreFiles,
        Consts.LEVEL_HOME, GetLevelStatsFileName(Consts.LEVEL_HOME), Consts.LEVEL_ISLAND, GetLevelStatsFileName(Consts.LEVEL_ISLAND),
        Level_StatsList.Name, PlayerPrefsFileName, DemonIslandWorkerFileName, TownMemory.Name,
        .. syncPlayerMetaData ? (string[])[PlayerMetaDataFileName] : [],
    ];

    /// <summary>Whether the player has an account for copies. What it held before has to be fetched first, in each run anew; without a name, only what another town has left there.</summary>
    public static bool HasAccount => LocalDB.loginState switch
    {
        UserLoginState.None => false,
        UserLoginState.Anonymous => FirestoreCloudData?.Meta is null,
        _ => LocalDB.CloudDataDownloaded && !firestoreGameDataRequesting,
    };

    /// <summary>Sends copies of all that is saved, if there is an account for them.</summary>
    public static void UploadAll()
    {
        if (HasAccount) UploadDataToFirestore(uploadWhenExitGame: false, GetAllSyncDataKeys(syncPlayerMetaData: false), callBack: null, clearData: true);
    }

    /// <summary>Saves what the player has done since the latest copy, and sends it from wherever he is. A drive that didn't answer last time is left to the next autosave: it may keep the game waiting.</summary>
    public static void UploadLatest()
    {
        if (IsAllSent || IsCopyOutOfReach || firestoreDataUploading) return;
        Game.SaveCurrentSceneAndPlayerData(isLeaving: false);
        UploadAll();
    }

    /// <summary>Puts whole files into the saved games, such as those of another device.</summary>
    /// <returns>Whether all of them are on the disk.</returns>
    public static bool SaveAllSyncObjects(IReadOnlyDictionary<string, QVSyncObject> files)
    {
        var action = new QVSyncAction(SyncType.Synchronous);
        foreach (var (file, tree) in files) action.Add(new SyncAction_ReplaceFile(file, tree));
        return QVSyncManager.Instance?.ApplyActionToGameState(action) ?? false;
    }

    /// <summary>Sends copies of what has just been saved, if the player wants there to be any. What the bramblings do while he is away needs none: it would lie in the way of what he does elsewhere.</summary>
    static void UploadAutoSave(Level level)
    {
        if (level.Data.Place.Lasts && !IsAllSent) UploadAll();
    }
}
