using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <remarks>What follows when the player has taken a task's reward: the next task, a lesson, or the end of them all.</remarks>
public static partial class NewTutorTaskSystem
{
    public static void GoOnAfter(string task)
    {
        if (EventOf(task) is { } name) QVAnalyticsHelper.FirebaseTrackEvent(name);
        switch (task)
        {
            case "ElfHarvest":
                SendToLevels();
                break;
            case "UpgradeDragonPower_01":
                SendToNest(); // before its lesson empties it
                break;
            case "HarvestMagicBall":
                UI_TutorManager.TeachInTurn(Tome_DeadLand);
                break;
            case "CompleteLevel":
                ShowHowToWake();
                break;
            case "MergeSoulEgg" when HasWon(Consts.LEVEL_START_1):
                AddNewTaskFromCoding(WinMoreLevels);
                break;
            case "MergeSoulEgg":
                NotFinishedLevelOne = true;
                break;
            case WinMoreLevels:
                AddNewTaskFromCoding(GrowUp);
                UI_TutorManager.TeachInTurn(UI_TutorManager.IsPending(Tip_Discovery) ? Tip_Discovery : Tip_BattlePass);
                break;
            case WinHardLevel:
                EndFirstTasks();
                break;
        }
        Feature.Tell(it => it.OnFirstTask(task));
    }

    /// <summary>Home has goals of its own from now on. What the player has begun stays until it is done.</summary>
    public static void EndFirstTasks()
    {
        UI_TutorManager.HasFirstTasks = NotFinishedLevelOne = NotFinishedLevelFour = false;
        if (Game.InAHomeArea) CommonUISystem.ShowHomeGoals();
        RefreshStrip();
    }

    /// <summary>The only nest may be empty already.</summary>
    static void SendToNest()
    {
        if (GetTaskDataByTaskName("ClickNest") is { } task && DrawnObject.GetDefObject(task.PrefabName) is { Count: > 0 }) AddNewTaskFromCoding(task.TaskName);
    }

    /// <summary>Whoever has worked so much naps for the first time, and meanwhile there are levels.</summary>
    static void SendToLevels()
    {
        AddNewTaskFromCoding("CompleteLevel");
        Turns.Ask(Moment.Free, static () =>
        {
            if (!UI_TutorManager.IsPending(Tip_AllAsleep)) return;
            Monster.AllMonsterToSleep(tutor: true);
            UIPanel_MainPanel.ShowAllMonsterSleepTips(); // the lesson waits until he pauses
        });
    }

    /// <summary>The lesson lets them run, and nothing else.</summary>
    static bool HasBoughtHaste => BuffImproveManager.GetCurrentValue(BuffImproveID.Dragon_Build_Speed) > 0;

    static void ShowHowToWake()
    {
        if (!HasBoughtHaste) BuffImproveManager.FoeceClearAllBattlePassBuff(); // of the lesson, in which all ran home
        AddNewTaskFromCoding("UpgradeDragonPower_02");
        Turns.Ask(new(Moment.Offer, static () => UIManager.Instance.OpenUIPanel(new UIPanelData_BaseGuideAnim("MergeHeal"))) { IsDue = NeedsToSeeIt });
    }

    /// <summary>Whom no lesson has shown it, and who hasn't found it out.</summary>
    static bool NeedsToSeeIt() => UI_TutorManager.IsPending(SD_TapBall) && Board.Instance.AllCells.Count(static cell => cell is { Dead: true, Fogged: false }) > Board.Instance.LivingCells.Count;

    static string? EventOf(string task) => task switch
    {
        "UpgradeDragonPower_01" => "teach5_improve_elfpower3",
        "ElfHarvest" => "teach7_elf_harvest5",
        "CompleteLevel" => "teach8_complete_level",
        "UpgradeDragonPower_02" => "teach10_improve_elfpower6",
        GrowUp => "teach16_improve_elfpower8",
        WinHardLevel => "teach17_complete_challengelevel",
        _ => null,
    };
}
