using Corvalis.Module.Services.GameBackend.LiveEvent;

namespace Corvalis.Brambleton.Tests;

public class LiveEventTests
{
    /// <summary>What is exactly enough for a prize gives it; only the last one wants a point more.</summary>
    [Theory]
    [InlineData(0, 0, 0, 10)]
    [InlineData(10, 1, 0, 15)]
    [InlineData(44, 2, 19, 20)]
    [InlineData(45, 2, 20, 20)]
    [InlineData(46, 3, 20, 20)]
    public void PointsOpenPrizesOneAfterTheOther(int points, int level, int done, int wanted) =>
        Assert.Equal(new(level, done, wanted), QVEventProgress.Of([10, 25, 45], points));

    /// <summary>Prizes are paid once; what is saved of the event outlives it, and its farewells are for those who came far.</summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void AnEventPaysItsPrizesAndIsRemembered(int points, bool isMissed)
    {
        using var game = new HeadlessGame("...", isHome: true);
        long now = new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds();
        LiveEventGBSModule.Published = null;
        QVEventManager.OnEventSuccess(new("e", "e", "", now - 9, now + 60, [.. Enumerable.Range(1, 5).Select(static it => new LiveEventRewardTierRO(it, "a"))], new() { level_name = Consts.LEVEL_HOME }));
        QVEventManager.RecieveEventCurrency(points, default);
        QVEventManager.RecieveEventCurrency(0, default);
        Assert.Equal(points, GoodsShipManager.AllShipDataList.Sum(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)!.dataList.Count));
        Assert.Null(QVEventManager.ShouldShowUpSellPopup());

        Clock.Step(120);
        var record = new SaveData_PlayerData();
        QVEventManager.OnSave(record);
        QVEventManager.OnLoad(record);
        Assert.Equal(isMissed, QVEventManager.ShouldShowUpSellPopup() is not null);
    }
}
