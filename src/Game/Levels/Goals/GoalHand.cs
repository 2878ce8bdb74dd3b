namespace Corvalis.Brambleton;

/// <summary>A hand that shows what brings a goal on, step by step, until something was merged or used. After a minute, it also goes if the player takes up something else: until then, that may be a slip.</summary>
public sealed class GoalHand : Component
{
    /// <summary>The view goes there first.</summary>
    const float SecondsUntilFirst = 1.2f, SecondsBetweenSteps = .4f;

    const int FramesUntilLook = 30;

    static GoalHand? s_shown;

    Func<GoalStep?> _find = static () => null;
    Goal _goal = new();
    Level? _place;
    GoalStep _step;
    Vector2 _start;
    SceneObject? _hand;
    Component_FingerMove? _dragging;
    double _nextLook;
    bool _isDone;
    int _deeds = -1;

    /// <param name="find">What is to be done next; null if there is nothing more.</param>
    public static void Show(Goal goal, Func<GoalStep?> find)
    {
        var shown = s_shown = GuideHand.Take<GoalHand>(HandOwner.Goal)!;
        (shown._find, shown._goal, shown._place, shown._nextLook) = (find, goal, Game.CurrentLevel, Clock.Time + SecondsUntilFirst);
    }

    /// <summary>Whether the player has just asked for it, and it brings things of a kind together.</summary>
    public static bool Gathers(MatchObjectDefinition kind) =>
        GuideHand.IsAskedFor && s_shown && s_shown!._step is { Taps: 0, Thing: var thing } && thing && thing.Definition == kind;

    public GoalHand() => GameActionHandler.OnAction += Hear;

    protected override void OnDestroyed() => GameActionHandler.OnAction -= Hear;

    protected override void OnUpdate()
    {
        if (_isDone || _goal.m_completed || Game.CurrentLevel != _place || _place is not { State: LevelStateID.Playing } || HasSomethingElse && !GuideHand.IsAskedFor)
        {
            SceneObject.Destroy();
            return;
        }
        if (_hand && !(GuideHand.IsWelcome && IsStepOpen && !HasSomethingElse)) PutAway();
        if (!_hand && GuideHand.IsWelcome && !Input.IsDown && Clock.Time >= _nextLook) GoOn();
    }

    bool HasSomethingElse => _hand && (UIManager.HasUI || MasterObjectMover.IsDraggingObject() && !MasterObjectMover.Instance.IsHolding(_step.Thing.Definition.PrefabName));

    /// <summary>How often the player has put something down, or sent somebody.</summary>
    static int Deeds => LevelUtils.levelStats.movesCount + LevelUtils.levelStats.orderCount;

    /// <summary>What walks about is found anew each time. While he taps, there may come enough for the next step.</summary>
    bool IsStepOpen => _step.Thing && !_step.Thing.IsDying && (_step.Taps > 0
        ? !_step.HasToWait && (Clock.Frame % FramesUntilLook != 0 || _find() == _step)
        : MasterObjectMover.Instance.IsDragObject(_step.Thing)
            || (_step.Thing.RequiresCellPlacement ? _step.Thing.Position2D == _start : _dragging && _dragging!.PlayTimes == 0));

    void PutAway()
    {
        _hand!.Destroy();
        (_hand, _nextLook) = (null, Clock.Time + SecondsBetweenSteps);
    }

    void GoOn()
    {
        if (_find() is not { } step)
        {
            const float SecondsToSettle = 2;
            if (Clock.RealTime < MasterObjectMover.Instance.LatestTouch + SecondsToSettle) _nextLook = Clock.Time + SecondsBetweenSteps;
            else SceneObject.Destroy();
            return;
        }
        if (step.HasToWait)
        {
            if (_step != step) Monster.TellIfResting(step.Thing);
            (_step, _start, _nextLook) = (step, step.Thing.Position2D, Clock.Time + SecondsBetweenSteps);
            return;
        }
        bool isNew = step.Thing != _step.Thing || step.Thing.RequiresCellPlacement && step.Thing.Position2D != _start;
        (_step, _start) = (step, step.Thing.Position2D);
        _hand = new("finger", SceneObject);
        var end = step.Taps > 0 ? _start : StageTo(step.To);
        if (isNew && _deeds != Deeds) UI_TutorCameraControl.BringIntoView([_start, end]); // who doesn't follow may look elsewhere
        _deeds = Deeds;
        if (step.Taps > 0)
        {
            var tapping = _hand.Add<Component_TapHand>();
            (tapping.Target, tapping.Taps) = (step.Thing, step.Taps);
            if (step.Taps == 2 && Monster.ActiveMonsters.Count > 0) Component_FingelGuide.Say(_hand, "UI/HomeTask/TwoTaps"); // one only tells its name
            return;
        }
        _dragging = _hand.Add<Component_FingerMove>();
        _dragging.SetMoveTwoTarget(_start, end);
        _dragging.SetStartTarget(step.Thing);
        if (step.Thing is Monster walker && GuideHand.IsAskedFor) walker.MeetAt(end);
    }

    /// <summary>What lies too far away to see both ends of the way is taken there in stages.</summary>
    Vector2 StageTo(Vector2 goal)
    {
        float share = CameraManager.Instance.ShareOnScreen(goal - _start);
        if (share >= 1) return goal;
        var stage = Vector2.Lerp(_start, goal, share);
        var free = Board.Instance.EmptyLivingCells.Where(cell => MergeMove.IsFree(cell) && Vector2.Distance(cell.Center, goal) < Vector2.Distance(_start, goal) - 1);
        return free.MinBy(cell => Vector2.Distance(cell.Center, stage))?.Center ?? goal;
    }

    /// <summary>What bramblings do by themselves isn't his doing, unless it is what he has waited for.</summary>
    void Hear(GameActionTypeID deed, DrawnObject? thing) => _isDone |= deed is GameActionTypeID.Match or GameActionTypeID.Activate
        || deed == _goal.GoalType && (deed is GameActionTypeID.HarvestFrom ? thing == _step.Thing : _goal.TargetCategory == CategoryID.ANY || thing && GoalSearch.IsWanted(_goal, thing!.Definition));
}

/// <summary>Something to do on the board: a thing is tapped, or taken somewhere.</summary>
/// <param name="Taps">0 for a drag.</param>
public readonly record struct GoalStep(DrawnObject Thing, int Taps, Vector2 To = default)
{
    /// <summary>A plant rests between two picks, or somebody is on his way to it.</summary>
    public bool HasToWait => Taps == 2 && !Thing.Harvest_IsAvailable(AutonomyLevelID.UserDirected);
}
