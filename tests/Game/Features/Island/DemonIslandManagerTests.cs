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
        LoadedDice.Put(.05);
        Assert.Equal(0, MergeAtHome(1));

        LocalDB.SetFlag(Consts.DIM_CompleteDragonPower, true);
        Assert.Equal(10, MergeAtHome(12));

        Prefs.SetInt(Consts.DIM_HornDropTimesToday, 4);
        LoadedDice.Put(.3);
        Assert.Equal(10, MergeAtHome(1));

        int MergeAtHome(int times)
        {
            for (int i = 0; i < times; i++) DemonIslandManager.CreateHornAtGardenMatch(merged);
            game.Step(1);
            return DrawnObject.GetDefObject("DI_Item_Horn_1")?.Count ?? 0;
        }
    }

    [Fact]
    public void TheIslandOpensOnceAndForAll()
    {
        FreshStatics.Restore();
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
        Clock.Set(new(2027, 1, 4, 9, 0, 0, TimeSpan.FromHours(2)));
        DemonIslandManager.UpdateCastleTime("DI_A_StormPort_Max", Clock.LocalDate.AddHours(8));
        Assert.False(DemonIslandManager.HaveIslandRewardTip);
        Clock.Step(8 * 3600);
        Assert.True(DemonIslandManager.HaveIslandRewardTip);
    }
}
