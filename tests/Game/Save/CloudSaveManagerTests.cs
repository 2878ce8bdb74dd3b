/*
 * Checks the cloud copy of a garden: sending it, fetching it back when both sides differ, taking
 * over older records and judging an error from the server. The round trip uses a mock back end
 * that answers at once, so callbacks have run by the time the next line reads their results.
 * QVCloudSaveManager keeps what is pending and how the last sync ended, and the tests read its
 * state after each step.
 */
using Corvalis.Module.Core;

namespace Corvalis.Brambleton.Tests;

public class CloudSaveManagerTests
{
    /// <summary>With a back end that answers, a garden that was sent there can be played on.</summary>
    [Fact]
    public void AGardenGoesThereAndBack()
    {
        using var game = new GameRun();
        game.Enter();
        // The adapter has to be named before OnAwake, which sets the module up with it.
        ContextBuilder.Create().BeginContext("ctx/gamebackend").PutData("gameBackendAdapter", "Mock", updateIfExists: true);
        GameBackend.PersistencyModule!.OnAwake();
        LocalDB.UpdateLoginState(UserLoginState.Google);
        LocalDB.UpdateGoogleID("ada");
        var copies = QVCloudSaveManager.Instance;
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, 77, allowOverflowOfCap: true);

        // Stays null if no answer comes, which the comparison below tells from a failed save.
        bool? isSaved = null;
        QVSaveLoad.CloudSaveToOrrinServer(QVSaveLoad.GetGoogleSaveJsonData().Keys, it => isSaved = it);
        Assert.Equal((true, false, false), (isSaved, copies.HasPending, copies.didLastSyncFail));

        Currencies.SetCurrencyAmount(CurrencyID.Emblems, 5, allowOverflowOfCap: true);
        // Makes the remote record differ from the local one, so that Activate finds a mismatch to
        // report.
        GameBackend.PersistencyModule.SetData(QVCloudHandler.SAVE_METADATA_KEY, """{"stars":3}""", static () => { }, static _ => { });
        QVCloudSaveMismatch? mismatch = null;
        copies.Activate("token", (_, found) => mismatch = found);
        Assert.Equal(3, mismatch?.remoteMetadata.stars);
        Assert.True(copies.ResolveMismatch(mismatch!, QVCloudSaveMismatch.Action.LoadFromRemote));
        game.Until(static () => Game.IsPlayable);
        Assert.Equal(77, Currencies.Emblems);
    }

    /// <summary>What an older version has left to send is sent once.</summary>
    [Fact]
    public void OldFiguresAreTakenOverOnce()
    {
        FreshStatics.Restore();
        QVServices.Init();
        Prefs.SetString("pending_data", """["_playerData"]""");
        // The time is stored as a file time, and reading has to undo just that to give the same
        // date.
        QVServices.GetDB().SetLong("last_sync_time", new DateTime(2020, 5, 6, 7, 8, 9).ToFileTime());
        var copies = QVCloudSaveManager.Instance;
        copies.Initialize();
        // Something was still waiting to be sent, so the last sync counts as failed.
        Assert.Equal((new DateTime(2020, 5, 6, 7, 8, 9), true), (copies.lastSuccessfullSync?.time, copies.didLastSyncFail));
        copies.ClearPending(["_playerData"]);
        // A second start must not bring the sent entry back from the old records, and the old time
        // is deleted after it was taken over.
        copies.Initialize();
        Assert.False(copies.HasPending || QVServices.GetDB().HasKey("last_sync_time"));
    }

    /// <summary>
    /// Only the error type inside the result decides. Another type, a page that is no JSON or no
    /// body at all leaves the player active and doesn't throw.
    /// </summary>
    [Theory]
    [InlineData("""{"result":{"status":"error","type":"ERROR_PLAYER_NOT_FOUND"}}""", true)]
    [InlineData("""{"result":{"type":"ERROR_BUSY"}}""", false)]
    [InlineData("<html>", false)]
    [InlineData(null, false)]
    public void OnlyAForgottenPlayerIsLeftAlone(string? body, bool isForgotten) => Assert.Equal(isForgotten, QVCloudHandler.ShouldDeactivatePlayer(new("No.", body)));
}
