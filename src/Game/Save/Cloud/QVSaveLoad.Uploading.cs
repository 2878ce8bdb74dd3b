namespace Corvalis.Brambleton;

/// <remarks>The copies on their way to the player's account. What the game knows of him goes last, when all the rest has arrived.</remarks>
public static partial class QVSaveLoad
{
    const float SecondsUntilUpload = .2f;

    static Action<bool>? UploadDataCallBack;
    static HashSet<string> UploadingCloudDataKey = [];
    static Routine? uploadDataToFirestoreCor;
    static Routine? s_journey;

    /// <summary>When the player had touched the game last as a copy set out, and as the latest did that has arrived. What he does meanwhile goes with the next one.</summary>
    static DateTime? s_touchOnItsWay, s_touchSent;

    public static bool firestoreDataUploading { get; private set; }

    /// <summary>Whether the player has touched nothing since the latest copy set out.</summary>
    static bool IsAllSent => s_touchSent is { } sent && sent == Absence.LatestTouch;

    /// <summary>Sends copies to the player's account. There is one such journey at a time; in a friend's camp there is none, and nobody hears of it.</summary>
    /// <param name="callBack">Gets whether all of them have arrived.</param>
    /// <param name="clearData">Whether a new copy begins: what is left of the one before is forgotten.</param>
    public static void UploadDataToFirestore(bool uploadWhenExitGame, IReadOnlyCollection<string> list, Action<bool>? callBack, bool clearData)
    {
        if (Game.GameState is GameStateID.InFriendCamp or GameStateID.LoadingFriendCamp) return;
        if (uploadWhenExitGame && firestoreDataUploading) EndUpload(isWhole: false); // what is on its way is older than what he leaves with
        if (firestoreDataUploading || cloudDataWrittingToLocal || !FirestoreSigned || list.Count == 0)
        {
            callBack?.Invoke(false);
            return;
        }
        (firestoreDataUploading, UploadDataCallBack) = (true, callBack);
        if (clearData)
        {
            UploadingCloudDataKey.Clear();
            s_touchOnItsWay = Absence.LatestTouch;
            VantorSdk.BeginFirestoreCopy();
        }
        UploadingCloudDataKey.UnionWith(list);
        s_journey = VantorSdkListener.Instance.StartRoutine(StartUploadDataToFirestore([.. list], isHurried: uploadWhenExitGame));
        uploadDataToFirestoreCor?.Stop();
        uploadDataToFirestoreCor = DelayInvoke.DelayDo(static () =>
        {
            s_isOutOfReach = true;
            EndUpload(false);
        }, LongestAnswer);
        if (LocalDB.loginState != UserLoginState.None && list.Count > 1) UICloudSaveTip.Show(uploadWhenExitGame);
    }

    /// <summary>All of it is read in this moment, so that the coins fit the board. It is packed beside the game, and sent one by one.</summary>
    /// <param name="isHurried">The player waits for it.</param>
    static IEnumerator<Wait?> StartUploadDataToFirestore(string[] names, bool isHurried)
    {
        var documents = CloudDocument.Collect(names);
        if (!isHurried) yield return Wait.Seconds(SecondsUntilUpload);
        if (documents.Result is not { } texts)
        {
            EndUpload(false); // what is there already is better than half a garden
            yield break;
        }
        foreach (var (name, json) in texts)
        {
            if (!firestoreDataUploading) yield break;
            VantorSdk.SetFirestore(name, json);
            if (!isHurried) yield return null;
        }
    }

    static void UploadFirestoreCloudDataCallBack(string name)
    {
        UploadingCloudDataKey.Remove(name);
        if (LocalDB.loginState == UserLoginState.None || UploadingCloudDataKey.Count > 0 || !firestoreDataUploading) return;
        if (name is PlayerMetaDataFileName or EventRankUserBaseDataFileName)
        {
            if (name == PlayerMetaDataFileName)
            {
                RememberSentCopy();
                UICloudSaveTip.UploadSuccess();
            }
            EndUpload(true);
            return;
        }
        var callBack = UploadDataCallBack;
        firestoreDataUploading = false;
        UploadDataToFirestore(uploadWhenExitGame: false, [PlayerMetaDataFileName], callBack, clearData: false);
    }

    static void EndUpload(bool isWhole)
    {
        s_journey?.Stop();
        uploadDataToFirestoreCor?.Stop();
        firestoreDataUploading = false;
        UploadingCloudDataKey.Clear();
        var callBack = UploadDataCallBack;
        UploadDataCallBack = null;
        callBack?.Invoke(isWhole);
    }
}
