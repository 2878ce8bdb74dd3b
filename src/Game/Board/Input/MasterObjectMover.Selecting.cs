using static Corvalis.Brambleton.ObjectMovementStateID;

namespace Corvalis.Brambleton;

public sealed partial class MasterObjectMover
{
    /// <summary>Seconds until a held object is wrapped up.</summary>
    const float SecondsUntilParcel = 3;

    /// <summary>A press and the next one have to be as quick as this to be a tap and a double tap.</summary>
    readonly Timer m_tapTimer = new(.6f);

    int m_numTaps;
    float accluteTouchTime;

    /// <summary>What was tapped last, how far back it stood, where it was touched, and when.</summary>
    (DrawnObject Thing, float Foot, Vector2 Place, double Time)? m_lastTap;

    public void TrySelectObject(DrawnObject target) => TrySelectObject(target, InputManager.PressPlace);

    void TrySelectObject(DrawnObject target, Vector2 pressPlace)
    {
        if (!target.IsInASelectableState()) return;
        if (m_activeObject != target) DeselectActiveObject();
        if (!CanBeSelectObject(target)) return;

        if (target != m_previousObject) m_numTaps = 0;
        Component_WorldPopup.RemovePopWorldUI();
        m_activeObject = target;
        BeginPress(target, pressPlace);
        State = ObjectSelected_MouseDown;
        target.Select();
    }

    /// <param name="calledFromDrawnObjectDeselect">Then it need not be told.</param>
    public void DeselectActiveObject(bool calledFromDrawnObjectDeselect = false)
    {
        bool isTornAway = State == ObjectDragging;
        State = None;
        m_objectToSend = null;
        if (!m_activeObject) return;
        if (isTornAway) m_activeObject.GoBackForLesson();

        var deselected = m_previousObject = m_activeObject;
        m_activeObject = null;
        if (!calledFromDrawnObjectDeselect) deselected.Deselect();
    }

    /// <returns>Whether something was selected, and isn't in the player's hand.</returns>
    public bool TryDeselect()
    {
        if (!m_activeObject || State == ObjectDragging) return false;
        DeselectActiveObject();
        return true;
    }

    /// <summary>An object that deselects itself tells us with this.</summary>
    public void DeselectIfActiveObject(DrawnObject toDeselect, bool calledFromDrawnObjectDeselect)
    {
        if (toDeselect == m_activeObject) DeselectActiveObject(calledFromDrawnObjectDeselect);
    }

    void Press()
    {
        if (IsReleased) m_busyObject = null;
        else if (m_busyObject) WaitFor(m_busyObject);
        else TakeHold();
    }

    void TakeHold()
    {
        CancelHightScaleFogArea();
        Feature.Tell(static it => it.OnPressed());
        var target = InputManager.ObjectUnderPress;
        if (target && TryCatchFromCarrier(target)) return;
        if (target) TrySelectObject(target);
        if (m_activeObject) return;
        if (target && target.IsInASelectableState(checkTutorial: false)) ShowThatItWaits(target);
        if (target && target.LooksLiftable) (m_busyObject, m_originalClickPoint) = (target, InputManager.PressPlace);
        else PressLand();
    }

    /// <summary>It comes along as soon as it is free, a moment after it has landed, say. Until then it shakes its head at whoever pulls it.</summary>
    void WaitFor(DrawnObject busy)
    {
        if (busy.IsInADraggableState()) TrySelectObject(busy, m_originalClickPoint);
        else if (busy.MatchState is MatchStateID.Idle or MatchStateID.ReservedByEnemy && MovedFarEnoughToInitiateDrag()) Refuse(busy);
        else return;
        m_busyObject = null;
    }

    /// <summary>It is another thing's turn: a lesson runs, or is about to.</summary>
    static void ShowThatItWaits(DrawnObject thing) => OrrinTween.ShakePosition(thing.SceneObject, "Not yet", .1f, 0);

    /// <summary>What somebody carries past looks as if it could be caught, so it can: it comes down at once.</summary>
    static bool TryCatchFromCarrier(DrawnObject carried)
    {
        if (carried.MatchState != MatchStateID.BeingCarried || UI_TutorManager.IsTutoring) return false;
        var carrier = Monster.Monsters.Find(it => it.m_carryObject == carried);
        return carrier && carrier!.TryForceDropCarriedItem(destroyObjectIfNoRoom: false);
    }

    void PressAgain(DrawnObject selected)
    {
        var target = InputManager.ObjectUnderPress;
        m_playerRecentlyDraggedOrScaled = false;
        if (target == selected)
        {
            BeginPress(selected, InputManager.PressPlace);
            State = ObjectSelected_ReclickMouseDownOnSameObject;
        }
        else if (target && target.IsInASelectableState()) TrySelectObject(target);
        else
        {
            Component_WorldPopup.RemovePopWorldUI();
            State = ObjectSelected_ReclickMouseDownOnNothingSelectable;
        }
    }

    /// <summary>The object keeps its distance from the finger while it is dragged. A tap long after the last one is a first tap.</summary>
    void BeginPress(DrawnObject target, Vector2 place)
    {
        m_originalClickPoint = place;
        var camera = CameraManager.Instance.Camera;
        var foot = camera.ToScreen(target.Position2D);
        float top = foot.Y - camera.ToScreen(target.Position2D + new Vector2(0, target.TopOverRoot)).Y;
        m_originalClickPointOffsetFromRoot = foot - m_originalClickPoint;
        m_originalClickPointOffsetFromRoot.Y = MathF.Min(m_originalClickPointOffsetFromRoot.Y, top); // what flies is held by its top
        accluteTouchTime = 0;
        if (m_tapTimer.Done) m_numTaps = 0;
        m_tapTimer.Reset();
    }

    /// <summary>A short press that went nowhere is a tap, and the second one soon after is a double tap.</summary>
    void TryTap(DrawnObject tapped)
    {
        if (m_tapTimer.Done || MovedFarEnoughToInitiateDrag() || Pointer.HasBegunOnWidget || IsMeantForTheLast(tapped)) return;
        m_lastTap = (tapped, tapped.Y, m_originalClickPoint, Clock.RealTime);
        m_tapTimer.Reset();
        var glint = GlintBehind(tapped);
        if (glint)
        {
            DeselectActiveObject();
            glint!.Tapped();
            return;
        }
        m_numTaps++;
        if (m_numTaps < 2)
        {
            tapped.Tapped();
            return;
        }
        m_numTaps = 0;
        tapped.DoubleTapped();
    }

    /// <summary>Whoever taps quickly on a post boat doesn't mean the pennies behind it, which the second tap has uncovered.</summary>
    bool IsMeantForTheLast(DrawnObject tapped)
    {
        const float SameSpot = .3f, SecondsOfSeries = .6f; // inches
        if (m_lastTap is not var (last, foot, place, time)) return false;
        bool isUncovered = (!last || last.IsDying) && tapped.Y >= foot && last.Definition != tapped.Definition;
        return isUncovered && Clock.RealTime < time + SecondsOfSeries && InputManager.ScreenToInches(Vector2.Distance(m_originalClickPoint, place)) < SameSpot;
    }

    /// <summary>Creatures like to stand where they have just picked something. Whoever taps there wants that, and not their names.</summary>
    static DrawnObject? GlintBehind(DrawnObject tapped) => tapped is not Monster ? null
        : Globals.GetObjectsUnderWorldPoint(InputManager.MouseFingerPositionWorldSpace).FirstOrDefault(static it => it.GetPrefabName() == "Life_Essence_Root");

    void ReleaseAfterSelecting(DrawnObject selected)
    {
        State = ObjectSelected_NoMouseDown;
        TryTap(selected);
    }

    /// <summary>Pressed once more, an object is tapped and let go. Held for long, it goes into a parcel.</summary>
    void HoldOrRelease(DrawnObject selected)
    {
        accluteTouchTime += Clock.FrameTime;
        if (IsReleased)
        {
            TryTap(selected);
            DeselectActiveObject();
        }
        else if (accluteTouchTime > SecondsUntilParcel) WrapUp(selected);
        else TryInitiatingObjectDrag(selected);
    }

    /// <summary>The finger is still on it, so it has to be lifted first: else it would open the parcel again.</summary>
    void WrapUp(DrawnObject held)
    {
        EngineLog.Notice("[变气泡时间到了！]");
        m_ignoringInputUntilMouseUp = true;
        DeselectActiveObject();
        var parcel = InputManager.ObjectUnderCursor == held ? held.WrapIntoLootOrb(immediately: true) : null;
        if (parcel) Globals.SwoopDropToFreeMetaCell(parcel);
    }
}
