/*
 * Plays small headless boards to check what a tap on a collectable thing does to the wallet, to
 * the save list and to the board. A test rewrites the shared definition "x" with a strength and a
 * tap function found by name, sets the wallet, and then taps. Storage amounts must be written
 * before Currencies.Init, and the starting amount after it. Amounts and save data are mostly read
 * before a frame has run, the picture on the board after 120 frames. The last test skips the tap
 * and confirms the payment for a locked chest directly.
 */
using static Corvalis.Brambleton.CurrencyID;

namespace Corvalis.Brambleton.Tests;

public class PickupTests
{
    /// <summary>
    /// The thing is worth 10. Stone goes from 5 to 15 and the board ends empty; at 30 of 30 nothing
    /// is added and the "x" stays. Dew and energy go past 30: 30 becomes 40, and 38 becomes 48.
    /// </summary>
    [Theory]
    [InlineData("CustomCall_EmblemTapped", Emblems, 0, 10, ".")]
    [InlineData("CustomCall_EmblemTapped", Emblems, 30, 30, "x")] // a full purse leaves it where it is
    [InlineData("CustomCall_StoneTapped", Stone, 5, 15, ".")]
    [InlineData("CustomCall_StoneTapped", Stone, 30, 30, "x")]
    [InlineData("CustomCall_PremiumTapped", Premium, 30, 40, ".")]
    [InlineData("CustomCall_EnergyTapped", Energy, 38, 48, ".")]
    public void ADoubleTapPutsAThingIntoTheWalletOnce(string call, CurrencyID currency, int before, int after, string board)
    {
        using var game = new HeadlessGame("x");
        // Premium is left out, so its case runs without a storage amount set here.
        foreach (var held in new[] { Emblems, Stone, Energy }) Globals.CurrencyBaseStorageAmounts[held] = 30;
        Currencies.Init();
        // The overflow flag lets the energy case start at 38, above its storage amount of 30.
        Currencies.SetCurrencyAmount(currency, before, allowOverflowOfCap: true);
        var kind = MatchObjectDefinition.Definitions["x"]!;
        (kind.Strength, kind.TapBehavior) = (10, new() { Event_CustomTapFunction = Component_OnTapBehavior.FindCall(call) });

        // No frame runs between the two taps, so the second one arrives before the board has had
        // time to take the thing away. Paying on both would give 20 instead of 10.
        for (int i = 0; i < 2; i++)
        {
            game.Press((0, 0));
            game.Lift((0, 0));
        }
        Assert.Equal(after, Currencies.GetCurrencyAmount(currency));
        Assert.Equal(board == "x" ? 1 : 0, DrawnObject.GetSaveList().Count); // else it would be there again, and in the wallet
        game.Step(120);
        Assert.Equal(board, game.Board);
    }

    /// <summary>Whoever only wants to read its name doesn't lose it.</summary>
    [Theory]
    [InlineData("b", 1)]
    [InlineData("c", 0)]
    public void ATapLeavesABrickThatTheLevelIsWonWith(string wanted, int left)
    {
        // The level is won with one "b" or one "c". Below, "x" and "b" are put into the same
        // chain, at positions 1 and 4, while "c" is not. So "x" can still grow into what is wanted
        // in the first case, and the first tap leaves it.
        using var game = new HeadlessGame("x", prepare: level => (level.LevelCompletion_PrefabName, level.LevelCompletion_PrefabAmount) = (wanted, 1));
        Globals.CurrencyBaseStorageAmounts[Stone] = 30;
        Currencies.Init();
        Currencies.SetCurrencyAmount(Stone, 0, allowOverflowOfCap: true);
        var kind = MatchObjectDefinition.Definitions["x"]!;
        (kind.Strength, kind.Categories, kind.TapBehavior) = (1, [CategoryID.StoneBricks], new() { Event_CustomTapFunction = Component_OnTapBehavior.FindCall("CustomCall_StoneTapped") });
        (kind.m_locKey_Chain, kind.ChainPosition) = ("Bricks", 1);
        (MatchObjectDefinition.Definitions["b"]!.m_locKey_Chain, MatchObjectDefinition.Definitions["b"]!.ChainPosition) = ("Bricks", 4);

        Board.Instance.GetCell(0, 0)!.Occupant!.Tapped();
        game.Step(120);
        // For "b" this is one thing left and no stone, for "c" nothing left and one stone.
        Assert.Equal((left, 1 - left), (DrawnObject.GetSaveList().Count, Currencies.GetCurrencyAmount(Stone)));
        // A second tap on the spared brick does collect it, so both cases end with one stone.
        if (left == 1) Board.Instance.GetCell(0, 0)!.Occupant!.Tapped();
        Assert.Equal(1, Currencies.GetCurrencyAmount(Stone));
    }

    /// <summary>However soon the game ends, and even if the board is full.</summary>
    [Theory]
    [InlineData("xab\ncda\nbcd")]
    [InlineData("xab\n.da\nbcd")]
    public void WhatDoesntFitIntoThePurseIsSavedAtOnce(string board)
    {
        using var game = new HeadlessGame(board);
        Globals.CurrencyBaseStorageAmounts[Emblems] = 30;
        Currencies.Init();
        // 25 in the purse and 31 from the thing make 56. The purse takes 5 up to its 30, and 26
        // are left over.
        Currencies.SetCurrencyAmount(Emblems, 25, allowOverflowOfCap: true);
        var kind = MatchObjectDefinition.Definitions["x"]!;
        (kind.Strength, kind.TapBehavior) = (31, new() { Event_CustomTapFunction = Component_OnTapBehavior.FindCall("CustomCall_EmblemTapped") });
        (MatchObjectDefinition.Definitions["Magic_Coin_Overflow"] = MatchObjectDefinition.Definitions["b"]!).UsesDynamicStrength = true;

        game.Press((0, 2));
        game.Lift((0, 2));
        // Read straight after the tap, with no frame in between. The 26 may lie in the saved thing
        // itself or in the first loot that it carries, so the loot is looked at first and the
        // thing is the fallback.
        Assert.Equal((30, 26), (Currencies.Emblems, DrawnObject.GetSaveDataForAllDrawnObjects().Max(static it => (it.m_customLootData?.m_instanceLoot?[0] ?? it).m_dynamicStrength)));
        game.Step(120);
        // By now whatever was made for the rest has to be visible on the board, not just present
        // in the save.
        Assert.All(DrawnObject.GetAllDrawnObjects(), static it => Assert.True(it.SceneObject.Active));
    }

    /// <summary>
    /// The chest costs 10 less the reduction. With 3 off it costs 7 and 3 dew remain. A reduction
    /// of 99 exceeds the price: nothing is charged, the chest stays shut and one error is logged,
    /// just as when 9 dew are too few for 10.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 0, 1, 0)]
    [InlineData(10, 3, 3, 1, 0)] // what was watched for it makes it cheaper
    [InlineData(10, 99, 10, 1, 1)]
    [InlineData(9, 0, 9, 0, 1)]
    public void ALockedChestOpensForItsPrice(int dew, int reduced, int left, int timesOpened, int errors)
    {
        using var game = new HeadlessGame("x", isHome: true);
        var kind = MatchObjectDefinition.Definitions["x"]!;
        int opened = 0;
        (kind.NumTaps, kind.TapBehavior) = (new(3, 3), new() { OnTapGemCost = 10, Event_CustomTapFunction = _ => opened++ });
        Currencies.SetCurrencyAmount(Premium, dew, allowOverflowOfCap: true);
        var chest = Board.Instance.GetCell(0, 0)!.Occupant!;
        chest.m_tapsLeft = 3;
        // The reduction is kept under the chest's own GUID, so the chest must exist before the key
        // can be built.
        Prefs.SetInt($"ReduceOpenChestCost_{chest.GUID_String}", reduced);

        chest.TapPaymentConfirmed();
        Assert.Equal(left, Currencies.Premium);
        Assert.Equal((timesOpened, errors), (opened, game.TakeErrors()));
    }
}
