namespace Corvalis.Brambleton;

/// <remarks>Panels and the HUD.</remarks>
public sealed partial class UI_TutorDoAction
{
    const float SecondsUntilOffer = .2f;

    static bool unlimitedEngeryPushed;

    public static void CloseAllUI() => UIManager.Instance.CloseAllUI(progressCB: true, isUseTween: true);

    public static void RefreshUIGoal()
    {
        if (Game.CurrentLevel?.Data is { ActiveStarGoals: { } goals } level && (level.IsAHomeArea || level.IsEventLevel))
            GoalManager.SetLevelGoalsTextAndState(goals, level.LevelID);
    }

    public static void ForceUnfoldMenu() => CommonUISystem.Instance.mainPanel.InfoldBtn.ForceUnfold(isForLesson: true);

    /// <summary>Once in each run, the free work is offered.</summary>
    public static void OpenLimitlessWindow() => DelayInvoke.DelayDo(static () =>
    {
        if (unlimitedEngeryPushed) return;
        unlimitedEngeryPushed = true;
        Turns.Ask(Moment.Free, static () => CommonUISystem.Instance.mainPanel.ElvesLimitlessWork.Event_BtnClick());
    }, SecondsUntilOffer, ignoreTimeScale: true);

    /// <summary>Whoever has something to fetch there is led to it once the lesson is over.</summary>
    public static void OpenGifts() => Turns.Ask(Moment.Free, static () =>
    {
        if (LocalDB.hasNormalLoginReward7Day || LocalDB.hasVideoLoginReward7Day) UIManager.Show(Doors.Gifts, page: "");
    });
}
