namespace Corvalis.Brambleton;

public static partial class InputManager
{
    const float kFingerZoomConversionFactor = 2.5f;

    /// <summary>Zoom units for a notch of the wheel.</summary>
    const float WheelUnits = .1f;

    /// <summary>On while a film or a lesson holds the view.</summary>
    public static bool IsZoomDisabled;

    static float m_touchZoomChange;
    static bool m_zoomTouchLastFrame;
    static bool m_zoomTouchThisFrame;
    static float m_currentZoomFingerSeparation;
    static float m_prevZoomFingerSeparation;
    static Vector2 m_zoomTouchCenter;
    static Vector2 m_zoomFingerCenterWorldPreZoom;
    static Vector2 m_panDisplacementFromZooming;

    /// <summary>Whether two fingers are on the screen for the second frame at least.</summary>
    public static bool ZoomTouch_IsZooming => m_zoomTouchLastFrame && m_zoomTouchThisFrame;

    /// <summary>The middle between the two fingers.</summary>
    public static Vector2 ZoomTouchCenter => m_zoomTouchCenter;

    /// <summary>Above 0 when fingers spread or the wheel turns forward: the view comes nearer. A wheel over a panel turns that.</summary>
    public static float ZoomUnits
    {
        get
        {
            if (IsZoomDisabled || Plume_HasPriority && !IsOverHud) return 0;
            return ZoomTouch_IsZooming
                ? m_touchZoomChange / ((Screen.Width + Screen.Height) * .5f) * kFingerZoomConversionFactor
                : Input.Wheel * WheelUnits;
        }
    }

    static bool IsOverHud => !Pointer.HasPress && !UIManager.HasUI && CommonUISystem.Exists && CommonUISystem.Instance.mainPanel.IsAtEdge(Pointer.Hovered);

    /// <summary>Called by the camera before it changes its size.</summary>
    public static void PreZoom()
    {
        if (m_fingerCount == 2) m_zoomFingerCenterWorldPreZoom = ToWorld(m_zoomTouchCenter);
    }

    /// <summary>Called by the camera when it has changed its size.</summary>
    public static void PostZoom()
    {
        if (m_fingerCount == 2) m_panDisplacementFromZooming = ToWorld(m_zoomTouchCenter) - m_zoomFingerCenterWorldPreZoom;
    }

    public static void ZoomSkipped() => m_panDisplacementFromZooming = default;

    static void UpdateZoomTouch()
    {
        if (m_fingerCount > 1) m_currentZoomFingerSeparation = Vector2.Distance(m_touch0.Place, m_touch1.Place);
        m_zoomTouchThisFrame = m_fingerCount == 2;
        if (m_zoomTouchThisFrame) m_zoomTouchCenter = (m_touch0.Place + m_touch1.Place) / 2;
        if (ZoomTouch_IsZooming) m_touchZoomChange = m_currentZoomFingerSeparation - m_prevZoomFingerSeparation;
    }
}
