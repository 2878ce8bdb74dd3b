/*
 * Covers what comes out of chests and parcels: how many things a tap releases, what happens when
 * the board is full, and what a parcel keeps, is worth and looks like. Chests are made from the x
 * on the board by MakeChest, while parcels come from LootOrb.Create or from wrapping a thing.
 * After a tap the tests step the game so that the loot can land, then read the board as text,
 * where P is a parcel.
 */
namespace Corvalis.Brambleton.Tests;

public class TapLootTests
{
    [Fact]
    public void ATapBringsOutWhatIsInsideAndTheLastTapUsesItUp()
    {
        using var game = new HeadlessGame("x...\n....");
        var chest = MakeChest(things: 2);
        game.Tap((0, 1));
        game.Step(120);
        // An object converts to false once it is destroyed, so this says that the chest is gone.
        Assert.False(chest);
        Assert.Equal(2, game.Board.Count(square => square == 'b'));
    }

    [Fact]
    public void WhatFindsNoRoomStaysInsideForTheNextTap()
    {
        using var game = new HeadlessGame("x.a");
        var chest = MakeChest(things: 2);
        game.Tap((0, 0));
        game.Step(120);
        // There is one free cell for two things. One b comes out, and the chest keeps its last tap
        // because the other is still inside.
        Assert.Equal(("xba", 1), (game.Board, chest.m_tapsLeft));

        Brambleton.Board.Instance.GetCell(2, 0)!.Occupant!.DestroyDrawnObject();
        game.Step(60);
        game.Tap((0, 0));
        game.Step(120);
        // Only the b left over comes out. It takes the cell just freed, and the chest's own cell
        // stays empty.
        Assert.Equal(".bb", game.Board);
    }

    [Fact]
    public void AParcelKeepsAThingAsItWas()
    {
        using var game = new HeadlessGame("a..");
        var thing = Brambleton.Board.Instance.GetCell(0, 0)!.Occupant!;
        ulong guid = thing.GUID;
        var parcel = thing.WrapIntoLootOrb(immediately: true)!;
        Globals.SwoopDropToFreeMetaCell(parcel);
        game.Step(60);
        // Wrapping has freed the first cell, so the parcel finds room just where the thing stood.
        Assert.Equal("P..", game.Board);

        parcel.TriggerTapBehavior();
        game.Step(120);
        Assert.Equal(1, game.Board.Count(square => square == 'a'));
        // The thing must be found under its old GUID; a fresh copy of the same kind would not do.
        Assert.Equal(guid, DrawnObject.GuidMap[guid]!.GUID);
    }

    [Fact]
    public void AHalfOpenedParcelIsWorthWhatIsLeft()
    {
        using var game = new HeadlessGame("..", isHome: true);
        foreach (var (kind, value) in new[] { ("a", 50), ("b", 7) })
            (MatchObjectDefinition.Definitions[kind]!.m_baseSellValue, MatchObjectDefinition.Definitions[kind]!.ItemLevel) = (value, value);
        var content = new LootBundle();
        content.AddPrefabLoots(["a", "b"]);
        var parcel = LootOrb.Create(content)!;
        Globals.SwoopDropToFreeMetaCell(parcel);
        game.Step(60);
        int whole = parcel.SellValue;

        parcel.TriggerTapBehavior();
        game.Step(120);
        // The parcel fills one of two cells, so the tap brings out only the a. The value falls
        // from 50 + 7 = 57 to the 7 of the b.
        Assert.Equal((57, 7), (whole, parcel.SellValue));
    }

    [Fact]
    public void AParcelOfATableHoldsWhatItDraws()
    {
        using var game = new HeadlessGame("..");
        var parcel = LootOrb.Create(LootTable.GetLoot_CreateIfNecessary("b")!, 2)!;
        Assert.Equal(["b", "b"], parcel.CustomLootBundle.GetAllListPrefabNames());
        // This parcel was never put on the board, so the test removes it by hand.
        parcel.DestroyDrawnObject_Immediate();
    }

    [Theory]
    [InlineData(1, 1, "Loot_Orb_1_Root", false)]
    [InlineData(2, 3, "Loot_Orb_3_Root", true)]
    [InlineData(20, 10, "Loot_Orb_6_Root", true)]
    public void TheMoreIsInAParcelTheFinerItIs(int firstLevel, int secondLevel, string art, bool hasFineSound)
    {
        using var game = new HeadlessGame("...");
        MatchObjectDefinition.Definitions["a"]!.ItemLevel = firstLevel;
        MatchObjectDefinition.Definitions["b"]!.ItemLevel = secondLevel;
        var content = new LootBundle();
        content.AddPrefabLoots(["a", "b"]);
        var parcel = LootOrb.Create(content)!;
        Assert.Equal(art, parcel.SceneObject.Get<LootOrb>()!.GetDesiredOrbSpritePrefabNameAndSetTapAudioOverrideIfNeeded());
        // Create takes the loot out of the bundle it is given, so content is empty afterwards and
        // can't fill a second parcel.
        Assert.Equal((hasFineSound, 0), (parcel.OnTapAudioOverride is not null, content.Count));
        parcel.DestroyDrawnObject_Immediate();
    }

    [Theory]
    [InlineData("x....", -1, "xb...")]
    [InlineData("xaa..", -1, "xaab.")]
    [InlineData("xaa..", 2, "xaa..")]
    public void WhatGrowsAroundAThingFindsTheNearestRoom(string before, int radius, string after)
    {
        using var game = new HeadlessGame(before);
        var owner = Brambleton.Board.Instance.GetCell(0, 0)!.Occupant!;
        // A radius of -1 sets no limit, so the b gets past two occupied cells to the third. Within
        // a radius of 2 both cells are taken, and nothing is dropped.
        LootTable.GetLoot_CreateIfNecessary("b").TryDropWithinRadius(owner, radius, useSwoop: true);
        game.Step(120);
        Assert.Equal(after, game.Board);
    }

    /// <summary>Makes the x at the left a chest with one tap, full of b.</summary>
    static DrawnObject MakeChest(int things)
    {
        var kind = MatchObjectDefinition.Definitions["x"]!;
        // Equal ends of the range take chance out of the number of things.
        kind.TapBehavior = new() { CreationCount_Range = new(things, things), DieOnTap = true };
        kind.TapBehavior.RewriteCreateOnTap("b");
        kind.NumTaps = new(1, 1);
        // The board must have an x on it, or there is no first entry to take.
        var chest = DrawnObject.DrawnObjectLists[kind]![0];
        // The chest was made before its kind got a number of taps, so its own counters have to be
        // set, too.
        chest.m_tapsLeft = chest.m_startingTaps = 1;
        return chest;
    }
}
