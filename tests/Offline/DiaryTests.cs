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

            SwitchOff(game);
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

            SweepOut(game);
            Assert.DoesNotContain("diary.txt", game.Words);
            VantorSdk.TrackEvent("tea", "cups,4");
            QVSaveLoad.SaveEssentials();
        }
        Assert.Empty(Directory.GetFileSystemEntries(_folder.Path));
    }

    /// <summary>Some systems delete nothing that another program has open. Nor is a folder deleted as a file is, so one stands in for it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ADiaryThatIsOpenElsewhereStopsNothing(bool isSweptOut)
    {
        string diary = _folder.File("diary.txt");
        using (var game = new OfflineGame(_folder.Path))
        {
            Directory.CreateDirectory(Path.Combine(diary, "open"));
            QVSaveLoad.SaveEssentials();
            if (isSweptOut) SweepOut(game);
            else SwitchOff(game);
            Assert.Equal(isSweptOut, game.Words.Contains("diary.txt"));
        }
        Assert.Equal(isSweptOut, Directory.GetFileSystemEntries(_folder.Path) is [var left] && left == diary);
        if (isSweptOut) return;

        Directory.Delete(diary, recursive: true);
        File.WriteAllText(diary, "tea: cups, 3");
        using (new OfflineGame(_folder.Path)) VantorSdk.TrackEvent("tea", "cups,4");
        Assert.False(File.Exists(diary));
    }

    [Fact]
    public void WhoeverCantBeForgottenHearsOfIt()
    {
        using var game = new OfflineGame(_folder.Path);
        Directory.CreateDirectory(_folder.File("orders.txt/open"));
        SweepOut(game, GDPRDialogController.DialogType.Error);
        Assert.Equal(1, game.TakeErrors());
    }

    static void SwitchOff(OfflineGame game)
    {
        DataPolicy.Open();
        game.Step();
        game.Tap("changeConsentStatusButton");
        game.Tap("consentChangeStatusButton");
        game.Tap("okButton");
        Assert.Equal(GDPRDialogController.DialogType.PrivacySettings, DataPolicy.Dialogs.CurrentDialogType);
    }

    static void SweepOut(OfflineGame game, GDPRDialogController.DialogType end = GDPRDialogController.DialogType.DeletedData)
    {
        DataPolicy.Open();
        game.Step();
        game.Tap("deleteMyDataButton");
        game.Tap("yesButton");
        game.Tap("yesButton");
        game.Step(600);
        Assert.Equal(end, DataPolicy.Dialogs.CurrentDialogType);
    }
}
