/*
 * Puts each lesson in the tutor data through four kinds of player: one who does as he is shown,
 * one who meets it before the others, one who quits at each new place, and one who does nonsense.
 * Begin opens a game on a temporary folder, clears the fog and starts the lesson. Newcomer or
 * Fumbler then plays it, and the tests check that the lesson is no longer pending.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Whatever a lesson is about, and whatever the player makes of it: it ends, and everything is his again.</summary>
public class EveryLessonTests
{
    static readonly FogGroupID[] Lifted = [FogGroupID.A, FogGroupID.B0, FogGroupID.B, FogGroupID.C, FogGroupID.D];
    static readonly FogGroupID[] LiftedOnIsland = [FogGroupID.DI2, FogGroupID.DI3, FogGroupID.DI4, FogGroupID.DI5];

    /// <summary>
    /// The keys must also be names in TutorStep, since Enum.Parse throws on any other.
    /// </summary>
    public static TheoryData<string> Lessons => [.. UI_TutorData.GetData()!.Keys];

    [Theory]
    [MemberData(nameof(Lessons))]
    public void ItEndsForWhoeverDoesWhatItShows(string lesson)
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder, lesson);
        Assert.Equal(lesson, $"{UI_TutorManager.currentTutorStep}");
        var (place, since) = ("", Clock.Frame);
        Assert.False(Newcomer.Learn(game, IsStuck));
        AssertThatItIsOver(game, lesson);

        bool IsStuck() // before it would be ended for him
        {
            // A new place starts the count again, so only 25 seconds at one and the same place
            // count as stuck. An empty place never does.
            if (place != Newcomer.Place) (place, since) = (Newcomer.Place, Clock.Frame);
            return place != "" && Clock.Frame > since + 25 * Clock.Rate;
        }
    }

    /// <summary>Nothing of what should come before was learnt; that follows.</summary>
    [Theory]
    [MemberData(nameof(Lessons))]
    public void ItMayComeFirst(string lesson)
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder, lesson);
        // The lesson itself is among these keys too. Others may therefore follow it, which is why
        // Learn has a second turn below.
        foreach (string other in UI_TutorData.GetData()!.Keys) UI_TutorManager.UpdateTutorState(other, isPending: true);
        Newcomer.Learn(game);
        CommonUISystem.FreeWhoeverWaits();
        Newcomer.Learn(game);
        AssertThatItIsOver(game, lesson);
    }

    [Theory]
    [MemberData(nameof(Lessons))]
    public void ItEndsForWhoeverQuitsAtEachStep(string lesson)
    {
        using var folder = new TemporaryFolder();
        var seen = new HashSet<string> { "" };
        // Each round opens the same folder again, and Add returns true only for a place not seen
        // before, which stops Learn there. With places a and b, the first round quits at a, the
        // second at b, and the third runs to its end and is checked.
        for (bool wasStopped = true; wasStopped;)
        {
            using var game = Begin(folder, lesson);
            wasStopped = Newcomer.Learn(game, () => seen.Add(Newcomer.Place));
            if (!wasStopped) AssertThatItIsOver(game, lesson);
        }
        // Without this, a lesson that never showed a step would pass.
        Assert.Contains(seen, place => place.StartsWith(lesson, StringComparison.Ordinal));
    }

    [Theory]
    [MemberData(nameof(Lessons))]
    public void ItNeverLocksInWhoeverDoesNonsense(string lesson)
    {
        foreach (int seed in (int[])[1, 2])
        {
            using var folder = new TemporaryFolder();
            using var game = Begin(folder, lesson);
            if (lesson == "Tip_DemonIsland1") UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland2); // it would follow at once
            Assert.True(Fumbler.IsLockedIn);
            Assert.InRange(new Fumbler(seed).PlayUntilFree(game), 0, Fumbler.LongestLock);
            Assert.False(UI_TutorManager.IsPending(Enum.Parse<TutorStep>(lesson)));
        }
    }

    /// <summary>Where it belongs, with the land awake that lessons are about.</summary>
    static GameRun Begin(TemporaryFolder folder, string lesson)
    {
        var game = new GameRun(folder.Path);
        if (lesson is "Tip_DemonIsland1" or "Tip_DemonIsland2") UI_TutorManager.UpdateTutorState("Tip_DemonIsland2", isPending: true); // else there is no such land any more
        game.Enter();
        // The last underscore matters: Tip_DemonIsland1 and Tip_DemonIsland2 don't match and are
        // played at home.
        bool isOnIsland = lesson.StartsWith("Tip_DemonIsland_", StringComparison.Ordinal);
        if (isOnIsland)
        {
            game.SailToIsland();
            Worker.AddWorkers(); // whoever is taught there has woken a beaver
        }
        // The pattern matches null as well, so it is the second test that skips groups without an
        // area here.
        foreach (var fog in isOnIsland ? LiftedOnIsland : Lifted)
            if (Board.Instance.GetFogArea(fog) is var area && area) area.Unfog();
        var first = Board.Instance.GetFogArea(isOnIsland ? FogGroupID.DI1 : FogGroupID.Z3);
        if (first && lesson != "Tip_DemonIsland2") first.m_fogGoal!.ForceComplete();
        else if (first) first.Unfog();
        game.Step(300);
        UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        // The lesson may have begun by itself once it was pending, and is started by hand only if
        // none is running.
        if (!UI_TutorManager.IsTutoring) UI_TutorManager.RunTutorWithName(lesson);
        return game;
    }

    static void AssertThatItIsOver(GameRun game, string lesson)
    {
        Newcomer.AssertThatAllIsFree(game);
        Assert.False(UI_TutorManager.IsPending(Enum.Parse<TutorStep>(lesson)));
    }
}
