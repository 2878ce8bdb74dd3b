namespace Corvalis.Brambleton;

/// <summary>What waits for a moment in which no panel shows and the player rests.</summary>
public sealed partial class UIManager
{
    /// <summary>Whoever taps or drags one thing after another isn't interrupted between them for so many seconds. Then he is: the next lesson may be his way on.</summary>
    const float LongestWork = 20;

    /// <summary>Between two merges, nobody lifts his eyes from the board for so long.</summary>
    internal const float SecondsToLookUp = 3;

    /// <summary>Waits for such a moment at home, through changes of place.</summary>
    static Queue<Action> homeScene_tipActionQueue = [];

    /// <summary>Waits for such a moment in this place.</summary>
    static Queue<Action> currentScene_tipActionQueue = [];

    /// <summary>Comes before all that waits at home.</summary>
    static Action? _first;

    static bool IsSomethingShowing => HasUI || UI_TutorManager.IsTutoring || TomeTip.AnyTutorialShowing;

    static bool IsBusy =>
        IsSomethingShowing || CommonUISystem.Instance.IsOpeningCloudShowing || Game.IsFlyDragonToUnFog || UIPanel_MainPanel.WaitToInitSocial;

    static Routine? _waitingForRest;

    /// <summary>Whether the player has something in his hand, or has only just put it down.</summary>
    public static bool IsAtWork => Input.IsDown || MasterObjectMover.IsDraggingObject()
        || Clock.RealTime < Math.Min(MasterObjectMover.Instance.LatestTouch + MasterObjectMover.SecondsToRest, MasterObjectMover.Instance.BusySince + LongestWork);

    /// <summary>Whether the player has really paused, and not only put something down. What can wait doesn't come between him and his next move.</summary>
    internal static bool HasLookedUp => !IsAtWork && Clock.RealTime >= MasterObjectMover.Instance.LatestTouch + SecondsToLookUp;

    /// <summary>While he lifts his finger, only what that has caused may show itself.</summary>
    static bool IsResting => !IsAtWork && !Input.WasReleased;

    /// <summary>Does something as soon as no panel, lesson or tip is in its way, and the player has finished what he is dragging.</summary>
    /// <param name="canChangeScene">What was asked for at home waits until the player is home again.</param>
    public void TryShowTipActionWithoutUI(bool canChangeScene, Action? action)
    {
        if (action is null) return;
        if (!IsBusy && !IsAtWork && !IsFirstDue)
        {
            action();
            return;
        }
        (Game.InAHomeArea && canChangeScene ? homeScene_tipActionQueue : currentScene_tipActionQueue).Enqueue(action);
        WaitForRest();
    }

    /// <summary>Leads the player away from what he is doing once he pauses, or at last if he never does.</summary>
    internal static void ShowInPause(Action show)
    {
        double latest = Clock.RealTime + LongestWaitForView;
        Instance.StartRoutine(WaitForPause());

        IEnumerator<Wait?> WaitForPause()
        {
            while (!HasLookedUp && Clock.RealTime < latest) yield return null;
            Game.WhenNothingShows(show);
        }
    }

    /// <summary>As above, but before all others, and only at home.</summary>
    public static void ShowFirst(Action action)
    {
        _first = action;
        WaitForRest();
    }

    static bool IsFirstDue => _first is not null && Game.IsAtHome;

    /// <summary>Does something when the player is home again and no panel is in its way.</summary>
    public void DoAtHome(Action action) => homeScene_tipActionQueue.Enqueue(action);

    public void ClearHomeWaitingAction() => homeScene_tipActionQueue.Clear();

    public void ClearCurrentSceneWaitingAction() => currentScene_tipActionQueue.Clear();

    /// <summary>What follows when the last panel has closed: rewards come, the game is saved, and what has waited gets its turn.</summary>
    public void ProgressCallBack(bool isResetMainPanel = false)
    {
        if (HasUI) EngineLog.Notice("current ui list count is not zero or has ui showing!");
        Game.CurrentLevel?.TakeHomeRewardItemList(AdManager.IsAdReward);
        if (!isResetMainPanel)
        {
            GoodsShipManager.ShipCollectComplete();
            GoodsShipManager.CheckCurrentLevelAllGoodsShip();
        }
        Game.SaveLevelOrCamp(.3f);
        StartRoutine(RunWaitingActions(isAfterPanels: true));
    }

    /// <summary>What follows when a lesson is over.</summary>
    public void TutorProgressCallBack() => StartRoutine(RunWaitingActions(isAfterPanels: false));

    /// <summary>An action that opens a panel keeps the others waiting until that has closed. Whoever plays on at once isn't locked out for them: they wait for him, too.</summary>
    static IEnumerator<Wait?> RunWaitingActions(bool isAfterPanels)
    {
        yield return Wait.RealSeconds(1);
        if (IsSomethingShowing || !RunAll() || !isAfterPanels) yield break;
        AdManager.IsAdReward = false;
        Prefs.Save();
    }

    /// <summary>Whatever shows itself meanwhile takes over: what waits comes after it.</summary>
    internal static void WaitForRest()
    {
        if (IsBusy || _waitingForRest is { IsDone: false }) return;
        _waitingForRest = Instance.StartRoutine(Rest());

        static IEnumerator<Wait?> Rest()
        {
            yield return Wait.Until(static () => IsSomethingShowing || !IsBusy && IsResting);
            _waitingForRest = null;
            RunAll();
        }
    }

    /// <returns>Whether none is left.</returns>
    static bool RunAll()
    {
        if (IsFirstDue && !IsBusy && !IsAtWork)
        {
            var first = _first!;
            _first = null;
            Guard.Call(Instance, _ => first());
        }
        bool isDone = !IsFirstDue && (!Game.IsAtHome || RunAll(homeScene_tipActionQueue)) && RunAll(currentScene_tipActionQueue);
        if (!isDone) WaitForRest();
        return isDone;
    }

    /// <returns>Whether none is left.</returns>
    static bool RunAll(Queue<Action> actions)
    {
        while (!IsBusy && !IsAtWork && actions.TryDequeue(out var action)) Guard.Call(Instance, _ => action());
        return actions.Count == 0;
    }
}
