/*
 * Finishes a tutorial task in one run and leaves while its praise is still open. A second run on
 * the same folder then answers it and looks for the pay. Begin readies the tasks, Answer closes a
 * window once it is the last one showing, and the saved text under NTTS_LTN tells which tasks are
 * still kept.
 */
namespace Corvalis.Brambleton.Tests;

public class NewcomerTaskTests
{
    static UI_GoalContainer_Tutor Strip => CommonUISystem.Instance.mainPanel.GoalContainer_Tutor;

    /// <summary>He picks pennies up, is praised and paid once, though the game was left before he had answered.</summary>
    [Fact]
    public void ATaskIsKeptUntilItIsPaid()
    {
        using var folder = new TemporaryFolder();
        using (var game = new GameRun(folder.Path))
        {
            Begin(game);
            NewTutorTaskSystem.AddNewTaskFromCoding("ClickCoins", "UpgradeDragonPower_01", "Nothing");
            Answer<UIPanel_NewTask_Tutorial>(game);
            Assert.Equal(2, NewTutorTaskSystem.activeTasks.Count);
            game.Until(static () => Strip.SceneObject.Active);
            for (int i = 0; i < 3; i++) GameActionHandler.RegisterAction(GameActionTypeID.Activate, Penny);
            // The finished task stays in the list with its count of 3, as its praise hasn't been
            // answered.
            Assert.Equal("ClickCoins,3;UpgradeDragonPower_01,0", Prefs.GetString("NTTS_LTN"));
            game.Until(static () => UIManager.GetLastShowingUI() is UIPanel_NewTask_Complete_Tutorial);
            Game.SaveLevelOrCamp();
            game.Step(300);
        }
        using (var game = new GameRun(folder.Path, isTaught: true))
        {
            game.Enter();
            Answer<UIPanel_NewTask_Complete_Tutorial>(game);
            Assert.Equal("UpgradeDragonPower_01,0", Prefs.GetString("NTTS_LTN"));
            Assert.Equal(["Magic_Coin_2_Root", "Magic_Coin_2_Root"], GoodsShipManager.GetPerfabNameFromGoodsShip());
        }
    }

    /// <summary>
    /// Each reading puts another penny into a free cell, so the loop above activates three
    /// different ones.
    /// </summary>
    static DrawnObject Penny => DrawnObject.CreateInFreeCell("Magic_Coin_1_Root")!;

    static void Begin(GameRun game)
    {
        game.Enter();
        Prefs.DeleteKey(Consts.NTTS_FinishAllTask);
    }

    static void Answer<T>(GameRun game) where T : NewTaskPopup
    {
        game.Until(static () => UIManager.GetLastShowingUI() is T);
        game.Step(100);
        UIManager.GetLastShowingUI()!.GoBack();
        game.Step(120);
    }
}
