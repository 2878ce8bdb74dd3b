/*
 * Lets uploads of a town fail and checks that another machine still gets a whole copy, and that
 * the player is told how his copy stands. The constructor points the game at a shared folder
 * through an environment variable, which has to happen before a game starts, and Dispose clears it
 * for the rest of the process. Two tests use Start and Send, where FullFolder refuses the document
 * named in _refused; the others play a GameRun from SharedGardenTests. The file documents.json
 * says which documents form a copy, so an unchanged list means that no new copy took over.
 */
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Tests;

/// <summary>A copy of the town is many documents, and the folder that the machines share may refuse any of them.</summary>
public sealed class FailedCopyTests : IDisposable
{
    readonly TemporaryFolder _folder = new();
    string? _refused;

    public FailedCopyTests() => Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", _folder.File("shared"));

    string Account => _folder.File("shared/google");

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", null);
        _folder.Dispose();
    }

    /// <summary>The one before stays until then.</summary>
    [Fact]
    public void WhereverOneFailsAnotherMachineGetsTheNextOneWhole()
    {
        string list = Path.Combine(Account, "documents.json");
        int evening = 0, documents;
        do
        {
            using (var here = Start("here"))
            {
                // With the player's metadata, which Send leaves out of its own list, so its upload
                // is refused in one of the rounds too.
                string[] names = [.. QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: true)];
                documents = names.Length;
                if (evening == 0) Assert.True(Send(here, 0));
                string before = File.ReadAllText(list);

                // With three documents, the rounds refuse numbers 0, 1 and 2 and end when evening
                // is 3. The failed copies carry 1001, 1002 and 1003, far from the 1, 2 and 3 that
                // arrive.
                _refused = names[evening++];
                Assert.False(Send(here, 1000 + evening));
                Assert.Equal(1, here.TakeErrors());
                Assert.Equal(before, File.ReadAllText(list));
                Assert.Equal(UICloudSaveTip.UplaodTipState.UploadTimeout, UICloudSaveTip.TipState);

                _refused = null;
                Assert.True(Send(here, evening));
            }
            using var there = Start("there");
            Assert.Equal(evening, SharedGardenTests.AssertWhole(QVSaveLoad.FirestoreCloudData!, latest: evening));
        }
        while (evening < documents);
    }

    /// <summary>While he plays, the disk loses what says which documents belong together.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    [InlineData(null)]
    public void TheNextOneArrivesWithoutTheListOfTheLast(int? left)
    {
        string list = Path.Combine(Account, "documents.json");
        using (var here = Start("here"))
        {
            Assert.True(Send(here, 1));
            // 0 leaves an empty list, 100 its first hundred characters, null none.
            if (left is { } length) File.WriteAllText(list, File.ReadAllText(list)[..length]);
            else File.Delete(list);
            Assert.True(Send(here, 2));
            Assert.Equal(1, here.TakeErrors());
        }
        using (Start("there")) Assert.Equal(2, SharedGardenTests.AssertWhole(QVSaveLoad.FirestoreCloudData!, latest: 2));

        // The list names the file that holds the metadata of copy 2. Once that is emptied, the
        // game has to fall back to copy 1, which the new list must still know.
        File.WriteAllText(Path.Combine(Account, $"{JsonNode.Parse(File.ReadAllText(list))!["Now"]![QVSaveLoad.PlayerMetaDataFileName]}.json"), "");
        using var later = Start("there");
        Assert.Equal(1, SharedGardenTests.AssertWhole(QVSaveLoad.FirestoreCloudData!, latest: 1));
        Assert.Equal(1, later.TakeErrors());
    }

    /// <summary>Not only when something is saved for the first time.</summary>
    [Fact]
    public void TheFirstOneComesSoonAfterTheLoginAndIsNotPromisedBefore()
    {
        using var run = SharedGardenTests.Start(Machine("here"), now: null);
        SharedGardenTests.LogIn(run);
        Assert.Equal(Terms.Find("UI/SaveData/NotYet"), ReadNote(run));
        run.Until(static () => Interface.FindText(Terms.Find("UI/SaveData/Copied")));
        Assert.Equal(Terms.Say("UI/SaveData/Kept", UIGlobal.TellMoment(Clock.LocalDate)), ReadNote(run));
        Assert.True(File.Exists(Path.Combine(Account, "documents.json")));
    }

    /// <summary>Its drive is gone, while he plays or for days already.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NobodyPromisesACopyThatCantBeReached(bool isLater)
    {
        DateTime evening = new(2027, 3, 1, 18, 0, 0);
        string drive = _folder.File("shared"), home = _folder.File("home"), kept, away;
        using (var run = SharedGardenTests.Start(Machine("here"), evening))
        {
            SharedGardenTests.LogIn(run);
            run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
            SharedGardenTests.Upload(run);
            // Both notes name the moment of the last good copy, so on 13 March, twelve days later,
            // the player must still read the one of the 1st.
            string date = UIGlobal.TellMoment(Clock.LocalDate);
            (kept, away) = (Terms.Say("UI/SaveData/Kept", date), Terms.Say("UI/SaveData/Away", date));
            Assert.Equal(kept, ReadNote(run));
            Directory.Move(drive, home);
            // A file with the drive's name keeps the game from simply creating the folder again.
            File.WriteAllText(drive, "");
            if (!isLater) LookAgain(run);
        }
        if (!isLater) return;
        using var later = SharedGardenTests.Start(Machine("here"), evening.AddDays(12));
        LookAgain(later);

        void LookAgain(GameRun run)
        {
            QVSaveLoad.UploadAll();
            run.Step(900);
            Assert.Equal(away, ReadNote(run));
            Assert.NotEmpty(run.TakeErrors());
            File.Delete(drive);
            Directory.Move(home, drive);
            SharedGardenTests.Upload(run);
            Assert.Equal(Terms.Say("UI/SaveData/Kept", UIGlobal.TellMoment(Clock.LocalDate)), ReadNote(run));
        }
    }

    /// <summary>It has arrived whole, but nobody can make sense of it. Where its town is, the next one is better; elsewhere, the player decides.</summary>
    [Theory]
    [InlineData(QVSaveLoad.PlayerMetaDataFileName)]
    [InlineData(QVSaveLoad.TUTORIAL)]
    public void WhoeverCantReadACopyIsToldAndSendsNothingUnasked(string document)
    {
        using (var here = SharedGardenTests.Start(Machine("here"), now: null))
        {
            SharedGardenTests.LogIn(here);
            here.Step(600);
        }
        // Valid JSON, but a list with one number is no town document, so it can be fetched and not
        // understood.
        SharedGardenTests.ReplaceDocument(Account, document, "[1]");
        string list = Path.Combine(Account, "documents.json"), before = File.ReadAllText(list);

        using var there = SharedGardenTests.Start(Machine("there"), now: null);
        SharedGardenTests.LogIn(there);
        there.Until(static () => Interface.FindText(Terms.Find("UI/SaveData/Moths")));
        there.Step(60);
        // Saving would be a reason to upload; the unchanged list shows that nothing goes out
        // before he has agreed.
        QVSaveLoad.AutoSaveLevel();
        there.Step(300);
        Assert.Single(there.TakeErrors());
        Assert.Equal(before, File.ReadAllText(list));

        Finger.Press(Terms.Find("UI/SaveData/Send"));
        SharedGardenTests.Confirm(there);
        there.Until(static () => LocalDB.CloudDataDownloaded);
        Assert.NotEqual(before, File.ReadAllText(list));
    }

    static string ReadNote(GameRun run)
    {
        UIManager.Show(UIPanelAndroidLogin.Path);
        run.Step(60);
        string note = ((UILabel)Interface.Find("_note")!).Text;
        UIManager.Instance.CloseAllUI();
        run.Step(60);
        return note;
    }

    /// <summary>
    /// CreateDirectory also returns a folder that exists, so a machine started again finds its
    /// earlier save.
    /// </summary>
    string Machine(string name) => Directory.CreateDirectory(_folder.File(name)).FullName;

    OfflineGame Start(string machine)
    {
        // The function reads _refused at each call, so a test can change it while the game runs.
        var game = new OfflineGame(Machine(machine), around: world => new FullFolder(world, Account, () => _refused));
        SharedGardenTests.SignIn(UserLoginState.Google);
        game.Step(300);
        return game;
    }

    /// <returns>Whether the game believes that it has arrived.</returns>
    static bool Send(OfflineGame game, int pennies)
    {
        bool? hasArrived = null;
        // The number goes into two places, and a copy mixed from two sends would show two
        // different ones.
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, pennies, allowOverflowOfCap: true);
        Prefs.SetInt("LoginDayCount", pennies);
        QVSaveLoad.SaveCamp(Game.CurrentLevel!);
        QVSaveLoad.UploadDataToFirestore(uploadWhenExitGame: false, QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: false), isWhole => hasArrived = isWhole, clearData: true);
        for (int i = 0; i < 20 && hasArrived is null; i++) game.Step();
        // No answer within 20 steps is an error of its own, not the same as false.
        return hasArrived ?? throw new TimeoutException();
    }

    /// <summary>It may have no room for one of the documents.</summary>
    sealed class FullFolder(IPublisherSdk world, string folder, Func<string?> refused) : IPublisherSdk
    {
        public object? Call(string method, params object?[] arguments)
        {
            if (method != "setFirestore" || arguments[0] as string != refused()) return world.Call(method, arguments);
            // A file takes the folder's place during this one call, so writing fails there;
            // finally puts the folder back with its earlier documents. The folder must exist,
            // which is why the first test sends copy 0 before it refuses anything.
            Directory.Move(folder, folder + " away");
            File.WriteAllText(folder, "");
            try
            {
                return world.Call(method, arguments);
            }
            finally
            {
                File.Delete(folder);
                Directory.Move(folder + " away", folder);
            }
        }
    }
}
