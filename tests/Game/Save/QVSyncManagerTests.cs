namespace Corvalis.Brambleton.Tests;

public sealed class QVSyncManagerTests : IDisposable
{
    readonly TemporaryFolder _folder = new();
    readonly LoggedErrors _errors;

    public QVSyncManagerTests()
    {
        FreshStatics.Restore();
        _errors = [];
    }

    public void Dispose()
    {
        _errors.Dispose();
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
            QVSaveLoad.SaveLevelData(newBeginning, Consts.LEVEL_HOME);
            Assert.Single(QVSaveLoad.LoadLevelData(Consts.LEVEL_HOME)!.m_drawnObjectsData!);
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
        Assert.True(later.LoadGameState());
        Assert.Equal("Level_1_2", QVSaveLoad.LoadWorldMap()!.m_mostRecentLevelID);
    }

    [Fact]
    public void OldSavesMoveInOnce()
    {
        Write("Level_1_2", new SaveData_Level { m_currentPoints = 7 });
        Write("_playerData_TEMP", new SaveData_PlayerData { m_emblems = 30 });
        File.WriteAllText(_folder.File("notes.txt"), "Buy milk");
        using (var saves = Open()) Assert.True(saves.LoadGameState());

        Assert.Equal([_folder.File("notes.txt")], Directory.GetFiles(_folder.Path, "*.txt"));
        using var later = Open();
        Assert.True(later.LoadGameState());
        Assert.Equal((7, 30), (QVSaveLoad.LoadLevelData("Level_1_2")!.m_currentPoints, QVSaveLoad.LoadPlayerData()!.m_emblems));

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
        Assert.True(later.IsEmpty);
        Assert.Equal(7, Prefs.GetInt("age"));
    }

    QVSyncManager Open() => QVSyncManager.Open(_folder.Path);
}
