/*
 * Empties, cuts or deletes the game's database, starts the game on it, and checks what the player
 * has after he takes the cloud copy, begins anew or leaves. The usual path is Play, which saves
 * and uploads 77 pennies, then Damage, then Start and an answer to the question that opens. The
 * pennies tell which town is in use: 77 for the old one, 88 for the one from PlayElsewhere, 5 for
 * one that was changed later. Play has to be over before Damage, since both work on the same
 * database. Some tests fill a SmallDisk instead, so that writing fails.
 */
using Corvalis.Brambleton.Offline;
using Microsoft.Data.Sqlite;

namespace Corvalis.Brambleton.Tests;

/// <summary>The disk has lost the town, but not the copy of it.</summary>
public sealed class DamagedTownTests : IDisposable
{
    /// <summary>
    /// Damage tells them apart: a database of zero bytes, one with the home level's data cut short,
    /// or none.
    /// </summary>
    const string Emptied = "emptied", OneFile = "one file", Gone = "gone";
    /// <summary>
    /// What is brought over from elsewhere, as a path below both folders: the whole folder with its
    /// database, or just the copies in the cloud.
    /// </summary>
    const string Everything = "", OnlyTheCopy = "cloud";
    const int Plenty = 4000;

    readonly TemporaryFolder _folder = new();

    string Database => _folder.File("kh_db.db");

    public void Dispose() => _folder.Dispose();

    /// <summary>Whoever has never logged in has one, too.</summary>
    [Theory]
    [InlineData(Emptied, true)]
    [InlineData(Emptied, false)]
    [InlineData(OneFile, true)]
    [InlineData(OneFile, false)]
    public void TheOwlBringsItBack(string damage, bool hasName)
    {
        Play(hasName);
        Damage(damage);
        using (var run = Start())
        {
            run.Until(static () => Interface.FindText(Terms.Find("UI/SaveData/Bring")));
            run.Step(60);
            // Read before the answer, because afterwards another database stands at this path. The
            // damaged one has to turn up below the folder under the same name, byte for byte.
            byte[] damaged = OpenFile.Read(Database);
            Finger.Press(Terms.Find("UI/SaveData/Bring"));
            run.Until(static () => Game.IsPlayable);
            Assert.Equal(77, Currencies.Emblems);
            Assert.Equal(damaged, File.ReadAllBytes(Directory.GetFiles(_folder.Path, "kh_db.db", SearchOption.AllDirectories).Single(file => file != Database)));
            run.Until(static () => Finds("UI/SaveData/Home"));
            run.Step(600);
            Assert.Equal(damage == OneFile ? 1 : 0, run.TakeErrors().Length);
        }
        using var later = SharedGardenTests.Start(_folder.Path, now: null);
        Assert.Equal((77, hasName), (Currencies.Emblems, LocalDB.loginState == UserLoginState.Google));
    }

    /// <summary>The question may have stood for an hour, while he has played in another window, or on another machine.</summary>
    [Theory]
    [InlineData(Everything, Emptied, true)]
    [InlineData(Everything, Gone, false)]
    [InlineData(OnlyTheCopy, Emptied, false)]
    [InlineData(OnlyTheCopy, OneFile, true)]
    public void WhatHeHasPlayedSinceHeWasAskedCounts(string changed, string damage, bool hasName)
    {
        using var elsewhere = new TemporaryFolder();
        Play(hasName);
        // Has to come before the damage, since it begins with a copy of the town as it is.
        PlayElsewhere(elsewhere.Path);
        Damage(damage);
        using var later = Start();
        later.Until(static () => Finds("UI/SaveData/Bring"));
        later.Step(60);
        // Changes the disk while the question stands, so what was read for it is out of date. Both
        // ways lead to 88: through the whole database that has come back, or through the later
        // copy.
        Copy(elsewhere.File(changed), _folder.File(changed));
        Press("UI/SaveData/Bring");
        if (changed == Everything) later.Enter(); // there is nothing to bring
        later.Until(static () => Game.IsPlayable && QVSaveLoad.HasAccount);
        Assert.Equal(88, Currencies.Emblems);
        later.TakeErrors();
    }

    /// <summary>After he was asked, the stick or the network folder with his account went away, or somebody has spoilt the copy there.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public void ACopyThatWasReadIsEnough(bool isGone, bool hasName)
    {
        Play(hasName);
        Damage(Emptied);
        using var run = Start();
        run.Until(static () => Finds("UI/SaveData/Bring"));
        run.Step(60);
        if (isGone) Directory.Delete(_folder.File("cloud"), recursive: true);
        else SharedGardenTests.ReplaceDocument(_folder.File("cloud/google"), QVSaveLoad.TUTORIAL, "[1]");
        Press("UI/SaveData/Bring");
        run.Until(static () => Game.IsPlayable && QVSaveLoad.HasAccount);
        Assert.Equal(77, Currencies.Emblems);
        run.TakeErrors();
    }

    /// <summary>The folder comes back while the owl brings what she has read before, and he has played elsewhere.</summary>
    [Fact]
    public void ALaterCopyIsNotWrittenOver()
    {
        using var elsewhere = new TemporaryFolder();
        Play(hasName: true);
        PlayElsewhere(elsewhere.Path);
        Damage(Emptied);
        using var run = Start();
        run.Until(static () => Finds("UI/SaveData/Bring"));
        run.Step(60);
        Directory.Delete(_folder.File("cloud"), recursive: true);
        Press("UI/SaveData/Bring");
        run.Step(60);
        // The newer folder may only come back once the request has ended without it. Otherwise the
        // game could read the 88 at once, and the choice below wouldn't be tested.
        run.Until(static () => !QVSaveLoad.firestoreGameDataRequesting);
        Copy(elsewhere.File("cloud"), _folder.File("cloud"));
        run.Until(static () => Game.IsPlayable);
        Assert.Equal(77, Currencies.Emblems);
        // First he has the 77 that were read before, then he is asked which town he wants. Taking
        // the cloud's gives 88, which shows that it wasn't written over.
        SharedGardenTests.Choose(run, isCloud: true);
        Assert.Equal(88, Currencies.Emblems);
        run.TakeErrors();
    }

    /// <summary>He plays with them in another window, or has just answered there, too.</summary>
    [Theory]
    [InlineData("UI/SaveData/Bring", 0)]
    [InlineData("UI/SaveData/Bring", 60)]
    [InlineData("Script/Button_BeginAnew", 0)]
    public void WhatIsInUseIsNotReplaced(string answer, int framesUntilThen)
    {
        Play(hasName: false);
        byte[] town = File.ReadAllBytes(Database);
        Damage(Gone);
        using (var run = Start())
        {
            run.Until(static () => Finds("UI/SaveData/Bring"));
            run.Step(60);
            Press(answer);
            run.Step(framesUntilThen);
            // The town comes back after the answer and is held open by another store, so the game
            // has to stop rather than put something in its place. With 0 frames this happens
            // straight after the press, with 60 a little later.
            File.WriteAllBytes(Database, town);
            using var other = new SaveStore(Database);
            run.Until(static () => Finds("Script/FatalFailure_Body"));
            Assert.Contains("Another game is playing", Assert.Single(run.TakeErrors()));
        }
        Assert.Equal(town, File.ReadAllBytes(Database));
    }

    /// <summary>And whoever doesn't want it finds all as it was.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WithoutACopyNobodyBeginsANewTown(bool hasCopy)
    {
        using (var run = SharedGardenTests.Start(_folder.Path, now: null))
            if (hasCopy) SharedGardenTests.Upload(run);
        if (!hasCopy) Directory.Delete(_folder.File("cloud"), recursive: true);
        Damage(Emptied);
        using var next = Start();
        next.Until(static () => Interface.FindText(Terms.Find("Script/Button_Exit")));
        next.Step(60);
        Assert.Equal(hasCopy, (bool)Interface.FindText(Terms.Find("UI/SaveData/Bring")));
        Finger.Press(Terms.Find("Script/Button_Exit"));
        Assert.True(FrameLoop.HasEnded);
        Assert.Equal(0, new FileInfo(Database).Length);
    }

    /// <summary>Each time a file comes or goes, the disk is as it would be if the game had ended there.</summary>
    [Theory]
    [InlineData(Emptied)]
    [InlineData(OneFile)]
    [InlineData(Gone)]
    public void WhenTheGameIsKilledMeanwhileItCanStillComeBack(string damage)
    {
        Play(hasName: false);
        Damage(damage);
        using var deaths = new TemporaryFolder();
        HashSet<string> states = [];
        using (var run = Start())
        {
            run.Until(static () => Finds("UI/SaveData/Bring"));
            run.Step(60);
            run.TakeErrors();
            // Files may come and go several times within one frame, so he looks at each line of
            // the log as well as at each step.
            EngineLog.Written += _ => Look();
            Press("UI/SaveData/Bring");
            for (; !Game.IsPlayable; run.Step(1)) Look();
        }
        // Fewer than 4 would mean that the steps in between weren't caught, and the deaths below
        // would prove little.
        Assert.InRange(states.Count, 4, 20);
        for (int death = 1; death <= states.Count; death++) AssertIsNotLost(deaths.File($"{death}"));

        void Look()
        {
            // The sorted paths are the key, so a change of content alone isn't a new state. Add
            // comes before the count is read: the first state is copied to folder 1, the second to
            // 2, and the loop above starts at 1 to match.
            if (states.Add(string.Join('|', Directory.GetFiles(_folder.Path, "*_db*", SearchOption.AllDirectories).Order()))) Copy(_folder.Path, deaths.File($"{states.Count}"));
        }
    }

    /// <summary>
    /// Tries one amount of free room after the other, each in its own folder, so that writing can
    /// break off at different points. Only with Plenty does the town come back; with less, the same
    /// files have to be there afterwards, and the town can still be had once there is room.
    /// </summary>
    [Fact]
    public void WithoutRoomItStaysWhereItIs()
    {
        using var disk = new SmallDisk();
        Play(hasName: false);
        Damage(Emptied);
        // Gives 0, 8, 16 and so on to 96, then 4000: 100 / 8 is 12, and one more for the 0.
        foreach (int room in Rooms(step: 8))
        {
            string folder = disk.File($"{room}");
            Copy(_folder.Path, folder);
            string[] files = Directory.GetFiles(folder, "*_db*", SearchOption.AllDirectories);
            disk.Fill(room);
            using (var run = Start(folder))
            {
                run.Until(static () => Finds("UI/SaveData/Bring"));
                run.Step(60);
                Press("UI/SaveData/Bring");
                run.Until(() => Game.IsPlayable || Interface.FindText(Terms.Say("Script/FatalFailure_Protected", folder)));
                Assert.Equal(room == Plenty, Game.IsPlayable);
                if (!Game.IsPlayable) Assert.Equal(files, Directory.GetFiles(folder, "*_db*", SearchOption.AllDirectories));
                run.TakeErrors();
            }
            // The check below starts a game that writes, so it needs the room again.
            disk.Clear();
            AssertIsNotLost(folder);
        }
    }

    /// <summary>He only has to make some.</summary>
    [Fact]
    public void AFirstStartWithoutRoomLeavesNoDamage()
    {
        using var disk = new SmallDisk();
        foreach (int room in Rooms(step: 25))
        {
            string folder = Directory.CreateDirectory(disk.File($"{room}")).FullName;
            disk.Fill(room);
            using (var run = Start(folder))
            {
                // With too little room the start may fail, with more it gets to the door; both
                // count. What matters is the next start, which has to work once the room is free.
                run.Until(static () => Game.HasFailed || Finds("ScreenUI/Loading/Enter"));
                disk.Clear();
                run.TakeErrors();
            }
            using var next = SharedGardenTests.Start(folder, now: null);
        }
    }

    /// <summary>What opens on his way in is closed there.</summary>
    [Theory]
    [InlineData(40)]
    [InlineData(60)]
    public void ANewcomerIsToldThatNothingIsSaved(int room)
    {
        using var disk = new SmallDisk();
        string folder = Directory.CreateDirectory(disk.File("town")).FullName;
        disk.Fill(room);
        using var run = Start(folder);
        run.Enter();
        run.Step(300);
        Assert.True(Finds("UI/SaveData/Trouble_Header"));
        disk.Clear();
        run.TakeErrors();
    }

    /// <summary>An older game may also have left an empty file in the middle of its very first start.</summary>
    [Theory]
    [InlineData(Gone, true)]
    [InlineData(Gone, false)]
    [InlineData(Emptied, false)]
    public void ANewTownBeginsWhereHeWantsOneAndNothingOldGoes(string damage, bool hasCopy)
    {
        Play(hasName: false);
        if (!hasCopy) Directory.Delete(_folder.File("cloud"), recursive: true);
        File.WriteAllText(Database + ".before", "an older town");
        Damage(damage);
        using (var run = Start())
        {
            run.Until(static () => Finds("Script/Button_BeginAnew"));
            run.Step(60);
            Assert.Equal(hasCopy, Finds("UI/SaveData/Bring"));
            Press("Script/Button_BeginAnew");
            run.Enter();
            Assert.NotEqual(77, Currencies.Emblems);
            Currencies.SetCurrencyAmount(CurrencyID.Emblems, 5, allowOverflowOfCap: true);
            run.Step(900);
            Assert.Equal(hasCopy, !QVSaveLoad.HasAccount); // or else the new town would take the old one's place there
        }
        // There has to be exactly one such file. It may have been moved, but not replaced or
        // joined by another.
        Assert.Equal("an older town", File.ReadAllText(Assert.Single(Directory.GetFiles(_folder.Path, "*.before", SearchOption.AllDirectories))));
        using var later = SharedGardenTests.Start(_folder.Path, now: null);
        Assert.Equal(5, Currencies.Emblems);
        // With a copy left, there are two towns now, and he is asked about them; without one, the
        // new town simply gets an account.
        later.Until(() => hasCopy ? UIManager.GetLastShowingUI() is UIPanelCloudDataMismatch : QVSaveLoad.HasAccount);
    }

    /// <summary>What was damaged goes, too. So nobody is asked about a town that he wanted to lose.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoeverHasSweptOutEverythingIsNew(bool hasName)
    {
        Play(hasName);
        Damage(Emptied);
        // Brings the town back first, which leaves the damaged database beside it. So there is
        // more to sweep out than one file.
        AssertIsNotLost(_folder.Path);
        using (var run = SharedGardenTests.Start(_folder.Path, now: null))
        {
            bool isGone = false;
            AccountDeletion.Begin(() => isGone = true, static () => Assert.Fail());
            run.Until(() => isGone);
            // Folders are counted too, so the cloud and the damaged database have to be gone. The
            // journal is left out, as SQLite may or may not have one just then.
            Assert.Equal(["kh_db.db"], Directory.GetFileSystemEntries(_folder.Path).Select(Path.GetFileName).Where(static it => it != "kh_db.db-journal")); // and the game may be killed now
            run.Step(300);
        }
        Assert.Empty(Directory.GetFileSystemEntries(_folder.Path));
        using var next = SharedGardenTests.Start(_folder.Path, now: null);
        Assert.NotEqual(77, Currencies.Emblems);
    }

    /// <summary>The one here would have to be kept beside it.</summary>
    [Fact]
    public void WithoutRoomNoOtherTakesItsPlace()
    {
        using var disk = new SmallDisk();
        string folder = disk.File("town");
        using var run = SharedGardenTests.Start(folder, now: null);
        SharedGardenTests.LogIn(run);
        run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
        SharedGardenTests.Upload(run);
        QVSaveLoad.RequestFirestoreGameData(QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: true));
        // Set after the upload, so the 5 are found only in the town here. If he still has them in
        // the end, the copy hasn't taken its place.
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, 5, allowOverflowOfCap: true);
        run.Until(static () => QVSaveLoad.FirestoreCloudData is { IsWhole: true, Meta: not null });
        // Filled once the whole copy has been read, so what fails is keeping the present town and
        // not the reading.
        disk.Fill(0);
        QVSaveLoad.TakeOverCloudCopy();
        run.Step(60);
        Assert.True(Finds("UI/SaveData/Trouble_Header"));
        Assert.Equal((true, 5), (Game.IsPlayable, Currencies.Emblems));
        disk.Clear();
        run.Step(120);
        Assert.NotEmpty(run.TakeErrors());
    }

    /// <summary>In kilobytes: up to 100, and once as much as he needs.</summary>
    static int[] Rooms(int step) => [.. Enumerable.Range(0, 100 / step + 1).Select(i => i * step), Plenty];

    /// <summary>He has 77 pennies, and the owl knows of them.</summary>
    void Play(bool hasName)
    {
        using var run = SharedGardenTests.Start(_folder.Path, now: null);
        if (hasName) SharedGardenTests.LogIn(run);
        // Lets the first upload finish, so that the one below is a new one that carries the 77.
        run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, 77, allowOverflowOfCap: true);
        SharedGardenTests.Upload(run);
    }

    /// <summary>An hour later, he has 88 there, and the owl knows of them.</summary>
    void PlayElsewhere(string folder)
    {
        Copy(_folder.Path, folder);
        using var run = SharedGardenTests.Start(folder, now: Clock.LocalDate.AddHours(1));
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, 88, allowOverflowOfCap: true);
        SharedGardenTests.Upload(run);
    }

    /// <summary>It is there at the next start, or the owl can bring it.</summary>
    static void AssertIsNotLost(string folder)
    {
        // Really plays in the folder, and so may change it: a town that needs the copy is brought
        // back there. If the question opens, he takes the copy, or else he just enters.
        using var run = Start(folder);
        run.Until(static () => Finds("UI/SaveData/Bring") || Finds("ScreenUI/Loading/Enter"));
        run.Step(60);
        Press(Finds("UI/SaveData/Bring") ? "UI/SaveData/Bring" : "ScreenUI/Loading/Enter");
        run.Until(static () => Game.IsPlayable);
        Assert.Equal(77, Currencies.Emblems);
        run.TakeErrors();
    }

    static bool Finds(string term) => Interface.FindText(Terms.Find(term));

    static void Press(string term) => Finger.Press(Terms.Find(term));

    /// <summary>
    /// Lays one folder over the other: files of the same name are replaced, those that are only in
    /// the target stay.
    /// </summary>
    static void Copy(string from, string to)
    {
        foreach (string file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }
    }

    GameRun Start() => Start(_folder.Path);

    static GameRun Start(string folder) => new(folder, world: () => OfflineWorld.Open(folder, static _ => { }));

    void Damage(string how)
    {
        if (how == Emptied) File.WriteAllBytes(Database, []);
        if (how == Gone) File.Delete(Database);
        if (how != OneFile) return;
        // A pooled connection would keep the file open after it is disposed, and the game that
        // starts next could find it in use.
        using var connection = new SqliteConnection($"Data Source={Database};Pooling=False");
        connection.Open();
        using var command = connection.CreateCommand();
        // The database itself stays sound. Just the data of the home level is cut to its first 40
        // characters or bytes, so the damage shows when that is read and not when the file is
        // opened.
        command.CommandText = $"UPDATE storage SET data = substr(data, 1, 40) WHERE file = '{Consts.LEVEL_HOME}'";
        command.ExecuteNonQuery();
    }
}
