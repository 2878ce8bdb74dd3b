/*
 * Takes a dragon from home to a level, lets it in by a ladder and listens to the log, which tells
 * whether its position had to be corrected.
 */
namespace Corvalis.Brambleton.Tests;

public class LadderTests
{
    /// <summary>At home he stood where this level has only sea. Nobody has to correct that when he comes.</summary>
    [Fact]
    public void WhoeverComesUpALadderFromHomeIsOnTheBoardAtOnce()
    {
        using var game = new GameRun();
        game.Enter();
        // The home cell farthest from the origin, so that the old position is far out.
        DrawnObject.Create("Dragon_Crimson_1_Root")!.SetRootPosition(Board.Instance.AllCells.MaxBy(static it => it.Center.Length())!.Center);
        game.Step(60);
        Game.GoTo("Level_1_2");
        game.Until(static () => Game.CurrentLevelID == "Level_1_2" && Game.IsPlayable);
        var ladder = DrawnObject.CreateInFreeCell("Guest_Ladder")!;
        ladder.CreatedByMatch = true;

        List<string> corrections = [];
        // Listens during this one call only; corrections at other times don't count.
        EngineLog.Written += Listen;
        CustomCalls.Created_DragonPortal_Random(ladder);
        EngineLog.Written -= Listen;
        Assert.Empty(corrections);
        Assert.Equal(ladder.Position2D, Assert.Single(Monster.Monsters).Position2D);

        void Listen(LogLine line)
        {
            if (line.Text.StartsWith("Fixing a position")) corrections.Add(line.Text);
        }
    }
}
