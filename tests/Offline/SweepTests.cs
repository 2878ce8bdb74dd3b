/*
 * Fills a folder with traces of a player, lets the game delete his data, and looks at what is left
 * on the disk. LeaveTraces puts a marker word into many kinds of file, TryForget runs the deletion
 * and returns its verdict, and the tests then search folders and files. Some set obstacles in its
 * way: an open database, a folder that can't go, a game cut off midway, or a drive with his
 * account's copy that is away. That drive is chosen by an environment variable, which has to be
 * set before the game opens and is cleared after each test.
 */
using System.Text;
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>A sweep takes all that the game has of the player, and nothing else.</summary>
public sealed class SweepTests : IDisposable
{
    /// <summary>
    /// Stands for the player's data. Wherever this word is still found in a file, something of him
    /// was left.
    /// </summary>
    const string Secret = "honeycomb";

    readonly TemporaryFolder _folder = new();

    public void Dispose()
    {
        // The variable belongs to the whole process, so without this the next test would look for
        // accounts in a folder that is gone.
        Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", null);
        _folder.Dispose();
    }

    /// <summary>He has named his home folder, where much is called as the game would call it.</summary>
    [Fact]
    public void WhatIsHisOwnStays()
    {
        // Names and folders here are close to the game's own, so a sweep that went by name or
        // folder alone would take some of them.
        Dictionary<string, string> his = new()
        {
            ["Downloads/report.pdf"] = "%PDF", ["Downloads/Bundles/games.zip"] = "PK", ["cloud/sky.jpg"] = "blue", ["cloud/papers/documents.json"] = "[]", ["cloud/google/maps.json"] = "{}",
            ["cloud/letters.json"] = """{"from":"aunt"}""", ["migrated/birds.csv"] = "swallow", ["migrated/Level_1.txt"] = "the cellar", ["damaged-cups/list.txt"] = "two", ["next_dbase.txt"] = "?",
            ["Tutorial.txt"] = "First, breathe.", ["bird_stats.txt"] = "12 34 56 78 90 12 34 56 78 90 12 34 56 78 90", ["codes.txt"] = "1234-5678\n8765-4321\n", ["orders.txt"] = "two pizzas\n\nno olives\n",
            ["diary.txt"] = "2027-03-01\r\nDear diary, caf\u00E9 again.\r\n", ["events.log"] = "door: open",
        };
        foreach (var (name, text) in his) Write(name, text);
        using (var game = new OfflineGame(_folder.Path))
        {
            LeaveTraces(game);
            // These add traces that LeaveTraces doesn't make, in folders where his own files lie
            // too, so the sweep has to tell them apart one by one.
            QVSyncManager.Instance!.KeepBeside();
            Write("damaged-20270301180000/kh_db.db", Secret);
            File.WriteAllBytes(_folder.File("migrated/_playerData.txt"), [0, .. Encoding.UTF8.GetBytes(Secret)]);
            Write("Downloads/Bundles/0123abcd", Secret);
            QVFileHandler.PersistentPath = _folder.Path;
            Assert.True(TryForget(game));
            game.TakeErrors(); // nobody could read his orders
        }
        // Comparing the full list of paths catches both faults at once: a file of the game that
        // stayed, and a file of his that went.
        Assert.Equal(his.Keys.Order(), Directory.GetFiles(_folder.Path, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(_folder.Path, file)).Order());
        Assert.All(his, it => Assert.Equal(it.Value, File.ReadAllText(_folder.File(it.Key))));
        using var next = QVSyncManagerSQLite.Open(_folder.Path); // nobody seems to have lost his town
    }

    /// <summary>Only Windows keeps files that are read-only, or open elsewhere.</summary>
    [Fact]
    public void WhatCanBeDeletedIsInNobodysWay()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "There, it is in the way.");
        using (var game = new OfflineGame(_folder.Path))
        {
            LeaveTraces(game);
            File.SetAttributes(_folder.File("orders.txt"), FileAttributes.ReadOnly);
            // Held open until the block ends, so the sweep meets it in use.
            using var open = File.OpenRead(_folder.File("cloud/account.txt"));
            Assert.True(TryForget(game));
            Prefs.SetString("Secret", Secret); // the game goes on until he closes it
        }
        // Checked after the game has closed, so what it would write on its way out counts as well.
        Assert.Empty(Directory.GetFileSystemEntries(_folder.Path));
    }

    /// <summary>It is a disk of its own, say. Nothing is left in it.</summary>
    [Fact]
    public void AFolderThatHasToStayStopsNothing()
    {
        // Declared before the game, so the disk is still there when the game closes and when the
        // folder is looked through.
        using var disk = new SmallDisk(_folder.File("cloud"));
        using (var game = new OfflineGame(_folder.Path))
        {
            LeaveTraces(game);
            Assert.True(TryForget(game));
        }
        Assert.Equal([_folder.File("cloud")], Directory.GetFileSystemEntries(_folder.Path, "*", SearchOption.AllDirectories));
        // An empty folder that stayed behind must not keep the next game from starting.
        using var next = Start(_folder.Path);
    }

    [Fact]
    public void WhoeverReadsTheSavedGamesIsInTheWay()
    {
        // This game is closed before the reader comes, so the file is held by the reader and by
        // the next game alone.
        using (var game = new OfflineGame(_folder.Path)) LeaveTraces(game);
        using (var reader = new ReadingProgram(_folder.File("kh_db.db")))
        using (var game = new OfflineGame(_folder.Path))
        {
            Assert.False(TryForget(game));
            // A sweep that fails must not have begun with the other files: his orders can still be
            // read.
            Assert.Contains(Secret, File.ReadAllText(_folder.File("orders.txt")));
            // Let go in the middle of the block, so that the same game can try again and succeed.
            reader.Dispose();
            Assert.True(TryForget(game));
            game.TakeErrors(); // nothing could be saved meanwhile
        }
        Assert.Empty(Directory.GetFileSystemEntries(_folder.Path));
    }

    /// <summary>The game is killed before or after the first files go.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(true, false)]
    public void TheNextStartGoesOnWithASweepThatWasCutOff(bool hasAccount, bool isOpen)
    {
        string town = Directory.CreateDirectory(_folder.File("town")).FullName;
        UseAccountIn(town);
        // Copies the town just before and just after the world forgets the player. Each copy is a
        // state that a killed game would leave behind. The copies lie beside the town, not in it,
        // so they don't copy each other.
        using (var game = new OfflineGame(town, around: world => new Witness(world, "forgetPlayer", moment => CopyFolder(town, _folder.File(moment)))))
        {
            LeaveTraces(game, hasAccount);
            // Signed out, he still has a copy under his account, and the sweep has to find it
            // without an open account.
            if (hasAccount && !isOpen) SharedGardenTests.SignIn(UserLoginState.Anonymous);
            Assert.True(TryForget(game));
        }
        foreach (string moment in (string[])["before", "after"])
        {
            string folder = _folder.File(moment);
            // The copy must still hold the word, even after the call. Otherwise finding nothing
            // below would prove nothing.
            Assert.Contains(Secret, ReadAll(folder));
            // The account's folder was copied along with the town. The variable has to point into
            // this copy, or the start would work on another one.
            UseAccountIn(folder);
            string account;
            using (Start(folder))
            {
                Assert.DoesNotContain(Secret, ReadAll(folder));
                Assert.False(Prefs.HasKey("Secret"));
                Prefs.SetInt("Cups", 3);
                account = VantorSdk.GetFirebaseUserId();
            }
            // A second start must not sweep again: the 3 cups and the new account's id set in the
            // first have to be there.
            using (Start(folder)) Assert.Equal((3, account), (Prefs.GetInt("Cups"), VantorSdk.GetFirebaseUserId())); // whoever plays now is known
        }

        void UseAccountIn(string folder) => Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", hasAccount ? Path.Combine(folder, "shared") : null);
    }

    /// <summary>The second click lands where the first one has asked.</summary>
    [Fact]
    public void ADoubleClickSweepsNothing()
    {
        using var run = SharedGardenTests.Start(_folder.File("town"), new(2027, 3, 1, 18, 0, 0));
        DataPolicy.Dialogs.ShowDialog(GDPRDialogController.DialogType.DeleteMyData);
        run.Step(60);
        // Taken once, before the first click, so the second lands on the same spot whatever dialog
        // is there by then.
        var answer = Interface.Find("yesButton")!.PlaceOnScreen;
        for (int click = 0; click < 2; click++)
        {
            Input.Press(answer);
            run.Step(4);
            Input.Release(answer);
            run.Step(16);
        }
        // Long enough for a sweep to show itself, had the second click begun one.
        run.Step(120);
        Assert.True(File.Exists(_folder.File("town/kh_db.db")));
        Assert.NotEqual(GDPRDialogController.DialogType.DeletedData, DataPolicy.Dialogs.CurrentDialogType);
    }

    /// <summary>Not even the owl keeps one, whatever he has done with her drawers. While the drive is away he hears that it has failed, also in a later run.
    /// Whoever knows that and tries again has lost it for good.</summary>
    [Theory]
    [InlineData("open")]
    [InlineData("closed")]
    [InlineData("changed")]
    [InlineData("never filled")]
    [InlineData("swept elsewhere")]
    [InlineData("lost")]
    public void NoDrawerKeepsACopy(string drawer)
    {
        DateTime evening = new(2027, 3, 1, 18, 0, 0);
        string drive = _folder.File("drive"), elsewhere = _folder.File("elsewhere"), town = _folder.File("town");
        Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", drive);
        // A file where the folder should be: no account folder can be made there, so no copy ever
        // gets out and the sweep may succeed at once.
        if (drawer == "never filled") File.WriteAllText(drive, "");
        using (var run = SharedGardenTests.Start(town, evening))
        {
            SharedGardenTests.LogIn(run);
            if (drawer == "never filled")
            {
                run.Step(1200);
                Assert.NotEmpty(run.TakeErrors());
                Assert.True(TryForget(run));
                return;
            }
            // The upload has to be over before the drive is moved, or there might be no copy to
            // lose.
            run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
            SharedGardenTests.Upload(run);
            // From here on he is signed out of the account whose copy lies in the drive. In the
            // case "changed" he then fills a second drawer, so two copies have to go.
            if (drawer != "open") SharedGardenTests.PressDrawer(run, "googleBtn", UserLoginState.Anonymous);
            if (drawer == "changed")
            {
                SharedGardenTests.PressDrawer(run, "fbBtn", UserLoginState.FB);
                run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
                SharedGardenTests.Upload(run);
            }
            else Write("drive/facebook/documents.json", "somebody else's");
            // Either his copy was deleted by someone else while the drive stays, and the sweep
            // succeeds, or the whole drive is away and the sweep must say that it failed.
            if (drawer == "swept elsewhere") Array.ForEach(Directory.GetFiles(Path.Combine(drive, "google")), File.Delete);
            else Directory.Move(drive, elsewhere);
            bool isGone = drawer == "swept elsewhere";
            Assert.Equal(isGone, TryForget(run));
            if (isGone) return;
            run.TakeErrors();
            if (drawer == "lost")
            {
                // The second try in the same run succeeds although the copy was never reached. He
                // had been told.
                Assert.True(TryForget(run));
                return;
            }
        }
        File.WriteAllText(drive, "");
        using var later = SharedGardenTests.Start(town, evening.AddDays(1));
        // In a new run the first try fails again while the drive is away, so the warning doesn't
        // get lost with the old run.
        Assert.False(TryForget(later));
        // The file has to go first, since a folder can't be moved to a name that is taken.
        File.Delete(drive);
        Directory.Move(elsewhere, drive);
        Assert.True(TryForget(later));
        later.TakeErrors();
        // Somebody else's file in the other drawer must survive. In the case "changed" that drawer
        // was his own, so nothing is left.
        Assert.Equal(drawer == "changed" ? [] : [_folder.File("drive/facebook/documents.json")], Directory.GetFiles(drive, "*", SearchOption.AllDirectories));
    }

    /// <summary>He was told once that a drawer is away. It may come back before he asks again, or while he is asked, and go again.</summary>
    [Theory]
    [InlineData(true, true, false, true)]
    [InlineData(true, false, false, false)]
    [InlineData(false, false, true, true)]
    [InlineData(false, true, true, true)]
    public void WhatHeReadsIsWhatHappens(bool isThereWhenAsked, bool isThereInTheEnd, bool isWarned, bool isGone)
    {
        string drive = _folder.File("drive"), elsewhere = _folder.File("elsewhere");
        Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", drive);
        using var run = SharedGardenTests.Start(_folder.File("town"), new(2027, 3, 1, 18, 0, 0));
        SharedGardenTests.LogIn(run);
        run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
        SharedGardenTests.Upload(run);
        Plug(false);
        // Before any failure the question says nothing of a copy that stays. The failed try on the
        // next line is what makes the later warning possible.
        Assert.False(Ask());
        Assert.False(TryForget(run));
        Plug(isThereWhenAsked);
        Assert.Equal(isWarned, Ask());
        Plug(isThereInTheEnd);
        // Fails only in the second case: the drawer was there when he was asked, so he read no
        // warning, and then it went. With a warning, the sweep succeeds even if the copy stays.
        Assert.Equal(isGone, TryForget(run));
        run.TakeErrors(); // the drawer was away
        // The copy lies wherever the drive is: still there if the drive was away in the end, gone
        // if it was back.
        Assert.Equal(!isThereInTheEnd, Directory.GetFiles(isThereInTheEnd ? drive : elsewhere, "*", SearchOption.AllDirectories).Length > 0);

        void Plug(bool isThere)
        {
            // Asked for the state it is in already, it does nothing. A move would fail then.
            if (isThere == Directory.Exists(drive)) return;
            if (isThere) File.Delete(drive);
            Directory.Move(isThere ? elsewhere : drive, isThere ? drive : elsewhere);
            if (!isThere) File.WriteAllText(drive, ""); // nobody can make a new folder there
        }

        bool Ask()
        {
            DataPolicy.Dialogs.ShowDialog(GDPRDialogController.DialogType.DeleteMyDataConfirmation);
            run.Step(60);
            bool isTold = Interface.FindText(Terms.Find("UI/DeleteAccount/CopyStays"));
            // Exactly one of the two texts has to be shown, never both and never none.
            Assert.Equal(!isTold, (bool)Interface.FindText(Terms.Find("DeleteMyDataConfirmation_Body")));
            // Closed without an answer, so that asking alone starts no sweep.
            DataPolicy.Dialogs.HideDialog(closeAction: true);
            run.Step(60);
            return isTold;
        }
    }

    /// <summary>In each kind of file.</summary>
    static void LeaveTraces(OfflineGame game, bool hasAccount = false)
    {
        if (hasAccount) VantorSdk.LoginGoogle();
        game.Step();
        LocalDB.UpdateLoginState(hasAccount ? UserLoginState.Google : UserLoginState.Anonymous);
        // The account is ready before the note is stored, since the note is meant to go into it.
        VantorSdk.InitFirestoreAfterSignIn(hasAccount ? "play" : "anonymously");
        VantorSdk.SetFirestore("notes", $$"""{"a":"{{Secret}}"}""");
        VantorSdk.TrackEvent(Secret, "cups,3");
        VantorSdk.PayWithPayload(1041, Secret);
        game.Step();
        game.Tap("okButton");
        Prefs.SetString("Secret", Secret);
        QVSaveLoad.SaveEssentials();
        game.Step();
        // Comes last, so that what was saved above is on the disk when the sweep begins.
        QVSyncManager.Instance!.Flush();
    }

    /// <summary>
    /// Gives the sweep 600 steps. If neither callback has come by then the result is null, which
    /// fails as True and as False alike.
    /// </summary>
    static bool? TryForget(OfflineGame game)
    {
        bool? isGone = null;
        AccountDeletion.Begin(() => isGone = true, () => isGone = false);
        game.Step(600);
        return isGone;
    }

    /// <summary>
    /// Waits for one of the two callbacks instead of a fixed time, so here the result is not null
    /// when it returns.
    /// </summary>
    static bool? TryForget(GameRun run)
    {
        bool? isGone = null;
        AccountDeletion.Begin(() => isGone = true, () => isGone = false);
        run.Until(() => isGone is not null);
        return isGone;
    }

    /// <summary>
    /// Opens the folder as a player's next start would, and goes on until he is in the game. A
    /// sweep that was cut off is finished on the way.
    /// </summary>
    static GameRun Start(string folder)
    {
        var run = new GameRun(folder, world: () => OfflineWorld.Open(folder, static _ => { }));
        run.Enter();
        return run;
    }

    /// <summary>
    /// Latin1 turns each byte into one character, so the word is found in databases and other
    /// binary files too. It is also called while a game has the files open.
    /// </summary>
    static string ReadAll(string folder) => string.Concat(Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Select(static file => Encoding.Latin1.GetString(OpenFile.Read(file))));

    /// <summary>
    /// Empty folders are not copied, since folders are made only for the files in them.
    /// </summary>
    static void CopyFolder(string from, string to)
    {
        foreach (string file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.WriteAllBytes(copy, OpenFile.Read(file));
        }
    }

    void Write(string name, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(_folder.File(name))!);
        File.WriteAllText(_folder.File(name), text);
    }

    /// <summary>Looks on before and after the world is asked for something.</summary>
    sealed class Witness(IPublisherSdk world, string question, Action<string> look) : IPublisherSdk
    {
        /// <summary>
        /// The look comes directly before and after the real call, and the answer is passed on
        /// unchanged, so the game doesn't notice the witness. If the call throws, there is no
        /// "after".
        /// </summary>
        public object? Call(string method, params object?[] arguments)
        {
            if (method == question) look("before");
            object? answer = world.Call(method, arguments);
            if (method == question) look("after");
            return answer;
        }
    }
}
