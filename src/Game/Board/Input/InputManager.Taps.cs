namespace Corvalis.Brambleton;

public static partial class InputManager
{
    const float k_screenInchesToInitiateObjectDrag = .1f;

    static Timer m_tapTimer = new(.6f);
    static SceneObject? m_activeGameObject;
    static SceneObject? m_previouslyTappedObject_ForDoubleTap;
    static Vector2 m_originalClickPoint;
    static bool m_mainActionDownLastFrame;

    /// <summary>Whether the pointer is on something that wants to know it, such as a button over the board.</summary>
    public static bool IsOverListener
    {
        get
        {
            var touched = GameObjectUnderCursor;
            return touched && touched.Get<IGameObjectInputListener>() is not null;
        }
    }

    /// <summary>Whether the press has gone so far that it is no tap any more.</summary>
    public static bool MouseFingerMovementIsDrag() =>
        (MainActionDown || m_mainActionDownLastFrame)
        && ScreenToInches(Vector2.Distance(MouseFingerPosition, m_originalClickPoint)) > k_screenInchesToInitiateObjectDrag;

    /// <summary>A pointer that does nothing costs nothing: what lies under it isn't even looked up.</summary>
    static bool IsAtRest =>
        MouseFingerPosition == m_lastMouseFingerPosition && !IsDown(KeyInputID.MainAction) && !InputJustReleased(KeyInputID.MainAction);

    static void UpdateGameObjectTaps()
    {
        m_tapTimer.Update(Clock.FrameTime);
        if (MainActionDown && !m_mainActionDownLastFrame) m_originalClickPoint = MouseFingerPosition;
        if (Plume_HasPriority || IsAtRest) ClearActiveGameObjectState();
        else UpdateGameObjectTaps_Main();
        m_mainActionDownLastFrame = MainActionDown;
    }

    static void UpdateGameObjectTaps_Main()
    {
        var target = GameObjectUnderCursor;
        if (IsDown(KeyInputID.MainAction) && target)
        {
            if (InputJustPressed(KeyInputID.MainAction))
            {
                m_tapTimer.Reset();
                m_activeGameObject = target;
                return;
            }
            if (target == m_activeGameObject)
            {
                Tell(target, static it => it.On_GameObject_Held());
                return;
            }
        }
        else if (InputJustReleased(KeyInputID.MainAction) && m_activeGameObject)
        {
            Release(m_activeGameObject);
            return;
        }
        else if (target) Tell(target, static it => it.On_GameObject_Hovered());
        ClearActiveGameObjectState();
    }

    /// <summary>A press that was short and went nowhere is a tap, and the second one soon after is a double tap.</summary>
    static void Release(SceneObject released)
    {
        Tell(released, static it => it.On_GameObject_Released());
        if (m_tapTimer.Done || MouseFingerMovementIsDrag() || Pointer.HasBegunOnWidget) return;

        if (released == m_previouslyTappedObject_ForDoubleTap)
        {
            Tell(released, static it => it.On_GameObject_DoubleTapped());
            m_activeGameObject = m_previouslyTappedObject_ForDoubleTap = null;
        }
        else
        {
            Tell(released, static it => it.On_GameObject_Tapped());
            m_previouslyTappedObject_ForDoubleTap = released;
        }
        m_tapTimer.Reset();
    }

    static void ClearActiveGameObjectState()
    {
        m_activeGameObject = null;
        if (m_tapTimer.Done) m_previouslyTappedObject_ForDoubleTap = null;
    }

    static void Tell(SceneObject touched, Action<IGameObjectInputListener> what)
    {
        if (touched.Get<IGameObjectInputListener>() is { } listener) what(listener);
    }
}
