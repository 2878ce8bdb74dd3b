using Corvalis.Brambleton.Offline;
using Microsoft.Data.Sqlite;

namespace Corvalis.Brambleton.Tests;

/// <summary>The disk has lost the town, but not the copy of it.</summary>
public sealed class DamagedTownTests : IDisposable
{
    const string Emptied = "emptied", OneFile = "one file";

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
        using (var run = SharedGardenTests.Start(_folder.Path, now: null))
        {
            if (hasName) SharedGardenTests.LogIn(run);
            run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
            Currencies.SetCurrencyAmount(CurrencyID.Emblems, 77, allowOverflowOfCap: true);
            SharedGardenTests.Upload(run);
        }
        Damage(damage);
        using (var run = Start())
        {
            run.Until(static () => Interface.FindText(Terms.Find("UI/SaveData/Bring")));
            run.Step(60);
            byte[] damaged = File.ReadAllBytes(Database);
            Interface.FindText(Terms.Find("UI/SaveData/Bring"))!.Around!.Tapped!();
            run.Until(static () => Game.IsPlayable);
            Assert.Equal(77, Currencies.Emblems);
            Assert.Equal(damaged, File.ReadAllBytes(Directory.GetFiles(_folder.Path, "kh_db.db", SearchOption.AllDirectories).Single(file => file != Database)));
            run.Step(600);
            Assert.Equal(damage == OneFile ? 1 : 0, run.TakeErrors().Length);
        }
        using var later = SharedGardenTests.Start(_folder.Path, now: null);
        Assert.Equal((77, hasName), (Currencies.Emblems, LocalDB.loginState == UserLoginState.Google));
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
        Interface.FindText(Terms.Find("Script/Button_Exit"))!.Around!.Tapped!();
        Assert.True(FrameLoop.HasEnded);
        Assert.Equal(0, new FileInfo(Database).Length);
    }

    GameRun Start() => new(_folder.Path, world: () => OfflineWorld.Open(_folder.Path, static _ => { }));

    void Damage(string how)
    {
        if (how == Emptied)
        {
            File.WriteAllBytes(Database, []);
            return;
        }
        using var connection = new SqliteConnection($"Data Source={Database};Pooling=False");
        connection.Open();
        using var command = connection.CreateCommand();
        command.CommandText = $"UPDATE storage SET data = substr(data, 1, 40) WHERE file = '{Consts.LEVEL_HOME}'";
        command.ExecuteNonQuery();
    }
}
