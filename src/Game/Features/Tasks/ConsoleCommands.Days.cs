namespace Corvalis.Brambleton;

/// <remarks>What comes day by day.</remarks>
public static partial class ConsoleCommands
{
    /// <summary>Opens the calendar as it is after so many claims.</summary>
    public static void OpenCalendar(int claims)
    {
        Prefs.SetInt("LoginRwd7Idx", claims);
        Prefs.DeleteKey("LLoginDate");
        LocalDB.CheckLoginRewardState();
        UIManager.Instance.OpenUIPanel(Component_Plume_FreeRewards.Path);
    }

    /// <summary>As if the player had been away for so many days.</summary>
    public static void ComeBackAfter(int days)
    {
        DateForm.Second.Store("LLoginDate", Clock.LocalDate.AddDays(-days));
        Prefs.DeleteKey(Consts.ReturnReward_StartTime);
        var gifts = CommonUISystem.Instance.mainPanel.FreeRewardsBtn;
        gifts.CheckAndOpenReturnRewardSystem();
        gifts.CheckStatus();
    }

    /// <summary>Shows the little one's home, and opens it.</summary>
    public static void VisitNursery()
    {
        InLevel_UIEventHandler.Instance.LockBabyHome();
        InLevel_UIEventHandler.LoadBabyRoot();
        CameraManager.Instance.SwoopTo(Islet.At(2, 2));
    }

    /// <summary>So many of the little one's wishes are fulfilled; its panel settles the last of them.</summary>
    public static void FulfilWishes(int count)
    {
        for (int i = 1; i <= count && BabyTaskSystem.GetCurrentShowTaskData() is [var task, ..]; i++)
            if (i == count) task.IsPlayOver = true;
            else BabyTaskSystem.Settle(task);
    }

    /// <summary>Answers the question of the week.</summary>
    public static void AnswerQuiz(bool isRight)
    {
        FunQAManager.UpdateNewQA();
        EngineLog.Notice(FunQAManager.Answer(isRight) is not null ? $"Answered: {FunQAManager.TodayQA!.Question}" : "There is nothing to answer now.");
    }
}
