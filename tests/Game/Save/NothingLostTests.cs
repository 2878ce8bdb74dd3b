/*
 * Plays a small camp in a HeadlessGame, saves it to a temporary folder, then starts again on the
 * same folder and counts what has come back. Each game is disposed before the next one opens the
 * folder, so what a later game finds has gone through the save. xUnit makes a new instance for
 * each test, so no two tests share a folder.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Save, let something fail, start again, and count everything.</summary>
public sealed class NothingLostTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void AFullCampSurvivesFiftyStarts()
    {
        // The four cells are full, so the three things made below find no free one. After a start
        // the board must read the same, and the names in the parcels must add up to "a a a",
        // however many parcels hold them.
        const string Camp = "xx\nxx";
        using (var game = new HeadlessGame(Camp, _folder.Path, isHome: true))
        {
            for (int i = 0; i < 3; i++) DrawnObject.CreateInFreeCell("a");
            Save(game);
        }
        for (int start = 0; start < 50; start++)
        {
            using var game = new HeadlessGame(Camp, _folder.Path, isHome: true);
            // What one start loses or doubles is saved again here, so it adds up over the fifty
            // rounds.
            Save(game);
            var parcels = DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs);
            Assert.Equal((Camp, "a a a"), (game.Board, string.Join(' ', parcels.SelectMany(static it => it.CustomLootBundle.GetAllListPrefabNames()))));
        }
    }

    /// <summary>The game goes on where the player left it, and his card is shown there, too.</summary>
    [Fact]
    public void WondersAtHomeAreCountedFromAwayAfterARestart()
    {
        using (new HeadlessGame("bb.", _folder.Path, isHome: true))
        {
            // The category comes before RememberHome, which has to find both b's of the map as
            // wonders. The board away has none, so the 2 can come only from what was remembered.
            MatchObjectDefinition.GetDefinition("b")!.Categories.Add(CategoryID.Wonders);
            LocalDB.RememberHome();
        }
        using var away = new HeadlessGame("...", _folder.Path);
        Assert.Equal(2, LocalDB.CountWonders().GetValueOrDefault("b"));
    }

    /// <summary>Some games have wrapped a parcel into another one at each start, until nobody could read the save any more.</summary>
    [Fact]
    public void AParcelInManyParcelsIsOneAgain()
    {
        const int Deep = 60;
        using (var game = new HeadlessGame("...", _folder.Path))
        {
            var record = DrawnObject.Create_SaveData(MatchObjectDefinition.Definitions["b"]!)!;
            // Each round puts the record of the round before into a new parcel beside one "a".
            // After 60 rounds there are 60 a's and, in the innermost parcel, the single "b".
            for (int i = 0; i < Deep; i++)
            {
                var parcel = DrawnObject.Create_SaveData(MatchObjectDefinition.Definitions["Loot_Orb_1_Root"]!)!;
                (parcel.m_exists_customLootBundle, parcel.m_customLootData) = (true, new() { m_lootPrefabNames = ["a"], m_instanceLoot = [record] });
                record = parcel;
            }
            var level = Game.CurrentLevel!.GetSaveDataObject();
            level.m_drawnObjectsData = [record];
            QVSaveLoad.SaveLevelData(level, "Test");
        }
        using var later = new HeadlessGame("...", _folder.Path);
        string[] content = [.. Assert.Single(DrawnObject.GetAllDrawnObjects()).CustomLootBundle.GetAllListPrefabNames()];
        Assert.Equal((Deep, 1), (content.Count(static it => it == "a"), content.Count(static it => it == "b")));
    }

    /// <summary>Its kind is unknown for a while, or making it fails.</summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 3)]
    public void ACreatureThatCannotBeMadeWaitsInItsRecord(bool isUnknown, int complaints)
    {
        const string Camp = "ee...\n..e..";
        using (var game = new HeadlessGame(Camp, _folder.Path, isHome: true))
        {
            // The last line of the text is row 0, so the third e goes up from (2, 0) to stand
            // beside the two in row 1, and the three merge.
            game.Drag((2, 0), (2, 1));
            Save(game);
            if (isUnknown) MatchObjectDefinition.Definitions.Remove("f");
            else MatchObjectDefinition.Definitions["f"]!.Event_CreatedFunction = static _ => throw new InvalidOperationException("It doesn't want to.");
            // The record has to pass through three starts and saves that can't make the creature.
            // An unknown kind is passed over in silence, but a maker that throws is reported once
            // a start: 0 or 3.
            for (int start = 0; start < 3; start++)
            {
                Level.Open(new(Consts.LEVEL_HOME, BoardText.Read(Camp)));
                game.Step(2);
                Assert.Equal(0, Monster.NumMonsters);
                Save(game);
            }
            Assert.Equal(complaints, game.TakeErrors());
        }
        using var later = new HeadlessGame(Camp, _folder.Path, isHome: true);
        Assert.Equal((1, 1), (Monster.NumMonsters, DrawnObject.GetAllDrawnObjects().Count));
    }

    static void Save(HeadlessGame game)
    {
        // The steps give what is under way time to end. Flush must then succeed, so a failed write
        // shows up here and not as a loss after the next start.
        game.Step(60);
        QVSaveLoad.AutoSaveLevel();
        Assert.True(QVSyncManager.Instance!.Flush());
    }
}
