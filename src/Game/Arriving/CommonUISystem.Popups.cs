namespace Corvalis.Brambleton;

/// <remarks>What shows itself when the player comes home: one panel after the other, and not the same every day. Passes greet him by themselves.</remarks>
public sealed partial class CommonUISystem
{
    /// <summary>Until all of it has been shown once in this run.</summary>
    static bool FirstStartPushUI = true;

    /// <summary>Whether nothing shows itself in this run: for scripts and tests, whose taps it would catch.</summary>
    public static bool SkipsNews { get; set; }

    public void BackgroundReturnPopUp() => HomeAutoPushUINew();

    /// <summary>Shows what is new today, once no lesson is in the way.</summary>
    IEnumerator<Wait?> CheckHomeAutoPushUI()
    {
        yield return Wait.Until(() => !IsOpeningCloudShowing);
        if (!FirstStartPushUI && !Turns.BringPostponed() && !SkipsNews) Feature.Tell(static it => it.OnHomeAgain());
        if (!FirstStartPushUI || IsPending(TutorStep.Tip_AllAsleep) || !IsAtHome) yield break;
        yield return Wait.Until(static () => !IsSomethingUp);
        HomeAutoPushUINew();
    }

    void HomeAutoPushUINew()
    {
        if (SkipsNews || !IsAtHome || !(UI_ElvesLimitlessWork.IsLimitlessUnlocked || LocalDB.IsUserBeforeUpgradeMap)) return;
        FirstStartPushUI = false;
        foreach (var greeting in Feature.AllGreetings) Greet(greeting);
    }

    internal static void Greet(Turn greeting)
    {
        if (greeting.IsDue()) Turns.Ask(greeting with { IsForHome = true });
    }
}
