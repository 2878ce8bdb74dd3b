namespace Corvalis.Brambleton.Tests;

/// <remarks>Where the player is when it comes, and what his clock says then.</remarks>
public sealed partial class StoreTests
{
    const string Pond = "daily_3", Egg = "Mystery_Egg_3";

    /// <summary>He pays in one moment, and it comes in another: five eggs and some dew, once.</summary>
    [Theory]
    [InlineData(Consts.LEVEL_HOME, true, false, 0)]
    [InlineData(Consts.LEVEL_HOME, false, false, 0)]
    [InlineData(Consts.LEVEL_HOME, false, true, 0)]
    [InlineData(Consts.LEVEL_START_1, true, false, 0)]
    [InlineData(Consts.LEVEL_START_1, false, true, 0)]
    [InlineData(Consts.LEVEL_HOME, true, false, 40)]
    [InlineData(Consts.LEVEL_HOME, true, false, -40)]
    public void ItComesWhereverHeIsAndWhateverHisClockSays(string place, bool comesByShip, bool isBoardFull, int days)
    {
        Begin();
        Game.GoodsShipOn = comesByShip;
        GoTo(place);
        while (isBoardFull && !Board.Instance.BoardTooFullFor()) DrawnObject.CreateInFreeCell("PlainGrass");
        int before = Currencies.Premium;
        QVSaveLoad.cloudDataWrittingToLocal = true;
        Buy(() => Billing.TryMakePurchase(PremiumCurrencyPackDefinition.Find(Pond)!));
        Clock.Set(new(Clock.UtcDate.AddDays(days), TimeSpan.Zero));
        QVSaveLoad.cloudDataWrittingToLocal = false;
        for (int i = 0; i < 3; i++)
        {
            AskTwice();
            GoTo(Consts.LEVEL_HOME);
            UIManager.Instance.CloseAllUI();
            _run!.Step(120);
            Assert.Equal((350, 5), (Currencies.Premium - before, CountEggs()));
            if (i == 1) Begin();
        }
    }

    /// <summary>Two questions are two orders, and each has its own answer.</summary>
    [Theory]
    [InlineData("okButton", "okButton", 2)]
    [InlineData("okButton", "redButton", 1)]
    [InlineData("redButton", "redButton", 0)]
    public void TwoOrdersAtOnceAreAnsweredOneByOne(string first, string second, int expected)
    {
        Begin();
        var pack = PremiumCurrencyPackDefinition.Find(Pond)!;
        int before = Currencies.Premium;
        Billing.TryMakePurchase(pack);
        Billing.TryMakePurchase(pack);
        foreach (string answer in (string[])[first, second])
        {
            _run!.Step(60);
            Interface.Find(answer)!.Tapped!();
        }
        AskTwice();
        Assert.Equal((350 * expected, 5 * expected), (Currencies.Premium - before, CountEggs()));
    }

    /// <summary>He says yes and is off, so that it comes while neither place stands.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(20)] // a ship is just about to show itself
    public void WhoLeavesWithAYesStillGetsIt(int frames)
    {
        Begin();
        int before = Currencies.Premium;
        Billing.TryMakePurchase(PremiumCurrencyPackDefinition.Find(Pond)!);
        _run!.Step(60);
        Interface.Find("okButton")!.Tapped!();
        _run.Step(frames);
        GoTo(Consts.LEVEL_START_1);
        GoTo(Consts.LEVEL_HOME);
        AskTwice();
        Begin();
        AskTwice();
        Assert.Equal((350, 5), (Currencies.Premium - before, CountEggs()));
    }

    /// <summary>On the board, in parcels and on ships.</summary>
    static int CountEggs() => (DrawnObject.GetDefObject(Egg)?.Count ?? 0)
        + DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs).Sum(static parcel => parcel.CustomLootBundle.Count)
        + GoodsShipManager.GetPerfabNameFromGoodsShip().Count(static it => it == Egg);

    void GoTo(string place)
    {
        if (Game.CurrentLevelID == place) return;
        Game.GoTo(place);
        _run!.Until(() => Game.IsPlayable && Game.CurrentLevelID == place);
    }
}
