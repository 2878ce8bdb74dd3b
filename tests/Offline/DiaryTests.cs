/*
 * Plays through the privacy dialogs and the deletion of an account, then looks at the disk to see
 * what is left. SwitchOff and SweepOut tap through the dialogs of DataPolicy, while TryForget
 * calls AccountDeletion itself and returns its answer. Checks of a folder that follow a game's
 * using block also cover what the game writes while it closes, so they must stay outside. The
 * other checks need the game still running, to read its words or to see what would survive if it
 * were killed.
 */
using System.Text;

namespace Corvalis.Brambleton.Tests;

/// <summary>What the player can find out about himself, stop and sweep out.</summary>
public sealed class DiaryTests : IDisposable
{
    const string Secret = "honeycomb";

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
            // The comma inside the name comes out as a dash, because commas separate the fields,
            // and isPay, 0 is there although the call didn't pass it.
            Assert.Contains("2026-03-04 05:06 gems_shop: itemid, Tulip- red, gems, 1.5, isPay, 0", game.Words);
            Input.Strike(Key.Escape);
            game.Step();

            SwitchOff(game);
        }
        // A new game on the same folder shows that the choice was saved: tracking again must not
        // bring the diary back.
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
            Prefs.SetString("Secret", Secret);
            QVSaveLoad.SaveEssentials();
            game.Step();
            QVSyncManager.Instance!.Flush();
            // Flush has put the word into the database; without this check, its absence after the
            // sweep would prove nothing.
            Assert.Contains(Secret, Read("kh_db.db"));
            File.WriteAllText(_folder.File("events.log"), "trackEvent tea cups,2");
            Assert.True(Directory.GetFileSystemEntries(_folder.Path).Length > 4);

            SweepOut(game);
            Assert.DoesNotContain("diary.txt", game.Words);
            Assert.DoesNotContain(Secret, Read("kh_db.db")); // and the game may be killed now
            // Whatever is tracked or saved after the sweep must not create files again; the empty
            // folder below proves it.
            VantorSdk.TrackEvent("tea", "cups,4");
            QVSaveLoad.SaveEssentials();
        }
        Assert.Empty(Directory.GetFileSystemEntries(_folder.Path));
    }

    /// <summary>It takes no room to throw something away.</summary>
    [Fact]
    public void AFullDiskKeepsNobody()
    {
        using var disk = new SmallDisk();
        string folder = Directory.CreateDirectory(disk.File("town")).FullName;
        using (var game = new OfflineGame(folder))
        {
            Prefs.SetString("Secret", Secret);
            QVSaveLoad.SaveEssentials();
            game.Step();
            LocalDB.UpdateLoginState(UserLoginState.Anonymous);
            // Filled after the save, so that the deletion, and not the saving, is what meets the
            // full disk.
            disk.Fill(0);
            Assert.True(TryForget(game));
            Assert.DoesNotContain(Secret, Encoding.Latin1.GetString(OpenFile.Read(Path.Combine(folder, "kh_db.db"))));
            game.TakeErrors();
        }
        Assert.Empty(Directory.GetFileSystemEntries(folder));
    }

    /// <summary>Some systems delete nothing that another program has open.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ADiaryThatIsOpenElsewhereStopsNothing(bool isSweptOut)
    {
        string diary = _folder.File("diary.txt");
        using (var game = new OfflineGame(_folder.Path))
        {
            VantorSdk.TrackEvent("tea", "cups,3");
            QVSaveLoad.SaveEssentials();
            using var open = new FileInUse(diary);
            if (isSweptOut) SweepOut(game);
            else SwitchOff(game);
            Assert.Equal(isSweptOut, game.Words.Contains("diary.txt"));
        }
        // Swept out, the diary must be the one entry left. Switched off, the saved town is still
        // there, so the pattern must not match.
        Assert.Equal(isSweptOut, Directory.GetFileSystemEntries(_folder.Path) is [var left] && left == diary);
        if (isSweptOut) return;

        // Nobody holds the file now, so the next game has to remove it and write no new one.
        using (new OfflineGame(_folder.Path)) VantorSdk.TrackEvent("tea", "cups,4");
        Assert.False(File.Exists(diary));
    }

    /// <summary>Another program has one of his files open. Then all of them stay, and he may try again.</summary>
    [Theory]
    [InlineData("kh_db.db")]
    [InlineData("kh_db.db-journal")]
    [InlineData("kh_db.db.before")]
    [InlineData("orders.txt")]
    [InlineData("codes.txt")]
    [InlineData("cloud/account.txt")]
    [InlineData("migrated/_playerData.txt")]
    public void WhoeverCantBeForgottenHearsOfIt(string file)
    {
        using (var game = new OfflineGame(_folder.Path))
        {
            QVSaveLoad.SaveEssentials();
            QVSyncManager.Instance!.KeepBeside();
            Directory.CreateDirectory(_folder.File("migrated"));
            foreach (string old in (string[])["orders.txt", "migrated/_playerData.txt"]) File.WriteAllText(_folder.File(old), "");
            File.WriteAllText(_folder.File("codes.txt"), "SLEEPYHEAD");
            VantorSdk.SetFirestore(QVSaveLoad.PLAYER, "{}");
            game.Step();
            string[] before = Directory.GetFiles(_folder.Path, "*", SearchOption.AllDirectories);
            // The file is released at the end of this line, so the second try below meets no
            // obstacle.
            using (new FileInUse(_folder.File(file))) Assert.False(TryForget(game));
            Assert.All(before, static it => Assert.True(File.Exists(it), it));

            // A failed try must not leave the game half forgotten: the cloud still takes a
            // document, and the second try removes that too.
            VantorSdk.SetFirestore(Secret, "{}");
            Assert.Contains(Secret, string.Concat(Directory.GetFiles(_folder.File("cloud"), "documents.json", SearchOption.AllDirectories).Select(File.ReadAllText)));
            Assert.True(TryForget(game));
            game.TakeErrors();
        }
        Assert.Empty(Directory.GetFileSystemEntries(_folder.Path));
    }

    /// <returns>What he is told; null if that is nothing.</returns>
    static bool? TryForget(OfflineGame game)
    {
        // Null stays if neither answer comes within 600 steps, and then both Assert.True and
        // Assert.False fail.
        bool? isGone = null;
        AccountDeletion.Begin(() => isGone = true, () => isGone = false);
        game.Step(600);
        return isGone;
    }

    /// <summary>
    /// Latin-1 turns each byte into one character, so a plain word can be found in a binary file.
    /// </summary>
    string Read(string file) => Encoding.Latin1.GetString(OpenFile.Read(_folder.File(file)));

    static void SwitchOff(OfflineGame game)
    {
        DataPolicy.Open();
        game.Step();
        game.Tap("changeConsentStatusButton");
        game.Tap("consentChangeStatusButton");
        game.Tap("okButton");
        Assert.Equal(GDPRDialogController.DialogType.PrivacySettings, DataPolicy.Dialogs.CurrentDialogType);
    }

    static void SweepOut(OfflineGame game)
    {
        DataPolicy.Open();
        game.Step();
        game.Tap("deleteMyDataButton");
        game.Tap("yesButton");
        game.Tap("yesButton");
        game.Step(600);
        // This dialog comes even when a file in use had to stay, so callers check the folder
        // themselves.
        Assert.Equal(GDPRDialogController.DialogType.DeletedData, DataPolicy.Dialogs.CurrentDialogType);
    }
}
