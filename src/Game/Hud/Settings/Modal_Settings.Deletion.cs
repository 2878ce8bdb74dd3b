namespace Corvalis.Brambleton;

/// <remarks>Lets the player take back all that the game knows of him: first the copies in his account, then what lies on this device.</remarks>
public sealed partial class Modal_Settings
{
    const int MostTries = 3;

    IReadOnlyList<string> allSyncDataKeys = [];

    /// <summary>The copy whose turn it is.</summary>
    int deleteSuccessCount;

    int _tries;

    bool IsDeletingCopies => allSyncDataKeys.Count > 0;

    public void ClickCallBack_DeleteAccountClicked() => UIManager.Instance.OpenUIPanel(
        new UIPanelData_DeleteAccount_SecondConfirm(DeleteAccount), UILayer.MostTop, hideOpenUI: false);

    void Event_DeleteAccountClicked() => UIManager.Instance.OpenUIPanel(
        new UIPanelData_CommonPopupSmall(
            Terms.Find("UI/SecondConfirm/DeleteAccount/Title"), Terms.Find("UI/SecondConfirm/DeleteAccount/Tips1"),
            UIBtnType.Red, Terms.Find("ScreenUI/Setting/DeleteAccount"), ClickCallBack_DeleteAccountClicked),
        UILayer.MostTop, hideOpenUI: false);

    /// <summary>One copy after the other. Nothing on this device is touched before the last of them is gone.</summary>
    void DeleteAccount()
    {
        if (LocalDB.loginState == UserLoginState.Anonymous)
        {
            DoDeleteAccount();
            return;
        }
        if (IsDeletingCopies) return;
        allSyncDataKeys = QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: true);
        VantorSdkListener.OnFirestoreDeleteSuccess += OnFirestoreDeleteSuccess;
        VantorSdkListener.OnFirestoreDeleteFail += OnFirestoreDeleteFail;
        UIMostTopInteractiveMask.Instance.Open();
        DeleteNextCopy();
    }

    void DeleteNextCopy() => VantorSdk.DeleteFirestore(allSyncDataKeys[deleteSuccessCount]);

    void OnFirestoreDeleteSuccess(string name)
    {
        (deleteSuccessCount, _tries) = (deleteSuccessCount + 1, 0);
        if (deleteSuccessCount < allSyncDataKeys.Count)
        {
            DeleteNextCopy();
            return;
        }
        StopDeletingCopies();
        DoDeleteAccount();
    }

    void OnFirestoreDeleteFail(string error)
    {
        if (++_tries < MostTries)
        {
            DeleteNextCopy();
            return;
        }
        StopDeletingCopies();
        UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Message("UI/DeleteAccount/Failed_Title", "UI/DeleteAccount/Failed_Body"), UILayer.MostTop, hideOpenUI: false);
    }

    /// <summary>The next try begins with the first copy again.</summary>
    void StopDeletingCopies()
    {
        (allSyncDataKeys, deleteSuccessCount, _tries) = ([], 0, 0);
        VantorSdkListener.OnFirestoreDeleteSuccess -= OnFirestoreDeleteSuccess;
        VantorSdkListener.OnFirestoreDeleteFail -= OnFirestoreDeleteFail;
        UIMostTopInteractiveMask.Instance.Close();
    }

    static void DoDeleteAccount()
    {
        ClearLocalData();
        UIManager.Instance.OpenUIPanel(new UIPanelData_DeleteAccount_Notification(VantorSdk.ForceQuit), UILayer.MostTop, hideOpenUI: false);
    }

    static void ClearLocalData()
    {
        VantorSdk.ForgetPlayer();
        QVSyncManager.Instance?.ForgetEverything();
    }

    protected override void OnDestroyed()
    {
        if (IsDeletingCopies) StopDeletingCopies();
    }
}
