/*
 * Plays one player's game on two machines that exchange gardens through a shared folder, and
 * checks what survives turns, cuts, lost files, late files and changed accounts.
 * BRAMBLETON_DOCUMENTS names that folder while a test runs, and each machine keeps its own folder
 * beside it. Some tests play a whole GameRun through Start, LogIn, Choose and Upload; others drive
 * a bare OfflineGame, often through SignIn, SendGarden and AssertWhole. These write one evening's
 * number into several documents, so that a garden mixed from two evenings gives itself away.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>Two machines of one player, with a folder between them.</summary>
public sealed class SharedGardenTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    /// <summary>
    /// Set before a game is opened and taken back in Dispose, because an environment variable
    /// belongs to the whole process and would reach later tests.
    /// </summary>
    public SharedGardenTests() => Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", _folder.File("shared"));

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", null);
        _folder.Dispose();
    }

    /// <summary>Each evening on the other machine. Whoever comes back to one where he has played last isn't asked anything.</summary>
    [Fact]
    public void AWeekInTurnsIsOneWeek()
    {
        HashSet<string> garden = [];
        foreach (var (day, machine) in ((string[])["here", "there", "there", "here", "there", "here", "here"]).Index())
        {
            using var run = Start(machine);
            if (LocalDB.loginState != UserLoginState.Google) LogIn(run);
            // The machine changes on days 1, 3, 4 and 5, and there he must choose the cloud's
            // garden. On days 2 and 6 he is where he played the evening before, and on day 0 there
            // is no copy yet, so no question is expected.
            if (day is 1 or 3 or 4 or 5) Choose(run, isCloud: true);
            run.Until(static () => LocalDB.CloudDataDownloaded && !QVSaveLoad.firestoreGameDataRequesting);
            Assert.Empty(garden.Except(Describe()));

            Currencies.Credit(CurrencyID.Emblems, 10 + day);
            Worker.AddWorkers();
            var player = new GreedyPlayer(rest: 20, jumps: true);
            for (int i = 0; i < 10; i++) run.Do(player.Move());
            run.Step(300);
            garden = Upload(run);
        }
    }

    /// <summary>Whatever is cut off, on the way there or back: what lies in the folder is a garden of one moment, and no older than the last one that has arrived.</summary>
    [Fact]
    public void AHundredCutsLeaveWholeGardens()
    {
        var chance = new Random(1);
        int latest = 0;
        for (int evening = 1; evening <= 100; evening++)
        {
            using var game = new OfflineGame(Directory.CreateDirectory(_folder.File($"{evening % 2}")).FullName);
            SignIn(UserLoginState.Google);
            // Four evenings of five go on after 0 to 59 frames, whether or not the garden has
            // come. Each fifth one waits for it, for 20 frames at most, to look at what lies in
            // the folder.
            if (evening % 5 > 0) game.Step(chance.Next(60));
            else
            {
                for (int i = 0; i < 20 && (i == 0 || QVSaveLoad.firestoreGameDataRequesting); i++) game.Step();
                // As long as no copy is known to have arrived, an empty cloud is fine. What is
                // found becomes the new lower bound, since a copy may have arrived though the game
                // was cut off before it heard so.
                if (latest > 0 || QVSaveLoad.FirestoreCloudData!.Meta is not null) latest = AssertWhole(QVSaveLoad.FirestoreCloudData!, latest);
            }
            Currencies.SetCurrencyAmount(CurrencyID.Emblems, evening, allowOverflowOfCap: true);
            Prefs.SetInt("LoginDayCount", evening);
            Game.OverWriteCloudSaveData = true;
            QVSaveLoad.SaveCamp(Game.CurrentLevel!);
            // Only a copy reported whole raises the bound. One that fails or is cut off leaves it,
            // so the older garden is still accepted next time.
            QVSaveLoad.UploadDataToFirestore(uploadWhenExitGame: false, QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: false), isWhole => latest = isWhole ? evening : latest, clearData: true);
            // Leaving the block after 0 to 79 frames is the cut: the game is disposed wherever its
            // sending stands.
            game.Step(chance.Next(80));
        }
        // Without the lower limit the test would pass even if nothing had ever arrived.
        Assert.InRange(latest, 20, 100);
    }

    /// <summary>He has played elsewhere and spent all he had there, comes back, and closes the game without a choice: the other garden is still there.</summary>
    [Fact]
    public void WhoeverIsBeingAskedSendsNothing()
    {
        string list = _folder.File("shared/google/documents.json");
        using (var run = Start("here"))
        {
            LogIn(run);
            run.Until(static () => LocalDB.CloudDataDownloaded && !QVSaveLoad.firestoreGameDataRequesting);
            Upload(run);
            var further = SaveData_PlayerMetaData.GetSaveDataObject();
            further.homeDragonPower += 100;
            ReplaceDocument(_folder.File("shared/google"), QVSaveLoad.PlayerMetaDataFileName, $"{QVSyncObject.Of(further)}");
            // With these keys gone, the next start can't take the copy in the folder for its own
            // and has to ask.
            foreach (string known in (string[])["CloudCopy", "CloudCopySent"]) Prefs.DeleteKey(known); // another machine has sent it
        }
        string there = File.ReadAllText(list);
        using (var run = Start("here"))
        {
            run.Until(static () => UIManager.GetLastShowingUI() is UIPanelCloudDataMismatch { isShowUI: true });
            QVSaveLoad.AutoSaveLevel();
            run.Step(600);
        }
        Assert.Equal(there, File.ReadAllText(list));
    }

    /// <summary>The disk has the names of the latest files, and nothing in them.</summary>
    [Theory]
    [InlineData("documents.json", 2)]
    [InlineData("*-*", 1)]
    [InlineData("*", 0)]
    public void APowerCutCostsNoMoreThanTheLatestGarden(string lost, int left)
    {
        string folder = Directory.CreateDirectory(_folder.File("here")).FullName;
        HashSet<string> before = [];
        for (int evening = 1; evening <= 2; evening++)
        {
            using var game = new OfflineGame(folder);
            SignIn(UserLoginState.Google);
            game.Step(100);
            // Taken on the second evening before it sends, so that the files of the first garden
            // can be told from those of the second.
            if (evening == 2) before = [.. Directory.GetFiles(_folder.File("shared/google"))];
            SendGarden(game, evening);
        }
        // Emptied are the list alone (garden 2 is still found), the dashed files that evening 2
        // added (garden 1 is left), or all files (nothing is left, and the number falls back to
        // 0).
        foreach (string file in Directory.GetFiles(_folder.File("shared/google"), lost))
            if (lost != "*-*" || !before.Contains(file)) File.WriteAllText(file, "");

        using (var game = new OfflineGame(folder))
        {
            SignIn(UserLoginState.Google);
            game.Step(300);
            Assert.Equal(1, game.TakeErrors());
            Assert.True(QVSaveLoad.FirestoreSigned);
            Assert.Equal(left, QVSaveLoad.FirestoreCloudData?.Meta?.coinNum ?? 0);
            SendGarden(game, 3);
        }
        using var next = new OfflineGame(folder);
        SignIn(UserLoginState.Google);
        next.Step(300);
        AssertWhole(QVSaveLoad.FirestoreCloudData!, latest: 3);
    }

    /// <summary>A copy is on its way already, but he has earned something since. And something is being asked that he doesn't answer.</summary>
    [Fact]
    public void WhoeverClosesTheWindowSendsHisLatestTown()
    {
        using (var run = Start("here"))
        {
            LogIn(run);
            run.Until(static () => LocalDB.CloudDataDownloaded && !QVSaveLoad.firestoreGameDataRequesting && !QVSaveLoad.firestoreDataUploading);
            Game.Quit();
            run.Step(60);
            QVSaveLoad.UploadAll();
            run.Step(20);
            Assert.True(QVSaveLoad.firestoreDataUploading);
            // Changed after the first copy has set out, so finding 77 on the other machine shows
            // that closing sent the later state.
            Currencies.SetCurrencyAmount(CurrencyID.Emblems, 77, allowOverflowOfCap: true);
            Prefs.SetInt("LoginDayCount", 77);
            Game.Close();
            // Closing doesn't end the game at once: it runs on, shows the ExitSaveTips text, and
            // must end within 318 frames in all.
            Assert.False(FrameLoop.HasEnded);
            run.Step(18);
            Assert.NotNull(Interface.FindText(Terms.Find("UI/Net/ExitSaveTips")));
            for (int i = 0; i < 300 && !FrameLoop.HasEnded; i++) run.Step(1);
            Assert.True(FrameLoop.HasEnded);
        }
        using var elsewhere = new OfflineGame(Directory.CreateDirectory(_folder.File("there")).FullName);
        SignIn(UserLoginState.Google);
        elsewhere.Step(300);
        AssertWhole(QVSaveLoad.FirestoreCloudData!, latest: 77);
    }

    /// <summary>Somebody has cleaned up in the folder. It might still be on its way, so that the game waits first.</summary>
    [Fact]
    public void AMissingPieceCostsNoMoreThanTheLatestGarden()
    {
        string folder = Directory.CreateDirectory(_folder.File("here")).FullName;
        string[] before = [];
        for (int evening = 1; evening <= 2; evening++)
        {
            using var game = new OfflineGame(folder);
            SignIn(UserLoginState.Google);
            game.Step(100);
            if (evening == 2) before = Directory.GetFiles(_folder.File("shared/google"));
            SendGarden(game, evening);
        }
        // Cutting the text off at "Old" leaves the names under "Now". The file to delete must be
        // named there and be new since evening 1, so that only the latest garden is hurt.
        string pieces = File.ReadAllText(_folder.File("shared/google/documents.json")).Split("Old")[0];
        File.Delete(Directory.GetFiles(_folder.File("shared/google"), "*-*").Except(before).First(file => pieces.Contains(Path.GetFileNameWithoutExtension(file))));

        using var later = new OfflineGame(folder);
        SignIn(UserLoginState.Google);
        later.Step(900);
        // After 900 frames the game still waits for the file. Only when the clock has moved on by
        // 400 seconds does it give up garden 2 and fall back to garden 1, with two errors.
        Assert.False(LocalDB.CloudDataDownloaded);
        Clock.Step(400);
        later.Step(300);
        Assert.Equal(2, later.TakeErrors());
        Assert.Equal(1, QVSaveLoad.FirestoreCloudData?.Meta?.coinNum);
    }

    /// <summary>His new machine hasn't got all of the folder yet, and the old one is gone.</summary>
    [Fact]
    public void APieceThatIsLateCostsNothing()
    {
        using (var old = Start("old"))
        {
            LogIn(old);
            old.Until(static () => LocalDB.CloudDataDownloaded && !QVSaveLoad.firestoreDataUploading);
            Upload(old);
        }
        string list = _folder.File("shared/google/documents.json"), before = File.ReadAllText(list);
        // The list holds the file name of each document under "Now", without its ending. Moving
        // this one away leaves the garden incomplete while the list still names it.
        string piece = _folder.File($"shared/google/{JsonNode.Parse(before)!["Now"]![QVSaveLoad.PLAYER]}.json");
        File.Move(piece, _folder.File("late"));

        using var run = Start("new");
        LogIn(run);
        run.Step(900);
        Clock.Step(400);
        run.Until(static () => Interface.FindText(Terms.Find("UI/SaveData/Moths")));
        run.Step(60);
        Finger.Press(Terms.Find("Script/Button_NoThanks"));
        // Declining must leave the list as it was: a copy sent from the new machine would take the
        // place of the garden that is merely late.
        Assert.Equal(before, File.ReadAllText(list));
        File.Move(_folder.File("late"), piece);
        run.TakeErrors();
        QVSaveLoad.SignInAnew();
        Choose(run, isCloud: true);
    }

    /// <summary>He has read it, and plays on here until he asks himself.</summary>
    [Fact]
    public void WhoeverHasAnOlderGameIsToldOnce()
    {
        using var run = Start("here");
        LogIn(run);
        run.Until(static () => LocalDB.CloudDataDownloaded && !QVSaveLoad.firestoreGameDataRequesting);
        Upload(run);
        var newer = SaveData_PlayerMetaData.GetSaveDataObject();
        newer.versionCode++;
        ReplaceDocument(_folder.File("shared/google"), QVSaveLoad.PlayerMetaDataFileName, $"{QVSyncObject.Of(newer)}");
        // Marks the garden as not fetched, so that signing in looks at the folder again within the
        // same run.
        LocalDB.UpdateCloudDataDownloaded(false);
        Globals.SignInFirestore();
        run.Until(IsAsked);
        run.Step(60);
        // The last card is the cloud's, as in Answer. Here it leads to the notice about the
        // version and not to the confirmation.
        UIManager.GetLastShowingUI()!.SceneObject.GetAll<SavedGameCard>().Last().SceneObject.GetAll<UIButton>().Single().Tapped!();
        run.Until(static () => UIManager.GetLastShowingUI() is UIPanelHighCloudDataVersion { isShowUI: true });
        run.Step(60);
        UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIButton>().Last().Tapped!();
        run.Step(60);

        Globals.SignInFirestore();
        // An ordinary sign-in stays silent from now on, for these 600 frames at least, while
        // SignInAnew brings the question back.
        run.Step(600);
        Assert.False(IsAsked());
        QVSaveLoad.SignInAnew();
        run.Until(IsAsked);

        static bool IsAsked() => UIManager.GetLastShowingUI() is UIPanelCloudDataMismatch { isShowUI: true };
    }

    /// <summary>He changes his account while a garden is still coming.</summary>
    [Fact]
    public void NoGardenIsMixedFromTwoAccounts()
    {
        using var game = new OfflineGame(Directory.CreateDirectory(_folder.File("here")).FullName);
        foreach (var (account, evening) in ((UserLoginState, int)[])[(UserLoginState.Google, 1), (UserLoginState.FB, 2)])
        {
            SignIn(account);
            game.Step(300);
            SendGarden(game, evening);
        }
        SignIn(UserLoginState.Google);
        game.Step(100);
        Assert.True(QVSaveLoad.firestoreGameDataRequesting);
        SignIn(UserLoginState.FB);
        game.Step(300);
        // A Google piece among FB's would break the agreement of the numbers, 1 against 2, and a
        // whole Google garden would fall below the bound of 2.
        AssertWhole(QVSaveLoad.FirestoreCloudData!, latest: 2);
    }

    /// <summary>The first login fails, and he tries again at once.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(120)]
    public void WhoeverLogsInMeanwhileKeepsHisName(int frames)
    {
        using var game = new OfflineGame(Directory.CreateDirectory(_folder.File("here")).FullName);
        Globals.FallBackToAnonymous(1);
        game.Step(frames);
        // The fallback to an anonymous account may be under way or done by now. Either way it
        // mustn't replace the Google login that starts here.
        VantorSdk.LoginGoogle();
        game.Step(300);
        Assert.Equal(UserLoginState.Google, LocalDB.loginState);
        Assert.True(QVSaveLoad.FirestoreSigned);
    }

    /// <summary>Something is in the way of the file that remembers it.</summary>
    [Theory]
    [InlineData("googleBtn")]
    [InlineData("fbBtn")]
    public void WhoeverCantBeLoggedInHearsOfItAndPlaysOn(string button)
    {
        string folder = Directory.CreateDirectory(_folder.File("here")).FullName;
        // A folder that bears the file's name makes writing the file fail, while the rest of
        // "cloud" can still be used.
        Directory.CreateDirectory(Path.Combine(folder, "cloud", "login.txt"));
        using var game = new OfflineGame(folder);
        Globals.ListenToAccounts();
        UIManager.Show(UIPanelAndroidLogin.Path);
        game.Step();
        game.Tap(button);
        game.Step(100);
        Assert.Equal(1, game.TakeErrors());
        Assert.NotNull(Interface.FindText(Terms.Find("UI/SaveData/LogFailed")));
        Assert.Equal((false, false), (UIMostTopInteractiveMask.Instance.IsShowing, Globals.GoogleLogining));
        Assert.Equal(["login.txt"], Directory.GetFileSystemEntries(Path.Combine(folder, "cloud"), "login*").Select(Path.GetFileName));
    }

    /// <summary>
    /// The order matters: the old account is left before the new state is set, and the documents
    /// are signed in to last, when the account is known. A state other than Google or FB gets no
    /// SDK login.
    /// </summary>
    internal static void SignIn(UserLoginState account)
    {
        Globals.LeaveAccount();
        LocalDB.UpdateLoginState(account);
        if (account == UserLoginState.Google) VantorSdk.LoginGoogle();
        else if (account == UserLoginState.FB) VantorSdk.Login();
        Globals.SignInFirestore();
    }

    /// <summary>Another machine has sent it.</summary>
    internal static void ReplaceDocument(string account, string name, string json)
    {
        string listFile = Path.Combine(account, "documents.json");
        // The name comes from the content, so other content gets another file. It is written
        // before the list names it, and the list's other entries stay as they are.
        string file = $"elsewhere-{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(json)))}";
        File.WriteAllText(Path.Combine(account, $"{file}.json"), json);
        var list = JsonNode.Parse(File.ReadAllText(listFile))!;
        list["Now"]![name] = file;
        File.WriteAllText(listFile, list.ToJsonString());
    }

    /// <summary>
    /// Puts the evening's number where AssertWhole looks for it, and saves the camp before the
    /// upload starts. Assert.True is the callback, so a copy reported as failed fails the test.
    /// </summary>
    static void SendGarden(OfflineGame game, int evening)
    {
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, evening, allowOverflowOfCap: true);
        Prefs.SetInt("LoginDayCount", evening);
        QVSaveLoad.SaveCamp(Game.CurrentLevel!);
        QVSaveLoad.UploadDataToFirestore(uploadWhenExitGame: false, QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: false), Assert.True, clearData: true);
        game.Step(200);
    }

    /// <summary>
    /// The player's Emblems, the preferences and the Meta must hold the same number: Emblems 3 with
    /// coinNum 2 is a mixed garden and fails. The number is returned so that a caller can use it as
    /// the next lower bound.
    /// </summary>
    internal static int AssertWhole(CloudCopy copy, int latest)
    {
        Assert.True(copy.IsWhole);
        int evening = copy.Files[QVSaveLoad.PLAYER].GetInt((int)SyncData_Player.Keys.Emblems);
        Assert.Equal((evening, evening), (copy.Files[QVSaveLoad.PlayerPrefsFileName].GetInt(10062), copy.Meta!.coinNum));
        Assert.InRange(evening, latest, 100);
        return evening;
    }

    /// <summary>All that he would miss: the smallest light finds its work by itself, and the wind only carries its things past.</summary>
    static HashSet<string> Describe() =>
    [
        .. DrawnObject.GetAllDrawnObjects().Where(static it => it.Definition.Saves && it.GetPrefabName() != "Life_Essence_Root" && !Component_WindCarried.Has(it)).Select(static it => $"{it.GetPrefabName()} {it.GUID}"),
        $"{Currencies.Emblems} pennies", $"{Currencies.Premium} dew", $"{Worker.Workers.Count} craftsmen",
    ];

    GameRun Start(string machine) => Start(_folder.File(machine), now: null);

    /// <summary>
    /// The caller owns the run and must dispose it. The world is opened in the run's own folder,
    /// and 300 frames pass before the caller goes on.
    /// </summary>
    internal static GameRun Start(string folder, DateTime? now)
    {
        Directory.CreateDirectory(folder);
        var run = new GameRun(folder, now: now, world: () => OfflineWorld.Open(folder, static _ => { }));
        run.Enter();
        run.Step(300);
        return run;
    }

    /// <summary>A visit on one of the machines: the latest garden is the one that goes on. He sends a copy from home in the end.</summary>
    internal static void Live(string folder, DateTime now, Action<GameRun> live)
    {
        using var run = Start(folder, now);
        if (LocalDB.loginState != UserLoginState.Google) LogIn(run);
        run.Step(300);
        // With no copy yet, or with his own as the latest, nothing is asked and this is skipped.
        if (UIManager.GetAllShowingUI().Any(static it => it is UIPanelCloudDataMismatch)) Choose(run, isCloud: true);
        run.Until(static () => LocalDB.CloudDataDownloaded && !QVSaveLoad.firestoreGameDataRequesting);
        run.Step(300);
        live(run);
        UIManager.Instance.CloseAllUI();
        run.Step(60);
        // Upload saves the scene he stands in, and the next visit starts from that copy, so he
        // goes home first.
        if (!Game.IsAtHome) Game.GoTo(Consts.LEVEL_HOME);
        run.Until(static () => Game.IsAtHome && Game.IsPlayable);
        run.Step(120);
        Upload(run);
    }

    /// <summary>He has won his first level, and has pluck enough for whatever is on.</summary>
    internal static void GrowUp(GameRun run)
    {
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        QVSaveLoad.SaveLevelStats(new() { m_timesWon = 1 }, Consts.LEVEL_START_1);
        foreach (string key in (string[])[LocalDB.NewComer_Has_Run, LocalDB.NewComer_Has_Run2]) LocalDB.SetFlag(key, true);
        for (int i = 0; i < 8; i++) DrawnObject.CreateInFreeCell("Dragon_Crimson_4_Root");
        run.Step(60);
        Feature.TellDate();
        CommonUISystem.Instance.ResetMainPanel_ForLevelOrHome(Game.CurrentLevel!.Data);
        run.Step(900);
    }

    internal static void LogIn(GameRun run) => PressDrawer(run, "googleBtn", UserLoginState.Google);

    /// <summary>Opens a drawer, or closes it.</summary>
    internal static void PressDrawer(GameRun run, string button, UserLoginState then)
    {
        UIManager.Show(UIPanelAndroidLogin.Path);
        run.Step(60);
        Interface.Find(button)!.Tapped!();
        run.Until(() => LocalDB.loginState == then && QVSaveLoad.FirestoreSigned);
    }

    internal static void Choose(GameRun run, bool isCloud)
    {
        Answer(run, isCloud);
        run.Until(static () => Game.IsPlayable && LocalDB.CloudDataDownloaded);
    }

    /// <summary>He may be asked once more.</summary>
    internal static void Answer(GameRun run, bool isCloud)
    {
        run.Until(static () => UIManager.GetLastShowingUI() is UIPanelCloudDataMismatch { isShowUI: true });
        run.Step(60);
        var cards = UIManager.GetLastShowingUI()!.SceneObject.GetAll<SavedGameCard>().ToArray();
        // Card 0 is the garden of this machine and card 1 the cloud's; each has one button.
        cards[isCloud ? 1 : 0].SceneObject.GetAll<UIButton>().Single().Tapped!();
        Confirm(run);
    }

    internal static void Confirm(GameRun run)
    {
        run.Until(static () => UIManager.GetLastShowingUI() is UIPanelMismatchDataConfirm { isShowUI: true });
        run.Step(60);
        var field = (UITextField)Interface.Find("inputTxt")!;
        // He has to type the number that the tip shows: "Type 4821 to go on" would give 4821.
        // Changed is then called by hand, as typing would do.
        field.Text = string.Concat(((UILabel)Interface.Find("tipTxt")!).Text.Where(char.IsDigit));
        field.Changed!(field.Text);
        Interface.Find("normalConfirmBtn")!.Tapped!();
    }

    /// <returns>What was sent. The bramblings work on meanwhile.</returns>
    internal static HashSet<string> Upload(GameRun run)
    {
        // Stays null until the callback speaks. A failed upload sets it to false, which ends the
        // wait and then fails the assertion.
        bool? hasArrived = null;
        run.Until(static () => !QVSaveLoad.firestoreDataUploading);
        Game.SaveCurrentSceneAndPlayerData();
        // Described right after saving, with no frame between, so that the list matches what is
        // sent.
        var sent = Describe();
        QVSaveLoad.UploadDataToFirestore(uploadWhenExitGame: false, QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: false), isWhole => hasArrived = isWhole, clearData: true);
        run.Until(() => hasArrived is not null);
        Assert.True(hasArrived);
        return sent;
    }
}
