/*
 * Sends bramblings to work on monuments and checks that progress outlives the game and that a
 * finished monument takes no workers. SendSomebodyTo makes a new brambling each time, and Find
 * looks the monument up again by name, because each stage is an object of its own.
 */
namespace Corvalis.Brambleton.Tests;

public class MonumentTests
{
    /// <summary>One brambling finishes the plinth before he has to nap. The next one has begun with the boots when the game ends.</summary>
    [Fact]
    public void AMonumentGrowsAndNoWorkOnItIsLost()
    {
        float done;
        using var folder = new TemporaryFolder();
        // The block closes the first game before the second one opens the same folder.
        using (var run = new GameRun(folder.Path))
        {
            run.Enter();
            DrawnObject.CreateInFreeCell("Monument_1");
            SendSomebodyTo("Monument_1", run);
            run.Until(static () => Find("Monument_2"));
            SendSomebodyTo("Monument_2", run);
            run.Until(static () => Find("Monument_2")!.WorkableComponent!.WorkProgress > 5);
            done = Find("Monument_2")!.WorkableComponent!.WorkProgress;
        }
        using var next = new GameRun(folder.Path);
        next.Enter();
        // The tolerance of 1 allows for work done between the reading and the save, or just after
        // loading. Lost work would show as a gap of more than 5.
        Assert.Equal(done, Find("Monument_2")!.WorkableComponent!.WorkProgress, 1f);
    }

    /// <summary>Whoever went there would be worn out for nothing.</summary>
    [Fact]
    public void AFinishedMonumentCallsNobody()
    {
        using var run = new GameRun();
        run.Enter();
        DrawnObject.CreateInFreeCell("Monument_5");
        SendSomebodyTo("Monument_5", run);
        Assert.DoesNotContain(Monster.Monsters, static it => it.MonsterState == MonsterStateID.WorkOn);
        Find("Monument_5")!.Tapped();
        run.Step(60);
        Assert.False(UIManager.HasUI);
    }

    static void SendSomebodyTo(string monument, GameRun run)
    {
        DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root");
        // The newcomer gets some frames to settle before the call goes out to all who are
        // available.
        run.Step(60);
        Monster.SendAllAvailableToWorkOn(Find(monument)!);
    }

    static DrawnObject? Find(string name) => DrawnObject.GetDefObject(name)?.FirstOrDefault();
}
