/*
 * Uploads the player's save a few seconds after he arrives at home, once the program has run for
 * over thirty seconds.
 */
namespace Corvalis.Brambleton;

/// <remarks>The copies in the player's account follow him home.</remarks>
public sealed partial class CommonUISystem
{
    const double SecondsOfStart = 30;
    const float SecondsUntilCopies = 3;

    static void SendCopies()
    {
        if (!QVSaveLoad.FirestoreSigned || !LocalDB.CloudDataDownloaded) Globals.SignInFirestore();
        // An anonymous player qualifies at once, any other only after his cloud data has come
        // down.
        bool hasAccount = LocalDB.loginState == UserLoginState.Anonymous || (LocalDB.loginState != UserLoginState.None && LocalDB.CloudDataDownloaded);
        if (!Game.InAHomeArea || !hasAccount || Clock.Uptime <= SecondsOfStart) return;
        DelayInvoke.DelayDo(static () =>
        {
            // He may have left home during the delay.
            if (Game.InAHomeArea) QVSaveLoad.UploadDataToFirestore(
                uploadWhenExitGame: false, QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: false), callBack: null, clearData: true);
        }, SecondsUntilCopies);
    }
}
