/*
 * Finishes merge goals on a tiny board and checks that the reward is paid once, whether or not a
 * window praises the player. The reward is the thing "c", so counting those on the board tells how
 * often a goal has paid. Games at home come from Open and save into one folder, which lets a
 * second game go on from what the first has stored. The test in a level builds its own game
 * without that folder.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>A goal at home pays once, without a window for each.</summary>
public sealed class GoalPopupTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each case, so saves are shared between two games of one case,
    /// but not between cases.
    /// </summary>
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData("taken")]
    [InlineData("left until another is done")]
    [InlineData("killed")]
    public void ItPaysOnceOnTheListAndTheNextOneFollows(string end)
    {
        using (var game = Open())
        {
            // The last line of the text is row 0, so this lifts the lone "a" beside the two above
            // it, and three merge.
            game.Drag((2, 0), (2, 1));
            game.Step(200);
            // The goal is done but still heads the list, unpaid and without a window.
            Assert.Equal((0, "1", false), (Rewards, GoalManager.StarGoals![0].LocalID, UIManager.HasUI));
            if (end == "killed")
            {
                // Saved while the reward is still owed, so the next game has to pay it from what
                // was stored.
                Game.SaveCurrentSceneAndPlayerData();
                Assert.True(QVSyncManager.Instance!.Flush());
            }
            else
            {
                // Goal "3" asks for two merges. The drag was the first and this call counts as the
                // second, which makes the finished goal "1" pay by itself.
                if (end == "taken") InLevel_UIEventHandler.GoalTapped(0);
                else GoalManager.StarGoals[1].SatisfyOnce();
                game.Step(200);
                Assert.Equal((1, "2"), (Rewards, GoalManager.StarGoals[0].LocalID));
                return;
            }
        }
        // Only the killed case gets here, after the first game was disposed.
        using var later = Open();
        later.Step(60);
        Assert.Equal((1, "2"), (Rewards, GoalManager.StarGoals![0].LocalID));
    }

    /// <summary>There nobody has time to read: the goal shines, and its star comes down while he plays on.</summary>
    [Fact]
    public void InALevelItPaysWithoutAWord()
    {
        using var game = new HeadlessGame("aa....\n..a...", prepare: static level =>
        {
            level.GoalRewardPrefab = "c";
            new Goal { LocalID = "1", GoalType = GameActionTypeID.Match, TargetCategory = CategoryID.ANY, IconPrefabName = "b" }.AddGoalToLevelData(level);
        });
        game.Drag((2, 0), (2, 1));
        game.Step(120);
        Assert.Equal((1, false), (Rewards, UIManager.HasUI));
    }

    /// <summary>It pays however that popup goes.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyTheLastOfAChainIsPraisedInAWindow(bool isAnswered)
    {
        using var game = Open();
        game.Step(5 * Clock.Rate); // nobody praises him before he was greeted
        // Goal "3" needs two and is alone in its chain, so it is also the last one there.
        for (int i = 0; i < 2; i++) GoalManager.StarGoals![1].SatisfyOnce();
        game.Step(60);
        Assert.IsType<UIPanel_NewTask_Complete>(UIManager.GetLastShowingUI());
        game.Step(70); // a tap counts after a second
        if (isAnswered) UIManager.GetLastShowingUI()!.GoBack();
        else UIManager.Instance.CloseAllUI();
        game.Step(120);
        Assert.Equal((1, false), (Rewards, UIManager.HasUI));
    }

    /// <summary>
    /// Reads static state, so it counts in whichever game is open at the moment.
    /// </summary>
    static int Rewards => DrawnObject.GetObjectCountOfType(MatchObjectDefinition.GetDefinition("c")!);

    HeadlessGame Open() => new("aa....\n..a...", _folder.Path, isHome: true, prepare: static home =>
    {
        // Lessons and tasks are done beforehand, as a window of theirs would spoil the checks of
        // HasUI.
        UI_TutorManager.MarkDone(Enum.GetValues<TutorStep>());
        NewTutorTaskSystem.FinishAllNewTutorTask();
        home.GoalRewardPrefab = "c";
        foreach (var (id, chain) in new[] { ("1", GoalChainID.A), ("2", GoalChainID.A), ("3", GoalChainID.B) })
            new Goal { LocalID = id, GoalType = GameActionTypeID.Match, TargetCategory = CategoryID.ANY, TimesToComplete = id == "3" ? 2 : 1, ChainID = chain, IconPrefabName = "b" }.AddGoalToLevelData(home);
    });
}
