namespace Corvalis.Brambleton;

/// <remarks>What the publisher's document store tells. Every text that it sends begins with the name of what it is about, and a bar.</remarks>
public static partial class QVSaveLoad
{
    const float LongestAnswer = 10;

    static bool HasInit;

    /// <summary>Schedules that somebody waits for, in the order in which they were asked for.</summary>
    static OrderedDictionary<string, Action<bool, string>?> FirestoreConfigDataRequestingDic = [];

    static string curRequestingConfigName = "";
    static Routine? requestFirestoreConfigDataCor;

    /// <summary>Whether the store has been asked to let the player in, and hasn't answered yet.</summary>
    public static bool FirestoreSigning { get; set; }

    /// <summary>Whether the publisher's document store knows the player.</summary>
    public static bool FirestoreSigned { get; set; }

    /// <summary>From now on, whatever the store tells is heard.</summary>
    public static void InitFireStoreListener()
    {
        if (HasInit) return;
        HasInit = true;
        VantorSdkListener.OnFirestoreConnected += OnConnected;
        VantorSdkListener.OnFirestoreConnectError += static _ => Globals.FallBackToAnonymous(1);
        VantorSdkListener.OnFirestoreLinkError += static _ => Globals.FallBackToAnonymous(1);
        VantorSdkListener.OnFirestoreReadData += OnRead;
        VantorSdkListener.OnFirestoreReadFail += OnNotRead;
        VantorSdkListener.OnFirestoreSetSuccess += UploadFirestoreCloudDataCallBack;
        VantorSdkListener.OnFirestoreSnapshot += OnLaterCopy;
    }

    /// <summary>Another account comes next. What is still on its way to this one, or from there, may not get into that.</summary>
    public static void LeaveStore()
    {
        FirestoreSigning = FirestoreSigned = s_isPutOff = s_isOutOfReach = false;
        s_touchSent = null;
        MoveKnownCopy(isLeaving: true);
        if (firestoreDataUploading) EndUpload(isWhole: false);
        if (firestoreGameDataRequesting) ClearFirestoreRequestedCloudData();
    }

    /// <summary>Asks for a schedule. There is one question at a time; the others wait, also for the player to be let in.</summary>
    /// <param name="docName">Empty to go on with what waits.</param>
    /// <param name="callBack">Gets whether it could be read, and its text after its name and a bar.</param>
    public static void RequestFirestoreConfigData(string docName, Action<bool, string>? callBack = null)
    {
        if (docName != "") FirestoreConfigDataRequestingDic.TryAdd(docName, callBack);
        if (curRequestingConfigName != "" || cloudDataWrittingToLocal || !FirestoreSigned || FirestoreConfigDataRequestingDic.Count == 0) return;
        curRequestingConfigName = FirestoreConfigDataRequestingDic.GetAt(0).Key;
        VantorSdk.ReadFirestore(FirestoreConfigCollectionKey, curRequestingConfigName);
        requestFirestoreConfigDataCor?.Stop();
        requestFirestoreConfigDataCor = DelayInvoke.DelayDo(static () => EndConfigRequest(false, ""), LongestAnswer, ignoreTimeScale: true);
    }

    static void OnConnected(string account)
    {
        if (account is "" or "{}") return;
        (FirestoreSigning, FirestoreSigned) = (false, true);
        Globals.StopSignInFirestoreTimeOutCor();
        RequestFirestoreConfigData("");
        switch (LocalDB.loginState)
        {
            case UserLoginState.Anonymous:
                Game.FacebookID = Game.GoogleID = "";
                LocalDB.UpdateFBID(null);
                LocalDB.UpdateGoogleID(null);
                LookAtCopies();
                LocalDB.CheckMoveFriends();
                break;
            case UserLoginState.FB when ReadFacebookId(account) is { } id:
                LocalDB.UpdateFBID(Game.FacebookID = id);
                LookAtCopies();
                break;
            case UserLoginState.Apple or UserLoginState.Google:
                LookAtCopies();
                break;
        }
        Feature.Tell(static it => it.OnSignedIn());
    }

    /// <summary>Nobody else writes to an account without a name. There, the description says enough, unless it is another town's.</summary>
    static void LookAtCopies()
    {
        MoveKnownCopy(isLeaving: false);
        LocalDB.UpdateFirebaseID(VantorSdk.GetFirebaseUserId());
        bool isOwn = LocalDB.loginState == UserLoginState.Anonymous && !Game.AreSavesDamaged;
        RequestFirestoreGameData(isOwn ? [PlayerMetaDataFileName] : GetAllSyncDataKeys(syncPlayerMetaData: true));
    }

    /// <returns>Null unless it is a whole profile of somebody.</returns>
    static string? ReadFacebookId(string account) =>
        QVJson.TryRead<Dictionary<string, object?>>(account) is { } profile && profile.ContainsKey("name") && profile.ContainsKey("picture")
        && $"{profile.GetValueOrDefault("id")}" is { Length: > 0 } id && id.All(char.IsAsciiDigit) ? id : null;

    static void OnRead(string answer)
    {
        if (answer.Split('|', 2) is not [{ Length: > 0 } name, var json]) return;
        if (name != FirestoreConfigCollectionKey) RequestFirestoreCloudDataCallBack(name, json);
        else if (json.StartsWith($"{curRequestingConfigName}|", StringComparison.Ordinal)) EndConfigRequest(true, json); // a late one is nobody's
    }

    static void OnNotRead(string answer)
    {
        if (answer.Split('|')[0] == FirestoreConfigCollectionKey) EndConfigRequest(false, "");
    }

    static void EndConfigRequest(bool isAnswered, string text)
    {
        requestFirestoreConfigDataCor?.Stop();
        if (FirestoreConfigDataRequestingDic.Remove(curRequestingConfigName, out var callBack)) Guard.Call(VantorSdkListener.Instance, _ => callBack?.Invoke(isAnswered, text));
        curRequestingConfigName = "";
        RequestFirestoreConfigData("");
    }
}
