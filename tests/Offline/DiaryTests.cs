namespace Corvalis.Brambleton.Tests;

/// <summary>What the player can find out about himself, stop and sweep out.</summary>
public sealed class DiaryTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void HeReadsWhatWouldHaveBeenToldAndSwitchesItOffForGood()
    {
        string diary = _folder.File("diary.txt");
        using (var game = new OfflineGame(_folder.Path))
        {
            QVAnalyticsHelper.TrackItems("gems_shop", "itemid", "Tulip, red", "gems", 1.5);
            Assert.DoesNotContain(OrrinCloud.GetUUid(), File.ReadAllText(diary));

            DataPolicy.Open();
            game.Step();
            game.Tap("showMyDataButton");
            Assert.Contains("2026-03-04 05:06 gems_shop: itemid, Tulip- red, gems, 1.5, isPay, 0", game.Words);
            Input.Strike(Key.Escape);
            game.Step();

            DataPolicy.Open();
            game.Step();
            game.Tap("changeConsentStatusButton");
            game.Tap("consentChangeStatusButton");
            game.Tap("okButton");
            Assert.Equal(GDPRDialogController.DialogType.PrivacySettings, DataPolicy.Dialogs.CurrentDialogType);
        }
        using (new OfflineGame(_folder.Path)) QVAnalyticsHelper.TrackItems("gems_shop", "itemid", "Tulip");
        Assert.False(File.Exists(diary));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverSweepsItAllOutLeavesNothingBehind(bool hasAccount)
    {
        using (var game = new OfflineGame(_folder.Path))
        {
            if (hasAccount) VantorSdk.LoginGoogle();
            game.Step(1200);
            LocalDB.UpdateLoginState(hasAccount ? UserLoginState.Google : UserLoginState.Anonymous);
            VantorSdk.InitFirestoreAfterSignIn(hasAccount ? "play" : "anonymously");
            VantorSdk.SetFirestore(QVSaveLoad.PLAYER, "{}");
            VantorSdk.TrackEvent("tea", "cups,3");
            OrrinCloud.Instance.DeleteCDKey(OrrinCloud.GetUUid(), "GOODMORNING", _ => { });
            QVSaveLoad.SaveEssentials();
            game.Step();
            File.WriteAllText(_folder.File("events.log"), "tea: cups, 2");
            Assert.True(Directory.GetFileSystemEntries(_folder.Path).Length > 4);

            DataPolicy.Open();
            game.Step();
            game.Tap("deleteMyDataButton");
            game.Tap("yesButton");
            game.Tap("yesButton");
            game.Step(600);
            Assert.Equal(GDPRDialogController.DialogType.DeletedData, DataPolicy.Dialogs.CurrentDialogType);
            VantorSdk.TrackEvent("tea", "cups,4");
            QVSaveLoad.SaveEssentials();
        }
        Assert.Empty(Directory.GetFileSystemEntries(_folder.Path));
    }
}
