/*
 * Opens the SQLite store on a temporary folder, writes through QVSaveLoad and Prefs, and opens it
 * again to see what has reached the disk. The manager that Open returns also serves the static
 * calls of QVSaveLoad and Prefs, so disposing it ends a run and the next Open begins another. Run
 * goes past the manager and reads or damages the database itself. Errors logged on the way gather
 * in _errors, which a test can require to be empty.
 */
using Microsoft.Data.Sqlite;

namespace Corvalis.Brambleton.Tests;

public sealed class QVSyncManagerTests : IDisposable
{
    readonly TemporaryFolder _folder = new();
    readonly LoggedErrors _errors;

    public QVSyncManagerTests()
    {
        // Prefs, Clock and the manager are reached through statics, which outlive a test, so they
        // are restored before this one uses them.
        FreshStatics.Restore();
        _errors = [];
    }

    public void Dispose()
    {
        _errors.Dispose();
        // A manager that is still open holds its database file, so it has to go before the folder
        // does.
        QVSyncManager.Instance?.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void PreferencesAndFilesOutliveARun()
    {
        using (Open())
        {
            Prefs.SetInt("coins taken", 5);
            Prefs.SetFloat("volume", .25f);
            QVSaveLoad.Save(new SaveData_ElvesBook { seenBreeds = ["Thistle"] }, QVSaveLoad.DRAGON_BOOK);
            Prefs.SetString("name", "Jörg");
        }
        // Empties the preferences in memory, so that the values below can come only from the
        // database.
        Prefs.Load(new Dictionary<string, object>());

        using var later = Open();
        Assert.Equal((5, .25f, "Jörg"), (Prefs.GetInt("coins taken"), Prefs.GetFloat("volume"), Prefs.GetString("name")));
        Assert.Equal(["Thistle"], QVSaveLoad.LoadDragonBook()!.seenBreeds);
        Assert.Null(QVSaveLoad.LoadTutorial());
        Assert.Empty(_errors);
    }

    [Fact]
    public void TheHomeCampIsNeitherEmptiedNorWrittenOverUnread()
    {
        var camp = new SaveData_Level { m_drawnObjectsData = [new() { m_guid = 1, m_prefabName = "Rose" }] };
        var newBeginning = new SaveData_Level { m_drawnObjectsData = [] };
        using (Open()) QVSaveLoad.SaveLevelData(camp, Consts.LEVEL_HOME);

        using (Open())
        {
            // This run hasn't read the home yet, so the new beginning is refused and the Rose is
            // still there. The loads that follow count as reading, which is why the same record is
            // accepted at the end.
            QVSaveLoad.SaveLevelData(newBeginning, Consts.LEVEL_HOME);
            Assert.Single(QVSaveLoad.LoadLevelData(Consts.LEVEL_HOME)!.m_drawnObjectsData!);
            // Even after reading, a record whose list was not set is refused, and so is clearing.
            // An empty list is another matter: it is a camp with nothing in it.
            QVSaveLoad.SaveLevelData(new(), Consts.LEVEL_HOME);
            QVSaveLoad.ClearLevelData(Consts.LEVEL_HOME);
            Assert.Single(QVSaveLoad.LoadLevelData(Consts.LEVEL_HOME)!.m_drawnObjectsData!);
            Assert.NotEmpty(_errors);

            QVSaveLoad.SaveLevelData(newBeginning, Consts.LEVEL_HOME);
            Assert.Empty(QVSaveLoad.LoadLevelData(Consts.LEVEL_HOME)!.m_drawnObjectsData!);
        }
    }

    [Fact]
    public void ANewPlayerGetsHisFirstFileOnce()
    {
        using (var saves = Open())
        {
            Assert.True(saves.IsEmpty && saves.LoadGameState());
            QVSaveLoad.SaveWorldMap(new() { m_mostRecentLevelID = "Level_1_2" });
        }
        using var later = Open();
        // The store isn't empty any more, so this call must not begin anew and replace the map
        // that was saved after the first one.
        Assert.True(later.LoadGameState());
        Assert.Equal("Level_1_2", QVSaveLoad.LoadWorldMap()!.m_mostRecentLevelID);
    }

    /// <summary>Beside the old rest, a new beginning of one file would be worse than none. A first start that was cut short has no home yet.</summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("DELETE FROM storage WHERE file = '_playerData'", false)]
    [InlineData("DELETE FROM storage WHERE file = '_ownedMonsters'", false)]
    [InlineData("DELETE FROM storage WHERE file = 'Level_Home_Ex'", false)]
    [InlineData("UPDATE storage SET data = '{}' WHERE file = 'Level_Home_Ex'", false)]
    [InlineData("UPDATE storage SET data = '{\"purse\": 9}' WHERE file = '_playerData'", false)]
    [InlineData("DELETE FROM storage WHERE file LIKE 'Level_Home_Ex%'", false)]
    [InlineData("DELETE FROM storage WHERE file LIKE 'Level_Home_Ex%' OR file = '_homeStats'", false)]
    [InlineData("DELETE FROM storage", false)]
    [InlineData("DELETE FROM storage WHERE file LIKE 'Level_Home_Ex%' OR file = '_homeStats'; DELETE FROM preferences", true)]
    public void WhoeverHasAHomeHasAllThatBelongsToIt(string damage, bool canPlay)
    {
        // Saves a whole home for the SQL to damage. The level, _homeStats and the preferences each
        // bear witness that there was one: with the first two deleted the answer is still false,
        // and so it is with the whole storage table emptied. Only when the preferences are gone as
        // well does it pass for a first start, even with other files left.
        using (new HeadlessGame(".", _folder.Path, isHome: true)) QVSaveLoad.AutoSaveLevel();
        if (damage != "") Run(damage);
        using var later = Open();
        Assert.Equal(canPlay, later.LoadGameState());
        QVSaveLoad.SaveTutorial(new());
        // Where play is refused, Flush has to fail as well, though the tutorial saved just now is
        // sound in itself.
        Assert.Equal(canPlay, later.Flush());
    }

    [Fact]
    public void OldSavesMoveInOnce()
    {
        Write("Level_1_2", new SaveData_Level { m_currentPoints = 7 });
        // The ending _TEMP is not part of the file's name in the store: this one is read back
        // below as the player data, with its 30 emblems.
        Write("_playerData_TEMP", new SaveData_PlayerData { m_emblems = 30 });
        // These two are written as bytes and not by a record's Write. Read back, they must give
        // one egg, Rose, and the number 3 for the purchase of Rose.
        File.WriteAllBytes(_folder.File("EggBank.txt"), [1, 0, 0, 0, 4, .. "Rose"u8]);
        File.WriteAllBytes(_folder.File("PurchaseHistory.txt"), [1, 0, 0, 0, 4, .. "Rose"u8, 3, 0, 0, 0]);
        File.WriteAllText(_folder.File("notes.txt"), "Buy milk");
        using (var saves = Open()) Assert.True(saves.LoadGameState());

        // Old saves leave the folder once they have moved in, but a text file that is no save
        // stays where it is.
        Assert.Equal([_folder.File("notes.txt")], Directory.GetFiles(_folder.Path, "*.txt"));
        using var later = Open();
        Assert.True(later.LoadGameState());
        Assert.Equal((7, 30), (QVSaveLoad.LoadLevelData("Level_1_2")!.m_currentPoints, QVSaveLoad.LoadPlayerData()!.m_emblems));
        Assert.Equal(["Rose"], QVSaveLoad.Load<SaveData_EggBank>("EggBank")!.m_eggs);
        Assert.Equal(3, QVSaveLoad.Load<SaveData_PurchaseHistory>("PurchaseHistory")!.PurchasedItems["Rose"]);

        void Write(string name, SaveRecord record)
        {
            using var writer = new QVBinaryWriter(File.Create(_folder.File($"{name}.txt")));
            record.Write(writer);
        }
    }

    [Fact]
    public void ForgettingAllSavesKeepsThePreferences()
    {
        using (Open())
        {
            Prefs.SetInt("age", 7);
            QVSaveLoad.SaveDragonBook(new());
            QVSyncManager.Instance!.ClearAllData();
            Assert.Null(QVSaveLoad.LoadDragonBook());
        }
        using var later = Open();
        // IsEmpty speaks of files alone: it is true although a preference is still stored.
        Assert.True(later.IsEmpty);
        Assert.Equal(7, Prefs.GetInt("age"));
    }

    [Fact]
    public void AnActionIsFollowedInItsOrderAndOnlyOnce()
    {
        var patch = new QVSyncObject();
        patch.SetValue((int)SyncData_Level.Keys.CurrentPoints, 8);
        using (Open())
        {
            // The order matters. Level_1_1 is written with 1 point and version 3 before the patch
            // sets the points to 8 and leaves the version, which gives (8, 3). Level_1_2 is
            // written and then cleared, so it is missing from the filenames.
            var action = new QVSyncAction(SyncType.Synchronous)
                .Add(new SyncAction_ReplaceFile("Level_1_1", new SaveData_Level { m_currentPoints = 1, m_mapVersion = 3 }))
                .Add(new SyncAction_ReplaceFile("Level_1_2", new SaveData_Level()))
                .Add(new SyncAction_PatchFile("Level_1_1", patch))
                .Add(new SyncAction_ClearFile("Level_1_2"));
            Assert.True(QVSyncManager.Instance!.ApplyActionToGameState(action));
            QVSaveLoad.SaveLevelData(new() { m_currentPoints = 9 }, "Level_1_3");
            // The same action is refused the second time, which logs the one error expected below,
            // and Level_1_3, saved in between, stays.
            Assert.False(QVSyncManager.Instance.ApplyActionToGameState(action));
        }
        using var later = Open();
        Assert.Equal(["Level_1_1", "Level_1_3"], later.GetFilenames().Order());
        Assert.Equal((8, 3), (QVSaveLoad.LoadLevelData("Level_1_1")!.m_currentPoints, QVSaveLoad.LoadLevelVersion("Level_1_1").version));
        Assert.Single(_errors);
    }

    [Fact]
    public void ADiskThatRefusesIsReportedUntilItIsWellAgain()
    {
        using (Open()) { }
        // The database itself refuses each insert whose data contains Thistle. The same file with
        // Rose in it goes through, and that is how the disk gets well again further down.
        Run("CREATE TRIGGER full BEFORE INSERT ON storage WHEN NEW.data LIKE '%Thistle%' BEGIN SELECT RAISE(ABORT, 'no room'); END");
        Clock.Set(DateTimeOffset.UnixEpoch, uptime: 0);
        using var saves = Open();
        var heard = new List<string>();
        // Only a failure that carries the trigger's text is noted by its code. Another one is
        // noted by its message and so breaks the comparison at the end.
        saves.OnSyncErrorEvent += (code, message) => heard.Add(message.Contains("no room") ? code : message);
        saves.OnConnectionWarningEvent += isLate => heard.Add(isLate ? "late" : "well");
        saves.OnConnectionErrorEvent += heard.Add;

        QVSaveLoad.SaveDragonBook(new() { seenBreeds = ["Thistle"] });
        Assert.False(saves.Flush());
        // The disk refuses through all eighteen looks, yet each warning or code may be heard only
        // once, not again at each look.
        for (int uptime = 1; uptime <= 18; uptime++) WatchAt(uptime);
        QVSaveLoad.SaveDragonBook(new() { seenBreeds = ["Rose"] });
        Assert.True(saves.Flush());
        WatchAt(19);
        // A change is waiting while the clock leaps from 19 to 900. The leap must not count as
        // time spent waiting for the disk, so nothing may follow "well".
        QVSaveLoad.SaveDragonBook(new());
        WatchAt(900); // the machine has slept
        Assert.Equal(["SAVE_FAILED", "late", "CNX_TIMEOUT", "CNX_WAITING", "well"], heard);
        Assert.True(saves.IsConnected);

        void WatchAt(double uptime)
        {
            Clock.Set(DateTimeOffset.UnixEpoch, uptime);
            saves.Watch();
        }
    }

    [Fact]
    public void AHomeThatIsGivenUpLeavesACopy()
    {
        using (Open()) QVSaveLoad.SaveLevelData(new() { m_drawnObjectsData = [] }, Consts.LEVEL_HOME);
        // Clearing the home is refused elsewhere, but this call does remove it and puts a copy
        // into the table unreadable. Each step has its own run, so the next one sees only what was
        // stored.
        using (Open()) QVSaveLoad.ForceDeleteCorruptedFile(Consts.LEVEL_HOME);
        using (Open()) Assert.False(QVSaveLoad.HasGameData(Consts.LEVEL_HOME));
        // SQLite's count comes back as a long, hence 1L.
        Assert.Equal(1L, Run("SELECT count(*) FROM unreadable WHERE file = 'Level_Home_Ex'"));
        Assert.True(QVSyncManager.EnableFileProtection);
        Assert.Empty(_errors);
    }

    [Fact]
    public void DevelopersCanEmptyAllButTheHome()
    {
        using var saves = Open();
        foreach (string level in (string[])[Consts.LEVEL_HOME, "Level_1_1"]) QVSaveLoad.SaveLevelData(new() { m_drawnObjectsData = [] }, level);
        QVSaveLoad.Save(new SaveData_PlayerData(), QVSaveLoad.PLAYER);
        // Without the debug flag nothing is cleared, and the three files stay. With it, the same
        // call leaves only the home.
        QVSaveLoad.ClearAllCache();
        Assert.Equal(3, saves.GetFilenames().Count());

        new SceneObject("Settings").Add<DebugSetting>().DebugGuideFlag = true;
        QVSaveLoad.ClearAllCache();
        Assert.Equal([Consts.LEVEL_HOME], saves.GetFilenames());
        Assert.Empty(_errors);
    }

    /// <summary>
    /// Gives the first value of the first row, or null when the statement returns no rows. Without
    /// pooling the connection lets go of the file when it is disposed, so that a manager or the
    /// clean-up can have it next.
    /// </summary>
    object? Run(string sql)
    {
        using var connection = new SqliteConnection($"Data Source={_folder.File("kh_db.db")};Pooling=False");
        connection.Open();
        using var command = connection.CreateCommand();
        command.CommandText = sql;
        return command.ExecuteScalar();
    }

    QVSyncManager Open() => QVSyncManagerSQLite.Open(_folder.Path);
}
