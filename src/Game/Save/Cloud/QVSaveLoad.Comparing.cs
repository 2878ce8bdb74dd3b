namespace Corvalis.Brambleton;

/// <remarks>Two gardens of the same player: if both have something to lose, he says which one goes on.</remarks>
public static partial class QVSaveLoad
{
    /// <summary>The copy that this machine has sent or taken over last, and one that may still be on its way.
    /// Whoever finds another one there has played somewhere else meanwhile.</summary>
    const string KnownCopy = "CloudCopy", SentCopy = "CloudCopySent";

    /// <summary>How the names begin under which both wait for the player while he uses another account.</summary>
    const string LeftCopies = "CloudCopyLeft";

    /// <summary>How the names begin under which the accounts stand that have had a copy from here.</summary>
    const string UsedAccounts = "CloudCopyIn";

    const string EventResetTag = "ResetEventSaveKey";

    /// <summary>The account's documents know by then what is only late, and what is lost.</summary>
    const float SecondsUntilNextLook = 320;

    static Routine? s_nextLook;
    static Routine? s_firstCopy;

    /// <summary>Whether he knows what keeps him from his other town. In this run he isn't asked again, unless he wants to be.</summary>
    static bool s_isPutOff;

    /// <summary>Whether nobody has answered when it was tried last, or there was nothing.</summary>
    static bool s_isOutOfReach;

    /// <summary>Of when the copy is that this machine has sent or taken over last, by the player's clock; null if there is none in his account.</summary>
    public static DateTime? LatestCopy => DateForm.Second.Read(Prefs.GetString(KnownCopy).Split(' ')[^1]) is { } date ? date + (Clock.LocalDate - Clock.UtcDate) : null;

    /// <summary>Whether a copy was ever sent there from here, or taken over. Another one may lie there by now, and its drive may be away.</summary>
    public static bool HasUsed(UserLoginState account) => Prefs.HasKey($"{UsedAccounts}.{account}");

    /// <summary>Whether that copy can't be reached now, nor a later one sent.</summary>
    public static bool IsCopyOutOfReach => s_isOutOfReach || HasInit && !FirestoreSigned && !FirestoreSigning;

    /// <summary>He wants to know how his copies are doing.</summary>
    public static void SignInAnew()
    {
        s_isPutOff = false;
        Globals.SignInFirestore();
    }

    internal static void PutOff() => s_isPutOff = true;

    /// <summary>How far this garden is, for the account. It goes last, so it closes what was sent before.</summary>
    internal static string DescribeCopies()
    {
        var here = SaveData_PlayerMetaData.GetSaveDataObject();
        here.overWriteSave = Game.OverWriteCloudSaveData;
        here.gardenElves = LocalDB.UpdateGardenElvesViaPower(Game.InAHomeArea);
        Prefs.SetString(SentCopy, NameOf(here));
        Prefs.Save(); // if the game ends now, it still knows its own copy
        return $"{QVSyncObject.Of(here)}";
    }

    static void ForgetKnownCopy()
    {
        Prefs.DeleteKey(KnownCopy);
        Prefs.DeleteKey(SentCopy);
    }

    /// <summary>The player closes a drawer, or opens it. What this machine has sent there last time is still its own.</summary>
    static void MoveKnownCopy(bool isLeaving)
    {
        foreach (string copy in (string[])[KnownCopy, SentCopy])
        {
            string left = $"{LeftCopies}.{LocalDB.loginState}.{copy}";
            var (from, to) = isLeaving ? (copy, left) : (left, copy);
            if (!Prefs.HasKey(from)) continue;
            Prefs.SetString(to, Prefs.GetString(from));
            Prefs.DeleteKey(from);
        }
    }

    /// <summary>Another town is here now. It doesn't go on from what lies in other drawers.</summary>
    static void ForgetLeftCopies()
    {
        foreach (string name in Prefs.Names.Where(static name => name.StartsWith(LeftCopies, StringComparison.Ordinal)).ToArray()) Prefs.DeleteKey(name);
    }

    /// <summary>Whoever has just opened a drawer hears that his town is in it, too.</summary>
    static void RememberSentCopy()
    {
        (s_isOutOfReach, s_touchSent) = (false, s_touchOnItsWay);
        if (LatestCopy is null && !UIPanelAndroidLogin.HasNoName) UIManager.ShowUIFloatingText(Terms.Find("UI/SaveData/Copied"), UILayer.MostTop, "1f989");
        SetKnownCopy(Prefs.GetString(SentCopy));
    }

    static void SetKnownCopy(string name)
    {
        Prefs.SetString(KnownCopy, name);
        Prefs.SetInt($"{UsedAccounts}.{LocalDB.loginState}", 1);
    }

    /// <summary>If the latest is lost, an earlier one from the same machine counts again.</summary>
    static bool IsKnown(SaveData_PlayerMetaData copy) => Array.Exists([Prefs.GetString(KnownCopy), Prefs.GetString(SentCopy)],
        latest => latest.StartsWith($"{copy.uuid} ", StringComparison.Ordinal) && string.CompareOrdinal(NameOf(copy), latest) <= 0);

    static string NameOf(SaveData_PlayerMetaData copy) => $"{copy.uuid} {DateForm.Second.Write(copy.utcDate)}";

    /// <summary>Whether it is a copy of this town, from whichever machine. Another one's stays until the player has chosen between the two.</summary>
    static bool IsOfThisTown(SaveData_PlayerMetaData copy) => (copy.town ?? "") == LocalDB.Town;

    /// <param name="copy">Null if it couldn't be fetched. Then nothing is sent, either: it would be written over.</param>
    static void Compare(CloudCopy? copy)
    {
        if (Game.AreSavesDamaged) return; // there is nothing here to compare it with
        if (LocalDB.loginState == UserLoginState.Anonymous)
        {
            CompareTowns(copy);
            return;
        }
        s_isOutOfReach = copy?.Meta is null;
        if (copy?.Meta is not { } there)
        {
            LocalDB.UpdateCloudDataDownloaded(copy is { IsUnfinished: true });
            if (copy is null) LookLater();
            else if (!copy.IsUnfinished) TellDamage();
            else SendSoon(); // somebody has emptied the folder, or its drive isn't there and may come back
            return;
        }
        if (!IsOfThisTown(there)) ForgetKnownCopy(); // it isn't there any more
        FollowEventReset(there.resetEventTag);
        LocalDB.IsCheat = there.isCheat;
        var here = SaveData_PlayerMetaData.GetSaveDataObject();
        bool isSettled = IsOfThisTown(there) && (Game.MapDiffFromSave || IdOf(there) == "" || IsOlder(there, here));
        LocalDB.UpdateCloudDataDownloaded(isSettled); // until he has chosen, nothing is sent: it would take the other garden's place
        if (isSettled)
        {
            bool isWaitedFor = UICloudSaveTip.TipState != UICloudSaveTip.UplaodTipState.None;
            if (isWaitedFor || !copy.IsWhole || !IsKnown(there)) SendSoon();
        }
        else if (!copy.IsWhole) TellDamage();
        else if (!s_isPutOff) AskFirst(Ask);
    }

    /// <summary>Without a name, only somebody who has begun anew on this machine finds another town.</summary>
    static void CompareTowns(CloudCopy? copy)
    {
        if (copy?.Meta is not { } there || IsOfThisTown(there)) ClearFirestoreRequestedCloudData();
        else if (copy.Files.Count == 0) RequestFirestoreGameData(GetAllSyncDataKeys(syncPlayerMetaData: true));
        else if (!s_isPutOff) AskFirst(copy.IsWhole ? Ask : AskForNewCopy);
    }

    /// <summary>The first copy doesn't wait until something is saved.</summary>
    static void SendSoon()
    {
        s_firstCopy?.Stop();
        s_firstCopy = VantorSdkListener.Instance.StartRoutine(Send());

        static IEnumerator<Wait?> Send()
        {
            yield return Wait.Until(static () => Game.IsPlayable);
            AutoSaveLevel();
        }
    }

    /// <summary>Nobody can go on with that copy. But it may still be mended, or come from a newer game, so it stays until he has said otherwise.</summary>
    static void TellDamage()
    {
        LookLater();
        if (!s_isPutOff) AskFirst(AskForNewCopy);
    }

    /// <summary>The day may have begun while nobody was here. Its gift comes in the town that goes on.</summary>
    static void AskFirst(Action ask)
    {
        var greeting = UIManager.GetLastShowingUI();
        if (greeting && greeting!.OpensByItself && greeting.IsOfToday)
        {
            greeting.Close();
            CommonUISystem.Instance.GreetAnew();
        }
        Turns.Ask(new(Moment.Free, ask) { Rank = Turn.First, ComesAnywhere = true });
    }

    static void AskForNewCopy()
    {
        if (LocalDB.CloudDataDownloaded || firestoreGameDataRequesting || FirestoreCloudData is not { IsWhole: false } copy) return;
        PutOff();
        if (copy.Meta?.versionCode > LocalDB.GetCurrentVersionCode()) UIManager.Instance.OpenUIPanel(UIPanelHighCloudDataVersion.Path, UILayer.PopupFront, ShowUIType.RemoveAll);
        else UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Terms.Find("UI/SaveData/Title"), Terms.Find("UI/SaveData/Moths"), Terms.Find("UI/SaveData/Send"), Terms.Find("Script/Button_NoThanks"),
            () =>
            {
                if (IsLatest(copy)) UIPanelMismatchDataConfirm.Ask(isCloud: false, KeepLocalCopy);
                else SignInAnew();
            }, null, null, closeWithExternalTap: false, obscureScreen: true));
    }

    /// <summary>The HUD says so meanwhile.</summary>
    static void LookLater()
    {
        if (CommonUISystem.Exists) UICloudSaveTip.UploadFailed();
        AwaitNextLook();
    }

    /// <summary>Another machine has sent one that nobody here has seen, so this one's wasn't taken.</summary>
    static void OnLaterCopy(string _) => LookNow();

    /// <summary>He may have played somewhere else since the game has looked. Until that is known, nothing is sent.</summary>
    internal static void LookNow()
    {
        if (firestoreDataUploading) EndUpload(isWhole: false);
        if (!UIPanelAndroidLogin.HasNoName) RequestFirestoreGameData(GetAllSyncDataKeys(syncPlayerMetaData: true));
    }

    /// <summary>An answer is about the copy that he has seen, and another may have come since.</summary>
    internal static bool IsLatest(CloudCopy? copy) => (copy is null) == (FirestoreCloudData is null) && copy?.Meta?.utcDate == FirestoreCloudData?.Meta?.utcDate;

    static void AwaitNextLook()
    {
        s_nextLook?.Stop();
        s_nextLook = DelayInvoke.DelayDo(static () =>
        {
            if (!LocalDB.CloudDataDownloaded) Globals.SignInFirestore();
        }, SecondsUntilNextLook, ignoreTimeScale: true);
    }

    /// <summary>He may have been asked already while this waited.</summary>
    static void Ask()
    {
        if (FirestoreCloudData is { IsWhole: true, Meta: not null }) UIManager.Instance.OpenUIPanel(UIPanelCloudDataMismatch.Path, UILayer.PopupFront, ShowUIType.RemoveAll);
    }

    /// <summary>Whether this garden goes on from that copy, or there is nothing in it.</summary>
    static bool IsOlder(SaveData_PlayerMetaData there, SaveData_PlayerMetaData here)
    {
        bool isEmpty = there is { gemNum: < 1, coinNum: < 1, totalStar: < 1 }
            && there.homeDragonPower <= here.homeDragonPower && there.homeHealLand <= here.homeHealLand && there.homeScore <= here.homeScore;
        return !there.recoveryData && IdOf(there) == IdOf(here) && there.versionCode <= here.versionCode
            && (IsKnown(there) || LocalDB.CloudDataDownloaded && isEmpty);
    }

    /// <summary>Whose copy it is, by the account that the player uses.</summary>
    static string IdOf(SaveData_PlayerMetaData copy) => LocalDB.loginState switch
    {
        UserLoginState.FB => copy.fbId,
        UserLoginState.Apple => copy.appleId,
        UserLoginState.Google => copy.googleID,
        _ => "",
    } ?? "";

    /// <summary>The publisher can have an event begin anew.</summary>
    static void FollowEventReset(int tag)
    {
        if (tag == Prefs.GetInt(EventResetTag)) return;
        Prefs.SetInt(EventResetTag, tag);
        if (tag > 0) Feature.Tell(static it => it.OnEventReset());
    }
}
