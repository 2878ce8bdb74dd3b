/*
 * Signs in when the session or the downloaded data is lacking, and uploads the saves 3 seconds
 * after an arrival at home, once the program has run for over 30 seconds.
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
        if (!Game.InAHomeArea || Clock.Uptime <= SecondsOfStart) return;
        DelayInvoke.DelayDo(static () =>
        {
            if (Game.InAHomeArea) QVSaveLoad.UploadAll();
        }, SecondsUntilCopies);
    }
}
