namespace Corvalis.Brambleton;

/// <remarks>What shows itself when the player comes home: one panel after the other, and not the same every day. Passes greet him by themselves.</remarks>
public sealed partial class CommonUISystem
{
    /// <summary>Until all of it has been shown once in this run.</summary>
    static bool FirstStartPushUI = true;

    /// <summary>The time without sleep is offered once in a run.</summary>
    static bool unlimitedEngeryPushed;

    /// <summary>Whether nothing shows itself in this run: for scripts and tests, whose taps it would catch.</summary>
    public static bool SkipsNews { get; set; }

    public void BackgroundReturnPopUp() => HomeAutoPushUINew();

    /// <summary>Shows what is new today, once no lesson is in the way.</summary>
    IEnumerator<Wait?> CheckHomeAutoPushUI()
    {
        yield return Wait.Until(() => !IsOpeningCloudShowing);
        if (!FirstStartPushUI && !UIManager.ShowPostponed()) PushVisitors();
        if (!FirstStartPushUI || IsPending(TutorStep.Tip_AllAsleep) || !IsAtHome) yield break;
        yield return Wait.Until(static () => !IsSomethingUp);
        HomeAutoPushUINew();
    }

    /// <summary>A newcomer's first morning is free of offers.</summary>
    void HomeAutoPushUINew()
    {
        if (SkipsNews || !IsAtHome || !(UI_ElvesLimitlessWork.IsLimitlessUnlocked || LocalDB.IsUserBeforeUpgradeMap)) return;
        FirstStartPushUI = false;
        int day = LocalDB.GetLoginDayCount();
        bool isNewDay = LocalDB.isNewDay, isFree = !LocalDB.isELF_LimitlessWork;
        if (day == 1) PushEnergy(isNewDay || isFree && UI_ElvesLimitlessWork.TimesLeft > 1);
        if (day > 1 || !isNewDay) PushOffers(day);
        if (day == 2 && PushEnergy(isFree)) { }
        else if (day == 3 && isNewDay)
        {
            if (LocalDB.hasNormalLoginReward7Day || LocalDB.hasVideoLoginReward7Day) ShowAtHome(static () => Component_Plume_FreeRewards.OpenAt(Component_Plume_FreeRewards.Calendar));
        }
        else if (day > 2 || day == 2 && !isNewDay) Push(CheckCanPushVideoReward, static () => Component_Plume_FreeRewards.OpenAt(Component_Plume_FreeRewards.Films));
        Push(MiniBattlePassSystem.ShouldPopup, static () => UIManager.Instance.OpenUIPanel(UIPanel_MiniBattlePass.Path, UILayer.Normal));
        Feature.Tell(static it => it.OnGreeting());
    }

    void PushOffers(int day)
    {
        Push(static () => DeluxeNewbieChest.CanPopupToday() && DeluxeNewbieChest.IsOpen(out _), TapNewbieChest, hasPrice: true);
        if (day > 3) Push(mainPanel.FreeRewardsBtn.ShouldPushedToday, static () =>
        {
            UIManager.Instance.OpenUIPanel(UIPanel_ReturnReward_WelcomeBack.Path, UILayer.Normal);
            LocalDB.SetFlag(Consts.ReturnReward_Popup, true);
        });
        Push(mainPanel.ThreeDaysNewbiePackBtn.ShouldPopup, mainPanel.ThreeDaysNewbiePackBtn.Event_BtnClicked, hasPrice: true);
        Push(mainPanel.EndlessTreasureBtn.ShouldPopup, mainPanel.EndlessTreasureBtn.Event_BtnClicked, hasPrice: true);
        Push(static () => UIPanel_PrimaryPack.IsOpen, mainPanel.PrimaryPackBtn.Event_BtnClicked, hasPrice: true);
        PushSharedOffers();
    }

    /// <summary>Whoever comes home again in the same run hears of visitors only.</summary>
    void PushVisitors()
    {
        const float SecondsUntilKnock = 1;

        if (SkipsNews || !mainPanel.BillingGroupBtn.ValueBpElfPackBtn.TryOpen() || !UI_BillingGroup_Btn.ShouldPushedToday(out _)) return;
        DelayInvoke.DelayDo(PushSharedOffers, SecondsUntilKnock, ignoreTimeScale: true);
    }

    /// <summary>They are shown a few times a day.</summary>
    static void PushSharedOffers() => Push(static () => UI_BillingGroup_Btn.ShouldPushedToday(out _), static () =>
    {
        UI_BillingGroup_Btn.ShouldPushedToday(out bool counts);
        if (counts) Prefs.SetInt(Consts.BillingGroup_DailyPopup, Prefs.GetInt(Consts.BillingGroup_DailyPopup) + 1);
        UIManager.Instance.OpenUIPanel(UIPanel_BillingGroup.Path);
    }, hasPrice: true);

    /// <returns>Whether it will be shown.</returns>
    static bool PushEnergy(bool isWanted)
    {
        if (!isWanted || unlimitedEngeryPushed || !UI_ElvesLimitlessWork.IsLimitlessAvailable) return false;
        unlimitedEngeryPushed = true;
        Push(static () => UI_ElvesLimitlessWork.IsLimitlessAvailable, static () => Component_Plume_FreeRewards.OpenAt(Component_Plume_FreeRewards.Energy));
        return true;
    }

    /// <summary>Whether there is a gift for watching films.</summary>
    static bool CheckCanPushVideoReward() => UI_FreeRewards_Btn.HasFilmGift || Component_Plume_VideoReward.HasSomethingLeft;

    static void TapNewbieChest()
    {
        if (!DeluxeNewbieChest.IsOpen(out var chest)) return;
        Prefs.SetInt(Consts.DeluxeNewbieChest_Popup, Prefs.GetInt(Consts.DeluxeNewbieChest_Popup) - 1);
        chest.Event_ChestClicked();
    }

    /// <summary>Each waits until the one before it has closed, or for another visit.</summary>
    static void Push(Func<bool> isDue, Action show, bool hasPrice = false)
    {
        if (isDue()) UIManager.Instance.ShowInPatience(hasPrice, () => IsAtHome && !UI_TutorManager.IsTutoring && isDue(), show);
    }

    /// <summary>What the player has earned doesn't wait.</summary>
    internal static void ShowAtHome(Action show) => UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: false, () =>
    {
        if (IsAtHome && !UI_TutorManager.IsTutoring) show();
    });
}
