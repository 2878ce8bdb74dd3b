namespace Corvalis.Brambleton;

/// <remarks>The player has said which garden goes on.</remarks>
public static partial class QVSaveLoad
{
    /// <summary>The island's craftsmen lie among the preferences, as a text.</summary>
    internal const string Craftsmen = "save_workers_key";

    /// <summary>The garden here goes on, and takes the place of the one in the account.</summary>
    public static void KeepLocalCopy()
    {
        ClearFirestoreRequestedCloudData();
        RequestFirestoreConfigData("");
        Game.OverWriteCloudSaveData = true;
        if (LocalDB.loginState != UserLoginState.None)
            UploadDataToFirestore(uploadWhenExitGame: false, GetAllSyncDataKeys(syncPlayerMetaData: false), EndKeeping, clearData: true);
        else EndKeeping(isWhole: false);
    }

    /// <summary>The garden of the account takes the place of the one here.</summary>
    public static void TakeOverCloudCopy()
    {
        bool isThere = FirestoreCloudData is { IsWhole: true, Meta: not null };
        if (TryTakeOverCloudCopy(FirestoreCloudData))
        {
            UILoadingLogin.EnterIfWaiting();
            return;
        }
        QVCloudSaveManager.Instance.Deactivate();
        if (!isThere) UIManager.ShowUIFloatingText(Terms.Find("UI/DataLoadingFailed"));
        else if (!Game.HasFailed) SaveKeeper.TellOfRoom(); // the one here couldn't be kept
    }

    /// <returns>Whether the game goes on with it.</returns>
    internal static bool TryTakeOverCloudCopy(CloudCopy? copy)
    {
        bool isTaken = copy is { IsWhole: true, Meta: { } there } && TakeOver(FilesOf(copy), () => TakeOverPreferences(copy, there));
        if (isTaken) Turns.Ask(new(Moment.Free, static () => VantorSdkListener.Instance.StartRoutine(Welcome())) { IsForHome = true });
        ClearFirestoreRequestedCloudData();
        RequestFirestoreConfigData("");
        return isTaken;
    }

    /// <summary>Puts files from elsewhere in the place of those here, which are kept beside them. Either all of it happens, or nothing.</summary>
    /// <param name="files">They make sense, as far as anybody can say. An empty one goes; what isn't named stays.</param>
    /// <param name="changePreferences">They reach the disk together with the files.</param>
    /// <returns>Whether the game goes on with them.</returns>
    public static bool TakeOver(IReadOnlyDictionary<string, QVSyncObject> files, Action? changePreferences = null)
    {
        if (QVSyncManager.Instance is not { } saves || !saves.KeepBeside())
        {
            EngineLog.Error("Save All Firestore Cloud Data Error.");
            return false;
        }
        cloudDataWrittingToLocal = true; // what the game knows just now is out of date
        try
        {
            UI_TutorManager.StopCurrentTutor();
            changePreferences?.Invoke();
            if (!saves.Replace(files)) saves.ThrowInternalError("INVALID_SNAPSHOT", "Failed to save server data to local.");
            Game.ReloadFromSave();
        }
        catch (Exception mistake)
        {
            EngineLog.Error($"Save All Firestore Cloud Data Error. {mistake}");
            Game.ShowFatalFailurePopup();
        }
        if (Game.HasFailed) saves.BringBack();
        cloudDataWrittingToLocal = false;
        return !Game.HasFailed;
    }

    /// <summary>He may still be logging in, and nobody reads below the mask.</summary>
    static IEnumerator<Wait?> Welcome()
    {
        yield return Wait.Until(static () => !UIMostTopInteractiveMask.Instance.IsShowing);
        UIManager.ShowUIFloatingText(Terms.Find("UI/SaveData/Home"), picture: "1f989");
    }

    static void EndKeeping(bool isWhole)
    {
        Game.OverWriteCloudSaveData = false;
        if (isWhole) LocalDB.UpdateCloudDataDownloaded(true);
        else LookLater();
    }

    /// <summary>What becomes of which file; an empty tree if it goes. What wasn't sent stays, and so do running events: they belong to no garden.</summary>
    static Dictionary<string, QVSyncObject> FilesOf(CloudCopy copy)
    {
        string[] elsewhere = [PlayerPrefsFileName, DemonIslandWorkerFileName, TownMemory.Name, EventRankUserBaseDataFileName];
        var files = copy.Files.Where(it => !elsewhere.Contains(it.Key)).ToDictionary();
        if (copy.Levels is not { } levels) return files;
        foreach (var level in LevelDataManager.LevelData.Values.Where(static it => !it.IsAHomeArea && it.LevelID != Consts.LEVEL_ISLAND && it.EventType == EventTypeID.NONE))
            files[GetLevelFileName(level.LevelID)] = files[GetLevelStatsFileName(level.LevelID)] = new();
        foreach (var (file, statistics) in levels) files[file] = statistics;
        return files;
    }

    /// <summary>They reach the disk together with the files.</summary>
    static void TakeOverPreferences(CloudCopy copy, SaveData_PlayerMetaData there)
    {
        if (copy.Files.TryGetValue(PlayerPrefsFileName, out var preferences))
        {
            preferences = preferences.DeepCopy();
            Feature.Tell(it => it.OnTakingOver(preferences));
            SaveData_PlayerPrefs.Import(preferences);
        }
        if (copy.Levels is not null) BringHomeOffer.Forget(); // a level that was won here and not left goes, too
        TimeInTown.Forget();
        if (copy.Files.TryGetValue(TownMemory.Name, out var memory)) TownMemory.TakeOver(memory); // older games have sent none
        if (copy.Files.TryGetValue(DemonIslandWorkerFileName, out var craftsmen)) Prefs.SetString(Craftsmen, $"{craftsmen}");
        LocalDB.TakeOver(there);
        UI_TutorManager.SpareVeteran();
        Feature.Tell(static it => it.OnVeteran());
        ForgetLeftCopies();
        SetKnownCopy(NameOf(there));
        LocalDB.UpdateCloudDataDownloaded(true);
    }
}
