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
        Assert.Equal((where, true), (where, game.Board.Contains('x')));
        Assert.DoesNotContain(DrawnObject.GetAllDrawnObjects(), IsOffItsCell);
    }

    [Fact]
    public void WhereItIsDroppedItWorksAtOnceAndSomebodyElseMakesWay()
    {
        using var game = new HeadlessGame("f.g.f\n.....\n.....");
        Monster.Cheat_AllAutonomyOn = false;
        var (own, sent, plant) = (Monster.Monsters[0], Monster.Monsters[1], DrawnObject.Harvestables[0]);
        Assert.True(own.TryFindHarvestTarget());
        Assert.True(plant.HarvestSlotsAvailable(AutonomyLevelID.UserDirected));
        Assert.False(plant.HarvestSlotsAvailable(AutonomyLevelID.Autonomous));

        game.Press((4, 2));
        game.Move((2, 2));
        game.Step(20);
        game.Lift((2, 2));
        Assert.Equal((MonsterStateID.Idle, sent), (own.MonsterState, Assert.Single(plant.m_harvesters)));
        Assert.Equal((MonsterStateID.Harvest, AutonomyLevelID.UserDirected), (sent.MonsterState, sent.AutonomyLevel));
    }

    static bool IsOffItsCell(DrawnObject obj) =>
        obj.RequiresCellPlacement && obj.Idle && (obj.m_metaCell?.Anchor.Occupant != obj || obj.Position2D != obj.m_metaCell!.Center);
}
