namespace Corvalis.Brambleton;

/// <remarks>The saved games are damaged or gone, but there may be a copy of them in the player's account.</remarks>
public sealed partial class Game
{
    /// <summary>Whether the start waits for what the player says.</summary>
    static bool _isAsking;

    /// <summary>Ends with his town, with a new one if he wants that, or with a word about what is wrong. If the game ends before, the next start asks again.</summary>
    static IEnumerator<Wait?> Rescue()
    {
        (AreSavesDamaged, _isAsking) = (true, true);
        LocalDB.UpdateLoginState(VantorSdk.IsGoogleLogin() ? UserLoginState.Google : VantorSdk.IsLogin() ? UserLoginState.FB : UserLoginState.Anonymous);
        Globals.SignInFirestore(); // whoever has no name has a copy, too: on this machine
        yield return Wait.Until(static () => !QVSaveLoad.FirestoreSigning && !QVSaveLoad.firestoreGameDataRequesting);

        bool? bringsCopy = null;
        var question = Ask(answer => bringsCopy = answer);
        if (question == null)
        {
            ShowFatalFailurePopup();
            yield break;
        }
        yield return Wait.Until(() => !UIManager.GetAllShowingUI().Contains(question));
        if (bringsCopy is not { } brings)
        {
            FrameLoop.End();
            yield break;
        }

        // The question may have stood there for an hour, while he has played in another window, or on another machine.
        QVSyncManager.Instance?.Dispose();
        if (!QVSyncManagerSQLite.AreDamaged(QVFileHandler.PersistentPath))
        {
            QVSaveLoad.LeaveStore(); // they know who he is, so he comes in as always
            if (!TryChangeSaves(static folder => QVSyncManagerSQLite.Open(folder))) yield break;
        }
        else
        {
            var copy = Copy;
            if (brings)
            {
                QVSaveLoad.RequestFirestoreGameData(QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: true));
                yield return Wait.Until(static () => !QVSaveLoad.firestoreGameDataRequesting);
                copy = Copy ?? copy; // his folder may be gone by now
                _isAsking = false;
                yield return Wait.Until(static () => IsLoaded); // it is taken over by a game that has read all else
                QVSaveLoad.LeaveStore(); // the folder may come back with a later one: that is looked at before anything is sent there
            }
            if (!TryChangeSaves(folder => QVSyncManagerSQLite.Replace(folder, brings ? () => QVSaveLoad.TryTakeOverCloudCopy(copy) : static () => true))) yield break;
        }
        (AreSavesDamaged, _isAsking) = (false, false);
        if (IsLoaded) UILoadingLogin.EnterIfWaiting();
        else LoadGameState();
    }

    /// <summary>What the player's account has of his town; null if that can't be used here.</summary>
    static CloudCopy? Copy => QVSaveLoad.FirestoreCloudData is { IsWhole: true, Meta: { } it } copy && it.versionCode <= LocalDB.GetCurrentVersionCode() ? copy : null;

    /// <summary>A new town is offered only where the old one is gone, or can't be opened at all.</summary>
    /// <param name="answer">Gets whether the copy is to come. Whoever only closes the question leaves.</param>
    /// <returns>Null if there is nothing to choose.</returns>
    static PopupUIBase? Ask(Action<bool> answer)
    {
        var copy = Copy?.Meta;
        if (copy is null && QVSyncManager.Instance is not null) return null;
        bool isGone = !File.Exists(SqliteUtilities.GetPathToDatabaseFile(QVFileHandler.PersistentPath, QVSyncManagerSQLite.DB_NAME));
        (string Term, Action Do) bring = ("UI/SaveData/Bring", () => answer(true)), anew = ("Script/Button_BeginAnew", () => answer(false)), leave = ("Script/Button_Exit", FrameLoop.End);
        var (words, green, red) = (copy, isGone) switch
        {
            (null, false) => ("Script/FatalFailure_Damaged", leave, anew),
            (null, true) => ("Script/FatalFailure_Gone", leave, anew),
            (_, false) => ("Script/FatalFailure_Copy", bring, leave),
            (_, true) => ("Script/FatalFailure_GoneCopy", bring, anew),
        };
        return UIManager.ShowNewUI(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Terms.Find("Script/FatalFailure_Header"), copy is null ? Terms.Find(words) : Terms.Say(words, UIGlobal.TellMoment(copy.date)),
            Terms.Find(green.Term), Terms.Find(red.Term), green.Do, red.Do, null, closeWithExternalTap: false, obscureScreen: true));
    }

    /// <returns>False if there is no room, the copy makes no sense, or another game has them. Then the player knows, and all is as it was.</returns>
    static bool TryChangeSaves(Action<string> change)
    {
        try
        {
            change(QVFileHandler.PersistentPath);
            return true;
        }
        catch (SaveStoreException trouble)
        {
            EngineLog.Error(trouble.Message);
            Refuse(trouble);
            ShowFatalFailurePopup();
            return false;
        }
    }
}
