namespace Corvalis.Brambleton;

/// <remarks>The saved games are damaged, but there may be a copy of them in the player's account. The game begins without any, and goes on with that one.</remarks>
public sealed partial class Game
{
    static Routine? _search;
    static bool _bringsCopy;

    /// <summary>Whoever has no name has a copy, too: on this machine.</summary>
    static void LookForCopy() => _search ??= Instance.StartRoutine(Search());

    static IEnumerator<Wait?> Search()
    {
        LocalDB.UpdateLoginState(VantorSdk.IsGoogleLogin() ? UserLoginState.Google : VantorSdk.IsLogin() ? UserLoginState.FB : UserLoginState.Anonymous);
        Globals.SignInFirestore();
        yield return Wait.Until(static () => !QVSaveLoad.FirestoreSigning && !QVSaveLoad.firestoreGameDataRequesting);
        if (QVSaveLoad.FirestoreCloudData is { IsWhole: true, Meta: { } copy } && copy.versionCode <= LocalDB.GetCurrentVersionCode()) Offer(copy.date);
        else ShowFatalFailurePopup();
    }

    static void Offer(DateTime date) => UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
        Terms.Find("Script/FatalFailure_Header"), Terms.Say("Script/FatalFailure_Copy", UIGlobal.TellMoment(date)),
        Terms.Find("UI/SaveData/Bring"), Terms.Find("Script/Button_Exit"), AcceptCopy, null, LeaveWithoutCopy, closeWithExternalTap: false, obscureScreen: true));

    /// <summary>Nothing is saved until all is loaded. If the game ends before, the damaged ones are still in their place.</summary>
    static void AcceptCopy()
    {
        QVSyncManager.Instance?.Dispose();
        (AreSavesDamaged, _bringsCopy) = (false, true);
    }

    static void LeaveWithoutCopy()
    {
        if (!_bringsCopy) FrameLoop.End();
    }

    static void BringCopy()
    {
        if (!_bringsCopy) return;
        _bringsCopy = false;
        try
        {
            QVSyncManagerSQLite.BeginAnew(QVFileHandler.PersistentPath);
            QVSaveLoad.TakeOverCloudCopy();
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"There is no place for the copy: {trouble.Message}");
            ShowFatalFailurePopup();
        }
    }
}
