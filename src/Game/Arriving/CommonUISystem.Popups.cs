namespace Corvalis.Brambleton;

/// <remarks>What shows itself when the player comes home: one panel after the other, and not the same every day.</remarks>
public sealed partial class CommonUISystem
{
    /// <summary>Until all of it has been shown once in this run, and again from each new day on.</summary>
    static bool FirstStartPushUI = true;

    /// <summary>Whether nothing shows itself in this run: for scripts and tests, whose taps it would catch.</summary>
    public static bool SkipsNews { get; set; }

    /// <summary>He has enough to learn. But some never see all of them asleep.</summary>
    static bool IsNewcomer => LocalDB.GetLoginDayCount() <= 1 && IsPending(TutorStep.Tip_AllAsleep);

    /// <summary>Whether he has only just come, and nobody has greeted him on this day. Whatever else shows itself waits for that.</summary>
    internal bool IsReceiving => FirstStartPushUI && checkTutorCor is { IsDone: false };

    /// <summary>He was away for long, and comes as if from elsewhere. A new day greets him itself.</summary>
    public void BackgroundReturnPopUp()
    {
        if (!IsAtHome) return;
        Calm.CountArrival();
        Patience.CountArrival();
        if (!Game.IsDayDue) HomeAutoPushUINew();
    }

    /// <summary>A day begins, and he is greeted as if he had just come: now, or when he is home again.</summary>
    internal void GreetAnew()
    {
        FirstStartPushUI = true;
        Patience.CountArrival();
        StopRoutine(checkTutorCor);
        checkTutorCor = StartRoutine(CheckTutor());
    }

    /// <summary>He has come home, and there is nothing to learn first.</summary>
    void CheckHomeAutoPushUI()
    {
        Turns.BringPostponed();
        if (FirstStartPushUI && !IsNewcomer) HomeAutoPushUINew();
        else if (!FirstStartPushUI && !SkipsNews) Feature.Tell(static it => it.OnHomeAgain());
    }

    void HomeAutoPushUINew()
    {
        if (SkipsNews || !IsAtHome || !(UI_ElvesLimitlessWork.IsLimitlessUnlocked || LocalDB.IsUserBeforeUpgradeMap)) return;
        FirstStartPushUI = false;
        Feature.Tell(static it =>
        {
            foreach (var greeting in it.GetGreetings()) Turns.Ask(greeting);
        });
    }
}
