namespace Corvalis.Brambleton.Tests;

/// <remarks>What waits for its time, or has had it. Woken up, it goes like all others.</remarks>
public sealed partial class OfferTests
{
    const string OldShelf = Component_UIPanel_EndlessTreasure.Path;

    [Theory]
    [InlineData(UIPanel_EnergyGift.Path, "Pocket money: ???", 0)]
    [InlineData(UIPanel_EnergyGift.Path, "Pocket money: ???", 3)]
    [InlineData(UIPanel_NewbieGift.Path, "Pocket money", 0)]
    [InlineData(UIPanel_NewbieGift.Path, "Pocket money", 2 * 24 - 8)]
    public void WhatHasWokenUpGoesWithItsTimeOrWhenItIsBought(string offer, string price, int hours)
    {
        Begin(Morning(13));
        ConsoleCommands.WakeOffers();
        Assert.True(OpenWindow(offer));
        if (hours > 0) PassHours(hours);
        else Assert.True(Press(price) && Press("Yes, please"));
        CloseAll();
        Assert.Equal(hours > 0 ? 0 : 1, InnerMetrics.NumPurchasesMade);
        Assert.False(OpenWindow(offer));
        ComeAgain();
        Assert.False(OpenWindow(offer));
    }

    /// <summary>Behind its last step, the last three come again.</summary>
    [Fact]
    public void TheOlderShelfNeverEnds()
    {
        const int Steps = 27, Again = 3, Paid = 8;
        Begin(Morning(13));
        for (int i = 0; i < Steps + Again; i++)
        {
            if (i % 10 == 0) ComeAgain();
            Assert.True(OpenWindow(OldShelf) && TakeNext());
            CloseAll();
        }
        Assert.Equal(Paid + 1, InnerMetrics.NumPurchasesMade);
        Assert.True(OpenWindow(OldShelf));
        Assert.Equal(Steps - Again, Prefs.GetInt(Consts.ET_ItemBuyIndex));
    }

    /// <summary>A window tells him what he has got; the shelf moves up behind it when he has read that.</summary>
    [Fact]
    public void TheShelfGoesOnWithoutABoat()
    {
        Begin(Morning(13));
        Game.GoodsShipOn = false;
        Assert.True(Open("shelf") && TakeNext() && TakeNext() && TakeNext());
        Assert.True(Press("Lovely") && TakeNext());
        Assert.Equal(4, UI_EndlessTreasure_Btn.Index);
    }

    [Fact]
    public void WhatEndsSoonBringsWhatItShows()
    {
        Begin(Morning(13));
        foreach (var pack in (TimeLimitedData?[])[TimeLimitedPackData.GetPos1Data, TimeLimitedPackData.GetPos2Data])
        {
            Billing.PayWithPayload(pack!.Goods);
            _run.Step(60);
            Assert.True(Press("Yes, please"));
        }
        Assert.Equal((450 + 70, 4), (Currencies.Premium, OnTheirWay()));
    }

    /// <summary>His window goes as soon as he is paid, so that nobody pays him twice. His first eggs are there already.</summary>
    [Fact]
    public void TheNeighbourIsPaidOnce()
    {
        Begin(Morning(13));
        Assert.True(OpenWindow(UIPanel_MergeAssist_Subscribe.Path) && Press("Pocket money") && Press("Yes, please"));
        Assert.False(UIManager.GetUIByPrefabName(UIPanel_MergeAssist_Subscribe.Path));
        Assert.Equal((3, false), (OnTheirWay(TidyNeighbour.EggsOfTheDay.BundleItemID), TidyNeighbour.ClaimToday()));
    }

    /// <summary>He has too little pluck for what the neighbour does for nothing.</summary>
    [Fact]
    public void WhoeverPaysTheNeighbourFindsHimAtOnceAndOnTheNextDay()
    {
        Begin(Morning(13));
        DrawnObject.TotalDragonPower = 3;
        Assert.False(Interface.Find(nameof(Hud.mergeAssistantBtn)));
        Assert.True(OpenWindow(UIPanel_MergeAssist_Subscribe.Path) && Press("Pocket money") && Press("Yes, please"));
        CloseAll();
        _run.Step(10 * Clock.Rate);
        Assert.True(OpensNeighbour());
        ComeAgain();
        DrawnObject.TotalDragonPower = 3;
        Assert.True(OpensNeighbour());

        bool OpensNeighbour()
        {
            CloseAll();
            _run.Step(5 * Clock.Rate);
            if (!Interface.Find(nameof(Hud.mergeAssistantBtn))) return false;
            Hud.mergeAssistantBtn.SceneObject.GetAll<UIButton>().First().Tapped!();
            _run.Step(60);
            return UIManager.GetUIByPrefabName(UIPanelMergeAssistant.Path);
        }
    }

    /// <returns>Whether it is still there after a moment.</returns>
    bool OpenWindow(string path)
    {
        UIManager.Instance.OpenUIPanel(path);
        _run.Step(180);
        return UIManager.GetUIByPrefabName(path);
    }
}
