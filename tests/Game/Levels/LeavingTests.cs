/*
 * Checks what is kept when the player leaves a place or the game ends in the middle of something.
 * A GameRun plays over a temporary folder, and disposing of it stands for quitting. A second
 * GameRun over the same folder, or over the copy that a PulledPlug left, stands for the next
 * start, and its state is compared with what the first run had.
 */
namespace Corvalis.Brambleton.Tests;

public class LeavingTests
{
    [Fact]
    public void WhoeverQuitsBeforeTheNextPlaceStandsFindsHisGardenAsItWas()
    {
        using var folder = new TemporaryFolder();
        int things;
        using (var run = new GameRun(folder.Path))
        {
            run.Enter();
            run.Step(60);
            things = Board.Instance.GetObjectsSaveData().Count;
            Game.LoadLevel(Consts.LEVEL_START_1);
            // Stops in the gap in which the board belongs to no level. Quitting here must not save
            // that board over the garden.
            run.Until(static () => Board.Instance.m_ownerLevel is null);
        }
        using var next = new GameRun(folder.Path);
        next.Enter();

        // With an empty garden 0 would equal 0 and prove nothing.
        Assert.NotEqual(0, things);
        Assert.Equal(things, Board.Instance.GetObjectsSaveData().Count);
    }

    /// <summary>Each exit makes the way back dearer.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverQuitsOnTheWayHomeHasLeftOnce(bool isOnTheWay)
    {
        using var folder = new TemporaryFolder();
        using (var run = new GameRun(folder.Path))
        {
            run.Enter();
            Game.LoadLevel(Consts.LEVEL_START_1);
            run.Until(static () => Game.IsPlayable && Game.CurrentLevelID == Consts.LEVEL_START_1);
            // No step follows, so the run ends before home is loaded. Asking to leave and quitting
            // together make 1 exit, not 2.
            if (isOnTheWay) Game.Request_LoadHome();
        }
        using var next = new GameRun(folder.Path);
        next.Enter();
        Assert.Equal(1, LevelDataManager.LevelData[Consts.LEVEL_START_1].TimesExitedWithoutEnd);
    }

    [Theory]
    [InlineData("he leaves")]
    [InlineData("he quits")]
    [InlineData("the plug is pulled")]
    public void DaylightOnItsWayArrivesThoughThePlayerIsGone(string end)
    {
        const string Beam = "Life_Particle_1_Root";
        const int Beams = 3;
        float asleep;
        using var folder = new TemporaryFolder();
        var plug = new PulledPlug(folder);
        using (var run = new GameRun(folder.Path))
        {
            run.Enter();
            run.Step(60);
            DrawnObject.Create(Beam)!.DestroyDrawnObject(DeathReasonID.ReachedTarget); // some are used again
            for (int i = 0; i < Beams; i++) DrawnObject.Create(Beam)!.SetRootPosition(Board.Instance.EmptyLivingCells[0].Center);
            run.Step(5);
            // Measured while the beams are still under way; one that had arrived before would be
            // missing from the difference.
            asleep = Sleep;
            // The run goes on after this, and only the last case starts from the copy.
            plug.Pull();
            if (end == "he leaves")
            {
                Game.LoadLevel(Consts.LEVEL_START_1);
                run.Until(static () => Game.IsPlayable && Game.CurrentLevelID == Consts.LEVEL_START_1);
                Game.LoadLevel(Consts.LEVEL_HOME);
                run.Until(static () => Game.IsPlayable && Game.InHomeCampArea);
                AssertThatItArrives(run);
                return;
            }
        }
        using var next = new GameRun(end == "he quits" ? folder.Path : plug.Left[0]);
        next.Enter();
        AssertThatItArrives(next);

        void AssertThatItArrives(GameRun run)
        {
            run.Until(static () => DrawnObject.GetDefObject(Beam) is not { Count: > 0 });
            // Sleep falls by exactly three beams' strength, so none is lost and none arrives
            // twice.
            Assert.Equal(Beams * MatchObjectDefinition.Definitions[Beam]!.Strength, asleep - Sleep);
        }
    }

    /// <summary>
    /// A cell that wakes leaves DeadCells and so adds nothing more.
    /// </summary>
    static float Sleep => Board.Instance.DeadCells.Sum(static cell => cell.DeathComponent!.HP_Target);
}
