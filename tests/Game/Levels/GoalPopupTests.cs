namespace Corvalis.Brambleton.Tests;

/// <summary>A goal at home tells what it pays, and pays it once, however that popup goes.</summary>
public sealed class GoalPopupTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData("answered")]
    [InlineData("closed")]
    [InlineData("killed")]
    public void ItPaysOnceAndTheNextOneFollows(string end)
    {
        using (var game = Open())
        {
            game.Drag((2, 0), (2, 1));
            game.Step(60);
            var praise = Assert.IsType<UIPanel_NewTask_Complete>(UIManager.GetLastShowingUI());
            Assert.Equal(0, Rewards);
            if (end == "killed")
            {
                Game.SaveCurrentSceneAndPlayerData();
                Assert.True(QVSyncManager.Instance!.Flush());
            }
            else
            {
                if (end == "closed") UIManager.Instance.CloseAllUI();
                else Answer(game, praise);
                game.Step(120);
                Answer(game, Assert.IsType<UIPanel_NewTask>(UIManager.GetLastShowingUI()));
                game.Step(120);
                Assert.Equal((1, "2", false), (Rewards, GoalManager.StarGoals![0].LocalID, UIManager.HasUI));
                return;
            }
        }
        using var later = Open();
        later.Step(60);
        Assert.Equal((1, "2"), (Rewards, GoalManager.StarGoals![0].LocalID));
    }

    static int Rewards => DrawnObject.GetObjectCountOfType(MatchObjectDefinition.GetDefinition("c")!);

    /// <summary>A tap counts after a second.</summary>
    static void Answer(HeadlessGame game, PopupUIBase popup)
    {
        game.Step(70);
        popup.GoBack();
    }

    HeadlessGame Open() => new("aa....\n..a...", _folder.Path, isHome: true, prepare: static home =>
    {
        UI_TutorManager.MarkDone(Enum.GetValues<TutorStep>());
        NewTutorTaskSystem.FinishAllNewTutorTask();
        home.GoalRewardPrefab = "c";
        foreach (string id in new[] { "1", "2" })
            new Goal { LocalID = id, GoalType = GameActionTypeID.Match, TargetCategory = CategoryID.ANY, ChainID = GoalChainID.A, IconPrefabName = "b" }.AddGoalToLevelData(home);
    });
}
