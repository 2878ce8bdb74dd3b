namespace Corvalis.Brambleton;

/// <remarks>What shows itself when the player comes home: one panel after the other, and not the same every day.</remarks>
public sealed partial class CommonUISystem
{
    /// <summary>Until all of it has been shown once in this run.</summary>
    static bool FirstStartPushUI = true;

    /// <summary>Whether nothing shows itself in this run: for scripts and tests, whose taps it would catch.</summary>
    public static bool SkipsNews { get; set; }

    /// <summary>He has enough to learn. But some never see all of them asleep.</summary>
    static bool IsNewcomer => LocalDB.GetLoginDayCount() <= 1 && IsPending(TutorStep.Tip_AllAsleep);

    public void BackgroundReturnPopUp() => HomeAutoPushUINew();

    /// <summary>Shows what is new today, once no lesson is in the way.</summary>
    IEnumerator<Wait?> CheckHomeAutoPushUI()
    {
        yield return Wait.Until(() => !IsOpeningCloudShowing);
        Turns.BringPostponed();
        if (!FirstStartPushUI && !SkipsNews) Feature.Tell(static it => it.OnHomeAgain());
        if (!FirstStartPushUI || IsNewcomer || !IsAtHome) yield break;
        yield return Wait.Until(static () => !IsSomethingUp);
        HomeAutoPushUINew();
    }

    void HomeAutoPushUINew()
    {
        if (SkipsNews || !IsAtHome || !(UI_ElvesLimitlessWork.IsLimitlessUnlocked || LocalDB.IsUserBeforeUpgradeMap)) return;
        FirstStartPushUI = false;
        foreach (var greeting in Feature.AllGreetings) Turns.Ask(greeting);
    }
}
