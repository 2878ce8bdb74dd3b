namespace Corvalis.Brambleton;

/// <summary>Whether the player is busy, looks at something, or rests.</summary>
[Listens(nameof(Listen))]
public static class Calm
{
    /// <summary>Between two merges, nobody lifts his eyes from the board for so long.</summary>
    internal const float SecondsToLookUp = 3;

    /// <summary>Whoever taps or drags one thing after another isn't interrupted between them for so many seconds. Then he is: the next lesson may be his way on.</summary>
    const float LongestWork = 20;

    /// <summary>How long one looks at what has come out of a merge, at land that has woken, or at a place that one comes to.</summary>
    const float SecondsToSeeIt = 2;

    /// <summary>Nobody is led away from land that he has just won.</summary>
    const float SecondsToLookAround = 4;

    /// <summary>Nothing new follows at once on a panel or a lesson.</summary>
    const float SecondsToBreathe = 1;

    const float SecondsOfPeace = 5;

    static double _latestSight = double.NegativeInfinity, _latestArrival = double.NegativeInfinity, _latestLand = double.NegativeInfinity, _busyUntil, _leftInPeaceUntil;

    internal static double SinceArrival => Clock.Time - _latestArrival;

    /// <summary>Whether the player has something in his hand, or has only just put it down.</summary>
    public static bool IsAtWork => Input.IsDown || MasterObjectMover.IsDraggingObject()
        || Clock.RealTime < Math.Min(MasterObjectMover.Instance.LatestTouch + MasterObjectMover.SecondsToRest, MasterObjectMover.Instance.BusySince + LongestWork);

    /// <summary>Whether the player has really paused, and not only put something down. What can wait doesn't come between him and his next move.</summary>
    internal static bool HasLookedUp => !IsAtWork && Clock.RealTime >= MasterObjectMover.Instance.LatestTouch + SecondsToLookUp;

    /// <summary>Whether he has something in his hand, or still looks at what he has just merged or woken. Then his view is his own.</summary>
    internal static bool IsEngrossed => MasterObjectMover.IsDraggingObject() || !HasSeenIt && SinceArrival > SecondsToSeeIt;

    /// <summary>Whether no panel, lesson or tip is in the way or has only just gone, and his hand is free.</summary>
    internal static bool IsFree => !IsBusy && Clock.Time >= _busyUntil && !IsAtWork;

    /// <summary>Whether it was free before this frame. While he lifts his finger, only what that has caused may show itself.</summary>
    internal static bool HasLasted => IsFree && !Input.WasReleased;

    /// <summary>Whether he reads a panel, or prices in the open drawer.</summary>
    internal static bool IsReading => UIManager.HasUI || CommonUISystem.Exists && CommonUISystem.Instance.mainPanel.OfferShelf.IsOpen;

    internal static bool IsSomethingShowing => IsReading || UI_TutorManager.IsTutoring || TomeTip.AnyTutorialShowing;

    static bool IsBusy => Clock.Time < _leftInPeaceUntil
        || IsSomethingShowing || CommonUISystem.Instance.uiPanel_loadPanel.IsShowing || CommonUISystem.Instance.IsOpeningCloudShowing || Game.IsFlyDragonToUnFog || Game.IsDayDue || UIPanel_MainPanel.WaitToInitSocial;

    /// <summary>Whether the player has had time to look at what has come last.</summary>
    internal static bool HasSeenIt => Clock.Time >= _latestSight + SecondsToSeeIt;

    /// <summary>Whether he rests, and has nothing new to look at, to read or to choose. Whoever can touch nothing before the next lesson makes no move that it could interrupt.</summary>
    internal static bool HasPaused => !IsEngrossed && HasLookedUp && Clock.Time > _latestLand + SecondsToLookAround && FloatingTextPlume.currentShowingCount == 0 && !Component_WorldPopup.CurrentScenePopWorldUI
        || DrawnObject.IsLessonNear;

    /// <summary>Whether he rests, and nobody is about to greet him, or shows him what he has just asked for.</summary>
    internal static bool HasSettled => HasPaused && !CommonUISystem.Instance.IsReceiving && !GuideHand.IsAskedFor;

    /// <summary>Called in every frame.</summary>
    internal static void Watch()
    {
        if (IsSomethingShowing) _busyUntil = Clock.Time + SecondsToBreathe;
        else Patience.CountPlay();
    }

    /// <summary>There is something new to look at.</summary>
    internal static void CountSight() => _latestSight = Clock.Time;

    /// <summary>Fog lifts, and there is a whole place to look at.</summary>
    internal static void CountLand() => _latestSight = _latestLand = Clock.Time;

    /// <summary>He couldn't do what he was asked for, and does whatever he likes first.</summary>
    internal static void LeaveInPeace() => _leftInPeaceUntil = Clock.Time + SecondsOfPeace;

    /// <summary>The player has come to another place.</summary>
    internal static void CountArrival() => _latestSight = _latestArrival = Clock.Time;

    static void Listen()
    {
        GameActionHandler.OnAction += static (kind, _) =>
        {
            if (kind == GameActionTypeID.Match) CountSight();
        };
        GameActionHandler.OnCount += static (kind, _) =>
        {
            if (kind == GameActionTypeID.HealLandCell) CountSight();
        };
    }
}
