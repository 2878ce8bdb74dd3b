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
        using var game = new HeadlessGame("........", isHome: true);
        Begin(seconds: 60);
        QVEventManager.RecieveEventCurrency(points, default);
        QVEventManager.RecieveEventCurrency(0, default);
        Assert.Equal(points, CountPrizes(game));
        Assert.Null(QVEventManager.ShouldShowUpSellPopup());

        Clock.Step(120);
        var record = new SaveData_PlayerData();
        QVEventManager.OnSave(record);
        QVEventManager.OnLoad(record);
        Assert.Equal(isMissed, QVEventManager.ShouldShowUpSellPopup() is not null);
    }

    /// <summary>The game ends between the spin and the tap that collects: the next one knows what was chosen, and gives it once.</summary>
    [Fact]
    public void WhatAPaidSpinHasDoubledWaitsForThePlayer()
    {
        using var game = new HeadlessGame("............", isHome: true);
        Begin(seconds: -9);
        QVEventManager.RecieveEventCurrency(5, default);
        int before = CountPrizes(game);
        Currencies.Credit(CurrencyID.Premium, 1000);
        var saved = QVEventManager.ShouldShowEventDoublePopup()!;
        saved.m_hasUserSeenDoubleOffer = true;
        Assert.True(new DoubledPrizes(saved).Spin(170));

        var next = new DoubledPrizes(QVEventManager.ShouldShowEventDoublePopup()!);
        Assert.Equal((1, 3), (next.SpinCount, Enumerable.Range(0, 5).Count(next.IsDoubled)));
        next.Collect();
        Assert.Equal(before + 3, CountPrizes(game));
        Assert.Null(QVEventManager.ShouldShowEventDoublePopup());
    }

    /// <summary>The first rule that fits says how many points a deed earns, and each other one multiplies them.</summary>
    [Theory]
    [InlineData("a", 6)]
    [InlineData("b", 3)]
    public void WhatADeedEarnsDependsOnTheThing(string name, int points)
    {
        using var game = new HeadlessGame("...", isHome: true);
        var rule = QVEventCustomData.Read("""{"action_reward":{"Action":2,"Multipliers":[{"PrefabName":"a","CurrencyMultiplier":2},{"CurrencyMultiplier":3}]}}""").action_reward!;
        Assert.Equal((GameActionTypeID.Match, points), (rule.Action, rule.PointsFor(DrawnObject.Create(name)!)));
    }

    [Fact]
    public void PointsArePaidInTheDearestThings()
    {
        var worth = new Dictionary<int, string> { [1] = "a", [5] = "b", [20] = "c" };
        Assert.Equal(["c", "c", "b", "a", "a"], QVGachaManager.GetCurrencyRewards(worth, 47, out int left));
        Assert.Equal(0, left);
    }

    /// <summary>The publisher still tells of an event that ended years ago. He is asked once more, and then believed.</summary>
    [Fact]
    public void AnEventThatIsLongOverShowsNothing()
    {
        using var game = new HeadlessGame("...", isHome: true);
        Clock.Set(new(2026, 5, 1, 12, 0, 0, TimeSpan.Zero));
        QVEventManager.LoadEvent();
        Assert.True(QVEventManager.IsEventLoaded());
        Assert.Equal(QVEventDefinition.EventState.Finished, QVEventManager.eventDefinition!.GetEventState());
        Assert.False(QVEventManager.DoesCurrentAndActiveEventExist());
        Assert.Null(QVEventManager.ShouldShowEventDoublePopup());
    }

    static void Begin(int seconds)
    {
        long now = new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds();
        GameSparksLiveEventRemoteAdapter.Published = new()
        {
            ID = "e", Name = "e", StartDateTimestamp = now - 9, EndDateTimestamp = now + seconds,
            RewardData = new("", [.. Enumerable.Range(1, 5).Select(static it => new LiveEventRewardTierRO(it, "a"))]),
            CustomData = new QVEventCustomData { level_name = Consts.LEVEL_HOME }.Write(),
        };
        QVEventManager.LoadEvent();
    }

    /// <summary>On the board, or in parcels there.</summary>
    static int CountPrizes(HeadlessGame game)
    {
        game.Step(60);
        return DrawnObject.GetAllDrawnObjects().Sum(static it => it.Definition.PrefabName == "a" ? 1 : it.HasCustomLoot ? it.CustomLootBundle.GetAllListPrefabNames().Count : 0);
    }
}
