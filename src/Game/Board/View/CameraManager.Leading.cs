using static Corvalis.Brambleton.CameraStateID;

namespace Corvalis.Brambleton;

/// <summary>The one way in which the game shows a player something that he hasn't asked for. It waits until his hand rests, and whatever he touches stays where it is.</summary>
public sealed partial class CameraManager
{
    /// <summary>Whoever moves the pointer is on his way to something.</summary>
    const float SecondsToReach = .6f;

    /// <summary>A finger can't be held back for so long before it comes down.</summary>
    const float SecondsToAim = .25f;

    /// <summary>So far from its end, in units, a glide carries nothing away from below a finger any more.</summary>
    const float SmallSlip = .3f;

    readonly Timer _untilLeading = new();
    Vector2 _pointer;
    double _latestReach = double.NegativeInfinity, _latestSlip = double.NegativeInfinity;

    /// <summary>What the player looked at, while a glance takes his view elsewhere.</summary>
    Vector2? _playersView;

    /// <summary>Whether the land has just slid away from below the pointer. Whoever presses then has meant something else.</summary>
    public bool HasSlipped => Clock.RealTime < _latestSlip + SecondsToAim;

    /// <summary>Whether the player does nothing here that he would miss: then the game may even take him along.</summary>
    public bool IsViewFree => IsHandAtRest && Calm.HasLookedUp && !MasterObjectMover.Instance.IsLookedAt;

    bool IsHandAtRest => !Calm.IsAtWork && !Calm.IsEngrossed && Clock.RealTime > _latestReach + SecondsToReach;

    /// <summary>Glides there as soon as he rests. If he touches anything before, it forgets about it.</summary>
    public void Lead(Vector2 world, float afterSeconds = 0, Action? onArrival = null)
    {
        GoTo(Leading, world, onArrival);
        _untilLeading.Set(afterSeconds);
        _playersView = null;
    }

    /// <summary>Shows a place and comes back, also if there was something else to show just before.</summary>
    public void GlanceAt(Vector2 world, float afterSeconds = .6f, Action? onArrival = null)
    {
        var view = CurrentState == Leading && _playersView is { } before ? before : Position2D;
        Lead(world, afterSeconds, () =>
        {
            onArrival?.Invoke();
            GlideBackTo(view);
        });
        _playersView = view;
    }

    /// <summary>Shows where at home something has found room, if not in sight.</summary>
    public void GlanceAfter(Vector2 cell)
    {
        if (Game.InAHomeArea && !IsHeld && !Input.IsDown && !UI_TutorManager.IsTutoring && !UIManager.HasUI && !IsUncovered(cell)) GlanceAt(cell);
    }

    /// <summary>For what has just come: the land only slides if he couldn't see it otherwise, and never while he merges.</summary>
    /// <param name="canWait">He is only shown where it is, and goes on where he was.</param>
    public void Greet(DrawnObject arrival, bool canWait = false)
    {
        var place = arrival.m_metaCell?.Anchor.Center ?? arrival.DrawnCenter;
        if (Calm.IsEngrossed || isLocked || Game.IsFlyDragonToUnFog || IsInSight(place)) return;
        if (canWait) GlanceAt(place, afterSeconds: 0);
        else Lead(place);
    }

    /// <summary>Gives the player back what he looked at, once he has seen what there is here.</summary>
    void GlideBackTo(Vector2 world)
    {
        Lead(world, afterSeconds: 2);
        _playersView = world;
    }

    void Update_Leading()
    {
        if (Input.WasPressed || InputManager.ZoomUnits != 0 || MasterObjectMover.IsDraggingObject())
        {
            (CurrentState, _onCameraTransitionComplete) = (Idle, null);
            CheckForDrag();
            return;
        }
        if (!_untilLeading.IsUpdateDone(Clock.FrameTime) || !HasSlipped && !IsHandAtRest) return;
        var aim = Reachable(m_focusPoint);
        if (Vector2.Distance(Position2D, aim) > SmallSlip) _latestSlip = Clock.RealTime;
        if (GlideTo(aim, k_SwoopDistanceRatioToCoverPer60thSecond)) EndTransition();
    }

    void WatchHand()
    {
        if (_pointer == Input.Pointer) return;
        (_pointer, _latestReach) = (Input.Pointer, Clock.RealTime);
    }
}
