using Corvalis.Module.Services.AssetBundles;

namespace Corvalis.Brambleton;

/// <summary>Takes back all that the game knows of the player: first the copies in his account, then what lies on this device.</summary>
public static class AccountDeletion
{
    const int MostTries = 3;
    const float Patience = 10;

    static IReadOnlyList<string> allSyncDataKeys = [];

    /// <summary>The copy whose turn it is.</summary>
    static int deleteSuccessCount;

    static int s_tries;
    static Action? s_done, s_failed;
    static Routine? s_waiting;

    /// <summary>All else is gone, but another program has the diary open.</summary>
    public static bool IsDiaryLeft { get; private set; }

    /// <summary>One copy after the other. Nothing on this device is touched before the last of them is gone.</summary>
    public static void Begin(Action done, Action failed)
    {
        if (allSyncDataKeys.Count > 0) return;
        if (LocalDB.loginState == UserLoginState.Anonymous)
        {
            ClearLocalData(done, failed);
            return;
        }
        if (!CanClear)
        {
            failed(); // none of his copies is gone yet, so none is sent
            return;
        }
        (s_done, s_failed) = (done, failed);
        allSyncDataKeys = QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: true);
        VantorSdkListener.OnFirestoreDeleteSuccess += OnFirestoreDeleteSuccess;
        VantorSdkListener.OnFirestoreDeleteFail += OnFirestoreDeleteFail;
        DeleteNextCopy();
    }

    /// <summary>What he reads before he agrees.</summary>
    /// <param name="term">Promises that no copy stays.</param>
    public static string Warn(string term) => VantorSdk.LeavesCopy() ? "UI/DeleteAccount/CopyStays" : term;

    /// <summary>He may know what is in the way, or that a drawer is gone for good.</summary>
    public static void TellOfFailure() => UIManager.Instance.OpenUIPanel(
        ModalGeneric1ButtonDefinition.Presets.Message("UI/DeleteAccount/Failed_Title", "UI/DeleteAccount/Failed_Body"), UILayer.MostTop, hideOpenUI: false);

    static void DeleteNextCopy()
    {
        UIMostTopInteractiveMask.Instance.Open();
        s_waiting?.Stop();
        s_waiting = DelayInvoke.DelayDo(static () => OnFirestoreDeleteFail(""), Patience, ignoreTimeScale: true);
        VantorSdk.DeleteFirestore(allSyncDataKeys[deleteSuccessCount]);
    }

    static void OnFirestoreDeleteSuccess(string name)
    {
        if (name != allSyncDataKeys[deleteSuccessCount]) return; // it was asked for twice
        (deleteSuccessCount, s_tries) = (deleteSuccessCount + 1, 0);
        if (deleteSuccessCount < allSyncDataKeys.Count)
        {
            DeleteNextCopy();
            return;
        }
        Stop();
        ClearLocalData(s_done!, s_failed!);
    }

    static void OnFirestoreDeleteFail(string error)
    {
        if (++s_tries < MostTries)
        {
            DeleteNextCopy();
            return;
        }
        Stop();
        Fail(s_failed!);
    }

    /// <summary>His town stays, so those of its copies that are gone already are sent again.</summary>
    static void Fail(Action failed)
    {
        QVSaveLoad.UploadAll();
        failed();
    }

    /// <summary>The next try begins with the first copy again.</summary>
    static void Stop()
    {
        s_waiting?.Stop();
        (allSyncDataKeys, deleteSuccessCount, s_tries) = ([], 0, 0);
        VantorSdkListener.OnFirestoreDeleteSuccess -= OnFirestoreDeleteSuccess;
        VantorSdkListener.OnFirestoreDeleteFail -= OnFirestoreDeleteFail;
        UIMostTopInteractiveMask.Instance.Close();
    }

    static bool CanClear => QVSyncManager.Instance is not { IsFree: false } && VantorSdk.CanForgetPlayer();

    static void ClearLocalData(Action done, Action failed)
    {
        if (!CanClear)
        {
            Fail(failed);
            return;
        }
        if (QVSyncManager.Instance is { } saves) saves.ForgetEverything(ForgetRest);
        else ForgetRest();
        done();
    }

    static void ForgetRest()
    {
        VantorSdk.ForgetPlayer();
        IsDiaryLeft = !VantorSdk.BurnDiary();
        ForgetDownloads();
    }

    /// <summary>The run in which he wanted that has ended too early. The next player is somebody new.</summary>
    internal static void ForgetFormerPlayer()
    {
        VantorSdk.ForgetFormerPlayer();
        ForgetDownloads();
    }

    /// <summary>The player may have named a folder of his own, with downloads of his own in it.</summary>
    static void ForgetDownloads()
    {
        if (QVFileHandler.PersistentPath != "") QVFileHandler.Sweep([.. AssetBundleCache.Files, .. CRMImageDownloader.Files], QVFileHandler.PersistentPath);
    }
}
