/*
 * Sets creatures to work on small boards drawn as text and checks what becomes of plants, finds
 * and building sites. In the drawings f is a creature, g a plant, x a find, s a site and h a
 * house. Cells are counted from the left and from the bottom, so in a board of three rows the
 * first line is row 2. The player's hand is Press, Move, some frames and Lift, in that order.
 * Several tests switch Cheat_AllAutonomyOn off first, so that only the player's orders count.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>What creatures do by themselves, and what the player sends them to do.</summary>
public class WorkTests
{
    const int TenSeconds = 600;

    [Theory]
    [InlineData("in a level", false)]
    [InlineData("at home", true)]
    public void ItHarvestsByItselfAndBringsTheFindToAFreeCell(string where, bool isHome)
    {
        using var game = new HeadlessGame("fg...\n.....\n.....", isHome: isHome);
        game.Step(3 * TenSeconds);
        // The place stands on both sides only to name the case when it fails.
        Assert.Equal((where, true), (where, game.Board.Contains('x')));
        Assert.DoesNotContain(DrawnObject.GetAllDrawnObjects(), IsOffItsCell);
    }

    [Fact]
    public void WhereItIsDroppedItWorksAtOnceAndSomebodyElseMakesWay()
    {
        using var game = new HeadlessGame("f.g.f\n.....\n.....");
        Monster.Cheat_AllAutonomyOn = false;
        var (own, sent, plant) = (Monster.Monsters[0], Monster.Monsters[1], DrawnObject.Harvestables[0]);
        // The first creature takes the only plant of its own accord. That closes it to others who
        // come by themselves, but not to one whom the player sends.
        Assert.True(own.TryFindHarvestTarget());
        Assert.True(plant.HarvestSlotsAvailable(AutonomyLevelID.UserDirected));
        Assert.False(plant.HarvestSlotsAvailable(AutonomyLevelID.Autonomous));

        game.Press((4, 2));
        game.Move((2, 2));
        game.Step(20);
        game.Lift((2, 2));
        // Looked at right after the hand is lifted, without another frame: the first has already
        // given way, and the plant has no harvester but the one who was sent.
        Assert.Equal((MonsterStateID.Idle, sent), (own.MonsterState, Assert.Single(plant.m_harvesters)));
        Assert.Equal((MonsterStateID.Harvest, AutonomyLevelID.UserDirected), (sent.MonsterState, sent.AutonomyLevel));
    }

    /// <summary>There is no room for a second one, who would like company.</summary>
    [Fact]
    public void WhomThePlayerHasSentStaysAtHisWork()
    {
        using var game = new HeadlessGame("f.g.f\n.....\n.....");
        MatchObjectDefinition.Definitions["f"]!.MatchRecipe = new() { m_defaultOutput = new("x", new(1, 1)) };
        Monster.Cheat_AllAutonomyOn = false;
        foreach (var from in new[] { (4, 2), (0, 2) })
        {
            game.Press(from);
            game.Move((2, 2));
            game.Step(20);
            game.Lift((2, 2));
            // In the second round the creature sent first may fulfil this at once. The frames
            // after it give the two time to get in each other's way.
            game.Until(static () => Monster.Monsters.Exists(static it => it.BeingSubState_UseObjectState == BeingSubState_UseObjectStateID.UsingObject));
            game.Step(20);
        }
        Assert.Single(Monster.Monsters, static it => it.MonsterState == MonsterStateID.Harvest);
    }

    /// <summary>A resting plant looks like any other, so it has to tell.</summary>
    [Fact]
    public void WhoeverIsDroppedOnARestingPlantIsToldForHowLong()
    {
        using var game = new HeadlessGame("..g.f\n.....\n.....");
        Monster.Cheat_AllAutonomyOn = false;
        (DrawnObject.Harvestables[0].m_harvestTimeoutTimer = new()).Set(30);

        game.Press((4, 2));
        game.Move((2, 2));
        game.Step(20);
        // Holding the creature over the plant says nothing yet; the tip comes only when it is let
        // go.
        Assert.Empty(Tips());
        game.Lift((2, 2));
        game.Step(20);
        Assert.Single(Tips());
        Assert.Equal(MonsterStateID.Idle, Monster.Monsters[0].MonsterState);

        // Pressing on an empty cell takes the tip away.
        game.Press((0, 2));
        game.Step();
        Assert.Empty(Tips());
        game.Lift((0, 2));
        game.Step(60);

        DrawnObject.Harvestables[0].Tapped(); // once, or too slowly for a double tap
        game.Step(5);
        Assert.Single(Tips());

        static IEnumerable<SceneObject> Tips() => Board.InWorldUIRoot!.Children.Where(static it => it.Get<FloatingTips>());
    }

    /// <summary>Another plant is ripe, but that one was the player's choice.</summary>
    [Theory]
    [InlineData(8, true)]
    [InlineData(60, false)]
    public void WhoeverIsDroppedOnAPlantWaitsIfItRestsForAMomentOnly(int seconds, bool waits)
    {
        using var game = new HeadlessGame("..g.f\n.....\n....g");
        // The chosen plant is in the middle of the top row; the other, at the bottom right, is
        // ripe from the start.
        var (chosen, sent) = (Board.Instance.GetCell(2, 2)!.Occupant!, Monster.Monsters[0]);
        (chosen.m_harvestTimeoutTimer = new()).Set(seconds);
        game.Press((4, 2));
        game.Move((2, 2));
        game.Step(20);
        game.Lift((2, 2));
        // Waits up to 20 seconds for work to begin. Eight seconds of rest fit into that, so he
        // stays with the chosen plant; for sixty he goes to the other.
        for (int i = 0; i < 2 * TenSeconds && sent.MonsterState != MonsterStateID.Harvest; i++) game.Step();
        Assert.Equal((MonsterStateID.Harvest, waits), (sent.MonsterState, sent.ActionTarget == chosen));
    }

    [Fact]
    public void WhatSomebodyCarriesComesDownWhenItIsTouched()
    {
        using var game = new HeadlessGame("f....\n.....\n.....");
        Monster.Cheat_AllAutonomyOn = false;
        var find = DrawnObject.Create("x")!;
        Monster.Monsters[0].CarryAndDrop(find);
        game.Step();
        // The find was still in the creature's hands. The touch alone, with no move, has to give
        // it a cell and empty the hands.
        Input.Press(Globals.GetGripOf(find));
        game.Step();
        Assert.NotNull(find.m_metaCell);
        Assert.Null(Monster.Monsters[0].m_carryObject);
    }

    [Fact]
    public void ASiteBecomesWhatIsBuiltThereAndTheBuildersKeepTheirHandsOffWhileItIsHeld()
    {
        using var game = new HeadlessGame("f.s..\n.....\n.....", isHome: true);
        var site = DrawnObject.Buildables[0].Constructible!;
        Assert.True(Buildings.TryReserveABuildTarget(Monster.Monsters[0], AutonomyLevelID.Autonomous));
        // The hand must come when the building has begun, so this waits for the builder to be at
        // work.
        for (int i = 0; i < TenSeconds && Monster.Monsters[0].BeingSubState_UseObjectState != BeingSubState_UseObjectStateID.UsingObject; i++) game.Step();
        game.Press((2, 2));
        // Ten seconds in the player's hand don't finish the site; after it is let go, twenty are
        // enough.
        game.Step(TenSeconds);
        Assert.False(site.Done);
        game.Lift((2, 2));
        game.Step(2 * TenSeconds);
        Assert.Contains('h', game.Board);
    }

    [Fact]
    public void OnAFullBoardTheFindWaitsInAParcel()
    {
        using var game = new HeadlessGame("fx\nxx");
        // The cell on which the creature stands has no occupant yet, so this x fills the last
        // place. The next one can't be put down anywhere.
        DrawnObject.Create("x")!.PutOn(Board.Instance.GetMetaCell(0, 1, 1, 1)!);
        Monster.Monsters[0].CarryAndDrop(DrawnObject.Create("x")!);
        game.Step(TenSeconds);
        var parcel = Assert.Single(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs));
        Assert.Equal("x", Assert.Single(parcel.CustomLootBundle.GetAllListPrefabNames()));
        Assert.False(Monster.Monsters[0].m_carryObject);
    }

    [Fact]
    public void ItNeverWandersIntoTheFogOrTheSea()
    {
        using var game = new HeadlessGame("f..??\n..  ?\n...??");
        // Fixed numbers instead of chance, so that the walks are the same in each run.
        LoadedDice.Put(.05, .95, .4, .7, .2, .85, .6, .99, .3);
        for (int i = 0; i < 60; i++)
        {
            Monster.Monsters[0].SetToWander();
            for (int frame = 0; frame < TenSeconds && Monster.Monsters[0].MonsterState == MonsterStateID.Wander; frame++) game.Step();
            // The pattern also fails for null, so a position without a cell counts as a mistake
            // just like one in the fog.
            Assert.True(Board.Instance.GetCell(Monster.Monsters[0].Position2D) is { Fogged: false });
        }
    }

    /// <summary>Nothing is lost, nobody works more than he can, and whoever is tired finds his bed.</summary>
    [Fact]
    public void HalfAnHourInACampLeavesEverythingInOrder()
    {
        const int Minutes = 30, Creatures = 4;
        // Fourteen rows of sixteen give 224 free cells. Nobody clears the finds away, and up to
        // 160 are allowed for below, so the board can't fill up.
        string meadow = string.Join('\n', Enumerable.Repeat(new string('.', 16), 14));
        using var game = new HeadlessGame($"ffff.g.g.g.g.h..\n{meadow}", isHome: true);
        LoadedDice.Put(.3, .7, .1, .9, .5, .2, .8, .4, .6);
        int harvested = 0;
        GameActionHandler.OnAction += (what, _) => harvested += what == GameActionTypeID.HarvestTo ? 1 : 0;

        var rested = new HashSet<Monster>();
        for (int second = 0; second < Minutes * 60; second++)
        {
            // One second at a time; strength and beds are looked at after each.
            game.Step(60);
            foreach (var creature in Monster.Monsters)
                if (creature.HomeCurrentlyInside) rested.Add(creature);
            Assert.All(Monster.Monsters, static it => Assert.InRange(it.m_workCapacityLeft, 0, it.m_workCapacityInitial));
        }
        Assert.InRange(harvested, 60, 160);
        // As many finds lie there as were harvested, so none was lost or doubled. All four
        // creatures still exist, and each has been in the house at least once.
        Assert.Equal((harvested, Creatures, Creatures), (DrawnObject.GetDefObject("x")!.Count, Monster.NumMonsters, rested.Count));
        Assert.DoesNotContain(DrawnObject.GetAllDrawnObjects(), IsOffItsCell);
        // A place taken at a plant must belong to somebody who harvests there. A plant without a
        // list of users counts as having none.
        Assert.All(DrawnObject.Harvestables, static plant => Assert.Equal(plant.m_users?.Count ?? 0, plant.m_harvesters.Count));
    }

    /// <summary>
    /// Only things at rest that need a cell are judged. One is off its cell if it has none, if the
    /// cell names another occupant, or if it isn't exactly at the centre. Without a cell the first
    /// comparison is already true, so the centre is never asked of null.
    /// </summary>
    static bool IsOffItsCell(DrawnObject obj) =>
        obj.RequiresCellPlacement && obj.Idle && (obj.m_metaCell?.Anchor.Occupant != obj || obj.Position2D != obj.m_metaCell!.Center);
}
