/*
 * Tests the daily list of six tasks, its rewards and the chest at the end of its track. Time is
 * moved with Clock.Set, and a new day takes effect when the panel opens or UpdateDailyTaskData
 * runs. Tests of payment complete tasks with ForceComplete, collect through TakeAll or
 * BringWhatIsLeft, and then read what has arrived on the goods ship and in Currencies. The list
 * lives in the static DailyTaskSystem and partly in Prefs, so a game must be open before either is
 * used.
 */
using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton.Tests;

public class DailyTaskTests
{
    /// <summary>
    /// Noon leaves twelve hours to midnight, so adding 13 hours reaches one o'clock on the next
    /// day.
    /// </summary>
    static readonly DateTimeOffset Monday = new(2026, 3, 9, 12, 0, 0, TimeSpan.Zero);

    /// <summary>He does all of it, and is paid once a day, however often he sets the clock.</summary>
    [Fact]
    public void EachDayPaysOnce()
    {
        using var game = new GameRun();
        Clock.Set(Monday);
        game.Enter();
        var things = DrawnObject.GetAllDrawnObjects();
        // 25 matches are more than the task asks for. Its count must stop at 20, and the surplus
        // must not finish anything else, so the progress is 1 of 6.
        for (int i = 0; i < 25; i++) GameActionHandler.RegisterAction(Match, things.First());
        Assert.Equal((true, 20, "1 / 6"), (DailyTaskSystem.DailyTasks[0].Complete, DailyTaskSystem.DailyTasks[0].TimesDoneSoFar, DailyTaskSystem.TodayTasksProgress));

        // Each pair is a day counted from Monday and the rewards that wait after all is completed:
        // six tasks and the chest make 7. Going back to day -1 or returning to a day that has been
        // paid gives 0, and only a day later than all before it gives 7 again.
        foreach (var (day, rewards) in new[] { (0, 7), (0, 0), (-1, 0), (0, 0), (1, 7), (0, 0), (1, 0), (2, 7) })
        {
            Clock.Set(Monday.AddDays(day));
            UIManager.Instance.OpenUIPanel(UIPanel_DailyTask.Path);
            game.Step(60);
            foreach (var task in DailyTaskSystem.DailyTasks) task.ForceComplete();
            // The day stands on both sides only so that a failure tells which one it was.
            Assert.Equal((day, rewards), (day, DailyTaskSystem.RewardsWaiting));
            UIManager.Instance.CloseAllUI();
            game.Step(60);
            TakeAll(game);
        }
        // Three days have paid, so there are three chests, and the third is of the next kind.
        Assert.Equal(["Home_Chest_1", "Home_Chest_1", "Home_Chest_2"], GoodsShipManager.GetPerfabNameFromGoodsShip().Where(static it => it.StartsWith("Home")));
        Assert.Equal(6, Currencies.Premium);
    }

    /// <summary>He has done all of it, and gone to bed.</summary>
    [Fact]
    public void WhatIsLeftComesTheNextDayOnce()
    {
        using var game = new GameRun();
        Clock.Set(Monday);
        game.Enter();
        foreach (var task in DailyTaskSystem.DailyTasks) task.ForceComplete();
        // What is owed has to be read from the tasks before the clock moves, because the next day
        // replaces them. An item with a count of 3 becomes three names, as the ship lists each
        // piece by itself, while premium is added up as currency.
        var rewards = DailyTaskSystem.DailyTasks.SelectMany(static task => task.Data.RewardList!.groupData).ToList();
        var things = rewards.Where(static it => it.type == "Item").SelectMany(static it => Enumerable.Repeat(it.name, it.count)).Append("Home_Chest_1");
        int dew = rewards.Where(static it => it.type == "Premium").Sum(static it => it.count);
        Clock.Set(Monday.AddDays(1));
        // The first look finds the leftovers and brings them. The second must find none, and the
        // ship and the currency must be as they were, so nothing has been paid twice.
        for (int look = 0; look < 2; look++)
        {
            UIManager.Instance.OpenUIPanel(UIPanel_DailyTask.Path);
            game.Step(60);
            UIManager.Instance.CloseAllUI();
            Assert.Equal(look == 0, DailyTaskSystem.IsSomethingLeft);
            DailyTaskSystem.BringWhatIsLeft();
            game.Step(60);
            Assert.Equal(things.Order(), GoodsShipManager.GetPerfabNameFromGoodsShip().Order());
            Assert.Equal((dew, 0, "0 / 6"), (Currencies.Premium, DailyTaskSystem.RewardsWaiting, DailyTaskSystem.TodayTasksProgress));
        }
    }

    /// <summary>He looks at his list at midnight, and takes the chest a little later.</summary>
    [Fact]
    public void AChestTakenAfterMidnightDoesntCostTheNextOne()
    {
        using var game = new GameRun();
        Clock.Set(Monday);
        game.Enter();
        foreach (var task in DailyTaskSystem.DailyTasks) task.ForceComplete();
        UIManager.Instance.OpenUIPanel(UIPanel_DailyTask.Path);
        game.Step(60);
        // It is one o'clock on the next day, but the panel still shows the finished list of the
        // day before. Its chest must count for that day, so that the new list, completed below,
        // can pay a second one.
        Clock.Set(Monday.AddHours(13));
        Interface.Find("_track")!.SceneObject.GetAll<UIPrize>().Single(static it => it.State == PrizeState.Ready).Thing.Tapped!();
        game.Step(60);
        foreach (var task in DailyTaskSystem.DailyTasks) task.ForceComplete();
        TakeAll(game);
        Assert.Equal(["Home_Chest_1", "Home_Chest_1"], GoodsShipManager.GetPerfabNameFromGoodsShip().Where(static it => it.StartsWith("Home")));
    }

    /// <summary>Whoever is as strong as yesterday finds something else on it.</summary>
    [Fact]
    public void NoListComesTwoDaysInARow()
    {
        using var game = new HeadlessGame("...", isHome: true);
        // The strength of 25 is the same all week, so only the day can change the list. A list is
        // known by its titles in their order, and the seven make six pairs of neighbours to
        // compare.
        string[] lists = [.. Enumerable.Range(0, 7).Select(static day =>
        {
            Clock.Set(Monday.AddDays(day));
            DailyTaskSystem.UpdateDailyTaskData(25);
            return string.Join(' ', DailyTaskSystem.DailyTasks.Select(static task => task.Data.Key_Title));
        })];
        Assert.DoesNotContain(lists.Zip(lists.Skip(1)), static it => it.First == it.Second);
    }

    /// <summary>In the meantime he has got a new version, in which another list stands before his. Older ones haven't saved its name.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void TodaysListStaysWhereverItStands(bool hasName, int moved)
    {
        using var game = new HeadlessGame("...", isHome: true);
        Clock.Set(Monday);
        DailyTaskSystem.UpdateDailyTaskData(25);
        var groups = DailyTaskSystem.DailyTaskData.DailyTaskDataGroups;
        // The new list at index 0 pushes the others up by one. With a saved name today's list is
        // found at its new place, without one the saved index is taken as it is: from place 2,
        // that is groups[3] or groups[2].
        int place = Prefs.GetInt(Consts.DT_TaskGroupIndex);
        if (!hasName) Prefs.DeleteKey(Consts.DT_TaskGroupName);
        groups.Insert(0, new() { Name = "New", DailyTaskDataItems = [new()] });
        DailyTaskSystem.UpdateDailyTaskData(25);
        Assert.Same(groups[place + moved].DailyTaskDataItems[0], DailyTaskSystem.DailyTasks[0].Data);
    }

    /// <summary>The shop is for those who have none.</summary>
    [Fact]
    public void WhoeverIsToHatchSomebodyIsLedToHisEggs()
    {
        using var game = new GameRun();
        game.Enter();
        UIManager.Instance.OpenUIPanel(UIPanel_DailyTask.Path);
        game.Step(60);
        // The rows of the panel stand in the order of DailyTasks, so the index of the task finds
        // its row. The first list must have a task for an egg, or the index is -1 and ElementAt
        // throws.
        int line = DailyTaskSystem.DailyTasks.FindIndex(static task => task.Data.TaskType == TaskType.GetEgg);
        var buttons = UIManager.GetLastShowingUI()!.SceneObject.GetAll<UI_DailyTask_Item>().ElementAt(line).SceneObject.GetAll<UIButton>();
        buttons.Single(static it => it.Text == Terms.Find("UI/GoThere")).Tapped!();
        game.Step(60);
        Assert.False(UIManager.HasUI);
        Assert.Equal(3, DrawnObject.GetAllDrawnObjects().Count(static it => it.m_tapArrow && it.HasCategory(CategoryID.Eggs)));
    }

    [Fact]
    public void ADateThatCannotBeReadBringsNoSecondListToday()
    {
        using var game = new GameRun();
        Clock.Set(Monday);
        game.Enter();
        // A date that can't be parsed counts as today's and reports one error. It must not block
        // the list for good, which is why the next day has to bring a new one.
        Prefs.SetString(Consts.DT_LastUpdateTime, "yesterday");
        Assert.False(DailyTaskSystem.CheckShouldUpdateData());
        Assert.Single(game.TakeErrors());
        Clock.Set(Monday.AddDays(1));
        Assert.True(DailyTaskSystem.CheckShouldUpdateData());
    }

    [Fact]
    public void NothingCountsBeforeTheLesson()
    {
        using var game = new GameRun();
        game.Enter();
        var button = CommonUISystem.Instance.mainPanel.DailyTaskBtn;
        // While this lesson is pending the button stays hidden and a finished goal is dropped. The
        // same call counts once the lesson is over, and the earlier one isn't made up for: the
        // progress is 1, not 2.
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_DailyTask, isPending: true);
        button.CheckStats();
        DailyTaskSystem.GenericSatisfyOnce_GoalChecker(TaskType.PlayLevel, 1);
        Assert.Equal((false, "0 / 6"), (button.SceneObject.Active, DailyTaskSystem.TodayTasksProgress));

        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DailyTask);
        Newcomer.Learn(game);
        Newcomer.AssertThatAllIsFree(game);
        DailyTaskSystem.GenericSatisfyOnce_GoalChecker(TaskType.PlayLevel, 1);
        Assert.Equal((true, "1 / 6"), (button.SceneObject.Active, DailyTaskSystem.TodayTasksProgress));
    }

    /// <summary>The list is longer than the window. What can be claimed comes first when he looks again.</summary>
    static void TakeAll(GameRun game)
    {
        for (int look = 0; look < 2; look++)
        {
            UIManager.Instance.OpenUIPanel(UIPanel_DailyTask.Path);
            game.Step(60);
            // Stops as soon as there is no "Claim" to press. The limit of 20 keeps a button that
            // never goes away from holding the test forever.
            for (int i = 0; i < 20 && Finger.TryPress("Claim"); i++) game.Step(90);
            DailyTaskSystem.ReceiveChest(Interface.Find("_track")!);
            game.Step(90);
            UIManager.Instance.CloseAllUI();
            game.Step(120);
        }
        Assert.Equal(0, DailyTaskSystem.RewardsWaiting);
    }
}
