/*
 * Checks when horns are handed out at home and on the island, when the island opens and when a
 * rested castle is announced. Two tests play a whole GameRun on a temporary folder; the others
 * restore the statics and call the manager alone. Progress lives in static state such as Prefs,
 * LocalDB and CurrentFog, so the steps within a test build on each other and can't be reordered.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class DemonIslandManagerTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void AMergeAtHomeFindsAHornUpToTenTimesADay()
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        var merged = DrawnObject.CreateInFreeCell("Green_Tree_1")!;
        // The dice are loaded, so chance plays no part: the first merge gives nothing only because
        // the flag set below is still missing. Twelve merges then give ten horns, the limit of a
        // day.
        LoadedDice.Put(.05);
        Assert.Equal(0, MergeAtHome(1));

        LocalDB.SetFlag(Consts.DIM_CompleteDragonPower, true);
        Assert.Equal(10, MergeAtHome(12));

        // A roll of .3 misses when four horns have dropped today. It hits with the count back at 0
        // and the mist at DI12.
        Prefs.SetInt(Consts.DIM_HornDropTimesToday, 4);
        LoadedDice.Put(.3);
        Assert.Equal(10, MergeAtHome(1));

        Prefs.SetInt(Consts.DIM_HornDropTimesToday, 0);
        DemonIslandManager.CurrentFog = FogGroupID.DI12;
        Assert.Equal(11, MergeAtHome(1));
        DemonIslandManager.CurrentFog = FogGroupID.DI12 + 1; // nothing is left that wants them
        Assert.Equal(11, MergeAtHome(1));

        // Returns the horns that exist in all, not those of this call, so an unchanged number
        // means that nothing dropped.
        int MergeAtHome(int times)
        {
            for (int i = 0; i < times; i++) DemonIslandManager.CreateHornAtGardenMatch(merged);
            game.Step(1);
            return DrawnObject.GetDefObject("DI_Item_Horn_1")?.Count ?? 0;
        }
    }

    /// <summary>Then others fall in their place, from castles and mines. The films have one row less.</summary>
    [Theory]
    [InlineData(FogGroupID.DI12, DiscoveryItemStateID.Discovered, true)]
    [InlineData(FogGroupID.DI12 + 1, DiscoveryItemStateID.Undiscovered, true)]
    [InlineData(FogGroupID.DI12 + 1, DiscoveryItemStateID.Discovered, false)]
    public void TheIslandGivesHornsForTheMistAndForTheBook(FogGroupID mist, DiscoveryItemStateID largest, bool hasHorns)
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        DemonIslandManager.CurrentFog = mist;
        MatchObjectDefinition.GetDefinition("DI_Item_Horn_3")!.m_islandDiscoveryState = largest;
        // Horns stay in the draws while either the mist or the book still wants them, and only the
        // third case takes them out. More than one draw must remain even then, so that something
        // else can fall.
        foreach (var draws in new[] { PiecesMakingDefinition.TryGetDefinition("MK_A1")!.PieceWeights, PiecesMineDefinition.TryGetDefinition("Mine_A1")!.StepPiecesRewards })
            Assert.Equal((true, hasHorns), (draws.Count > 1, draws.Elements.Exists(static it => it.Element == "DI_Item_Horn_1")));
        UIManager.Instance.OpenUIPanel(Component_Plume_VideoReward_Island.Path);
        game.Step(60);
        Assert.Equal(hasHorns ? 5 : 4, UIManager.GetLastShowingUI()!.SceneObject.GetAll<Component_Plume_VideoReward_Item>().Count());
        UIManager.Instance.CloseAllUI();
        game.Step(60);
        UIManager.Instance.OpenUIPanel(UIPanel_Rules_Horn.Path);
        game.Step(60);
        Assert.True((bool)Interface.FindText(Terms.Find(mist == FogGroupID.DI12 ? "UI/DemonIsland/Horn/Body" : "UI/Event/Island/Clear"))); // nobody is sent home for more
    }

    [Fact]
    public void TheIslandOpensOnceAndForAll()
    {
        FreshStatics.Restore();
        // 1799 is one short of the threshold. Once 1800 was loaded, falling back to 0 doesn't
        // close the island again.
        LocalDB.UpdateHomeDataBeforeEnterLevel(1799, 0, 0, 0);
        DemonIslandManager.LoadData();
        Assert.False(DemonIslandManager.IsOpen);
        LocalDB.UpdateHomeDataBeforeEnterLevel(1800, 0, 0, 0);
        DemonIslandManager.LoadData();
        LocalDB.UpdateHomeDataBeforeEnterLevel(0, 0, 0, 0);
        DemonIslandManager.LoadData();
        Assert.True(DemonIslandManager.IsOpen);
    }

    [Fact]
    public void HomeHearsOfACastleThatHasRested()
    {
        FreshStatics.Restore();
        // The reward is due at 17:00 local time, and the step of eight hours ends exactly then, so
        // the moment itself counts. With an offset of two hours, a comparison with UTC would still
        // fall short.
        Clock.Set(new(2027, 1, 4, 9, 0, 0, TimeSpan.FromHours(2)));
        DemonIslandManager.UpdateCastleTime("DI_A_StormPort_Max", Clock.LocalDate.AddHours(8));
        Assert.False(DemonIslandManager.HaveIslandRewardTip);
        Clock.Step(8 * 3600);
        Assert.True(DemonIslandManager.HaveIslandRewardTip);
    }
}
