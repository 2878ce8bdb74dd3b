using Corvalis.Brambleton.ElvesBook;

namespace Corvalis.Brambleton.Tests;

/// <remarks>What is shown as an aim can be had by those who play.</remarks>
public sealed partial class OfferTests
{
    /// <summary>Whoever has all packs of a feast gets the last one. Another flower comes every other day.</summary>
    [Theory]
    [InlineData(EventTypeID.CommonScoreCollection)]
    [InlineData(EventTypeID.FestivalScoreCollection)]
    public void AMonthsSavingsBuyAllPacksOfAFeast(EventTypeID feast)
    {
        const int Month = 2 + 30 / 2;
        Begin(Morning(1));
        Game.CurrentLevel!.Data.EventType = feast;
        foreach (var packs in (EventPacks[])[EventPacks.First, EventPacks.Second])
            Assert.InRange(packs.Paid.Sum(pack => packs.LeftOf(pack) * FlowersFor(pack.BillingID)), 1, Month);
    }

    /// <summary>They stand there for a day each, once their fogs have lifted: on these days, for somebody who plays for three quarters of an hour.</summary>
    [Fact]
    public void WhoeverSavesFromTheFirstDayOnTakesAllThreeHalfPackedChests()
    {
        Begin(Morning(1));
        int spent = 0;
        foreach (var (chest, day) in ((int, int)[])[(417, 4), (418, 7), (419, 11)]) Assert.InRange(spent += FlowersFor(chest), 1, 2 + (day - 1) / 2);
    }

    [Fact]
    public void EachGoldenRowOfThreeDaysCostsTheSame()
    {
        Begin(Morning(1));
        Assert.Single(((int[])[422, 438, 449]).Select(FlowersFor).Distinct());
    }

    /// <summary>The last size takes most of the stars that there are.</summary>
    [Fact]
    public void TheMoreStarsTheMorePopcorn()
    {
        Begin(Morning(1));
        Assert.Equal("1 2 2 3", string.Join(' ', new[] { 100, 101, 120, LevelDataManager.TotalStarsPossible * 4 / 5 }.Select(static stars =>
        {
            ConsoleCommands.SetStars(stars);
            return FreeVideoChest.ChestName[^1];
        })));
    }

    /// <summary>One fog that has just lifted is enough.</summary>
    [Fact]
    public void WhereMuchLandSleepsThereIsDaylightInsteadOfEggs()
    {
        int[] packs = [407, 408, 409, 410, 411, 412];
        Begin(Morning(1));
        Assert.DoesNotContain(packs, UIPanel_PrimaryPack.IsHighLandDeathHp);
        Board.Instance.GetFogArea(FogGroupID.K)!.Unfog();
        _run.Until(static () => !Board.Instance.GetFogArea(FogGroupID.K));
        Assert.All(packs, static id => Assert.True(UIPanel_PrimaryPack.IsHighLandDeathHp(id)));

        (UI_PrimaryPack_Btn.Progress, int small) = (2, packs[0]);
        Prefs.SetInt(Consts.PP_LastType, 1);
        Assert.True(PaidOffer.Of(small)!.IsOnShelf(PremiumCurrencyPackDefinition.FindByStoreId(small)!));
        ConsoleCommands.HealAllLand(); // while he thinks about it
        _run.Step(300);
        Assert.False(UIPanel_PrimaryPack.IsHighLandDeathHp(small));
        Billing.OnPaymentResult(VantorSdk.PaymentResult.Success, small);
        Assert.Equal(10, OnTheirWay("Life_Orb_5_Root"));
    }

    /// <summary>It has no turn of its own: what has shown itself the last time, too, makes way.</summary>
    [Theory]
    [InlineData(nameof(UI_PrimaryPack_Btn), nameof(UIPanel_ResourcePack))]
    [InlineData(nameof(UI_EndlessTreasure_Btn), nameof(UIPanel_PrimaryPack))]
    public void WhoeverMergesBramblingsIsOfferedMoreOfTheKind(string latest, string next)
    {
        const int Weeks = 2;
        Begin(Morning(16));
        MergeThree("Dragon_Sharp_1_Root");
        Prefs.SetString(Consts.Offer_Latest, latest);
        CommonUISystem.SkipsNews = false;
        string seen = "";
        _run.AfterFrame = () =>
        {
            if (UIManager.GetLastShowingUI() is OfferPanel panel) seen = panel.GetType().Name;
        };
        for (int week = 0; week < Weeks; week++)
        {
            LiveUntil(day: 8 + week, hours: 7 * 24);
            Play();
            ComeHome(); // by now he has heard of all that is free
        }
        Assert.Equal(next, seen);
    }

    void MergeThree(string creature)
    {
        for (int i = 0; i < 3; i++) DrawnObject.CreateInFreeCell(creature);
        _run.Step(120);
        Component_UIButtonEventHandler.DragonBookButton_Pressed();
        _run.Step(30);
        var view = Assert.IsType<ElvesBookView>(UIManager.GetLastShowingUI());
        var leader = Monster.Monsters.First(it => it.Definition.PrefabName == creature);
        view.Controller!.OnSwitchTab(view.GetTab(leader.Definition.m_locKey_Chain)!, forceSwitch: true);
        view.Controller.MergeConfirmed(view.Controller.Book.GetItem(leader.GUID)!);
        _run.Step(300);
    }

    static int FlowersFor(int billingId) => int.Parse($"{UIGlobal.GetPaymentDataByBillingId(billingId)!["price_amount"]}");
}
