namespace Corvalis.Brambleton.Tests;

/// <summary>Whatever a lesson is about, and whatever the player makes of it: it ends, and everything is his again.</summary>
public class EveryLessonTests
{
    static readonly FogGroupID[] Lifted = [FogGroupID.A, FogGroupID.B0, FogGroupID.B, FogGroupID.C, FogGroupID.D];
    static readonly FogGroupID[] LiftedOnIsland = [FogGroupID.DI2, FogGroupID.DI3, FogGroupID.DI4, FogGroupID.DI5];

    public static TheoryData<string> Lessons => [.. UI_TutorData.GetData()!.Keys];

    [Theory]
    [MemberData(nameof(Lessons))]
    public void ItEndsForWhoeverDoesWhatItShows(string lesson)
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder, lesson);
        Assert.Equal(lesson, $"{UI_TutorManager.currentTutorStep}");
        Newcomer.Learn(game);
        AssertThatItIsOver(game, lesson);
    }

    /// <summary>Nothing of what should come before was learnt; that follows.</summary>
    [Theory]
    [MemberData(nameof(Lessons))]
    public void ItMayComeFirst(string lesson)
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder, lesson);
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
        for (bool wasStopped = true; wasStopped;)
        {
            using var game = Begin(folder, lesson);
            wasStopped = Newcomer.Learn(game, () => seen.Add(Newcomer.Place));
            if (!wasStopped) AssertThatItIsOver(game, lesson);
        }
        Assert.Contains(seen, place => place.StartsWith(lesson, StringComparison.Ordinal));
    }

    /// <summary>Where it belongs, with the land awake that lessons are about.</summary>
    static GameRun Begin(TemporaryFolder folder, string lesson)
    {
        var game = new GameRun(folder.Path);
        game.Enter();
        bool isOnIsland = lesson.StartsWith("Tip_DemonIsland_", StringComparison.Ordinal);
        if (isOnIsland)
        {
            game.SailToIsland();
            Worker.AddWorkers(); // whoever is taught there has woken a beaver
        }
        foreach (var fog in isOnIsland ? LiftedOnIsland : Lifted)
            if (Board.Instance.GetFogArea(fog) is var area && area) area.Unfog();
        game.Step(300);
        UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        UI_TutorManager.RunTutorWithName(lesson);
        return game;
    }

    static void AssertThatItIsOver(GameRun game, string lesson)
    {
        Newcomer.AssertThatAllIsFree(game);
        Assert.False(UI_TutorManager.GetTutorState(Enum.Parse<TutorStep>(lesson)));
    }
}
