namespace Corvalis.Brambleton;

/// <summary>Shows something from near: dark bars come in above and below, and the HUD makes way.</summary>
public sealed partial class QVCinematicController : Component
{
    /// <summary>Of a bar. Half of it lies beyond the edge of the screen while it is in, and all of it while it is out.</summary>
    const float Height = 180;

    const float TimeOfBars = .3f, TimeOfReturn = 1;
    const string Bars = "Bars";

    /// <summary>Only what hangs on the interface is drawn over the board.</summary>
    readonly SceneObject _bars = new(Bars, UIManager.GetUIParent(UILayer.Background));

    readonly SceneObject TopBlackBar, BottomBlackBar;

    /// <summary>How far the player saw before the last close-up; 0 until there was one.</summary>
    float _currentZoom;

    public QVCinematicController() => (TopBlackBar, BottomBlackBar) = (Bar(1), Bar(-1));

    public bool IsInCinematic { get; private set; }

    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    /// <param name="position">Where the view goes, if it is to move.</param>
    /// <param name="zoom">Half the height that can be seen then; 0 leaves the view as it is.</param>
    /// <returns>False while another one runs.</returns>
    public bool TryStartCinematic(
        Vector2 position, Action? onTransitionComplete = null, bool shouldMoveCamera = false, float transitionTime = 1, float zoom = 0)
    {
        if (IsInCinematic) return false;
        IsInCinematic = true;
        Hud.HideMainPanelAnimation();
        Slide(Height, 0);
        if (!CameraManager.Exists) return true;
        if (zoom > 0) ZoomToSize(zoom, transitionTime);
        if (shouldMoveCamera) CameraManager.Instance.SwoopTo(position, onTransitionComplete, SpeedFor(transitionTime));
        return true;
    }

    /// <param name="delay">Seconds that it still lasts.</param>
    public void EndCinematic(float delay) => DelayInvoke.DelayDo(() =>
    {
        if (this && IsInCinematic) Slide(0, Height).Done = Finish;
    }, delay);

    protected override void OnDestroyed() => _bars.Destroy();

    /// <summary>Power may fly to some fog meanwhile: the HUD comes back when that has lifted.</summary>
    void Finish()
    {
        IsInCinematic = false;
        InputManager.IsZoomDisabled = false;
        if (!Game.IsFlyDragonToUnFog) Hud.ShowMainPanelAnimation();
        if (Game.InLevelOrHome) ReturnToInitialZoom();
        var complete = _onCinematicComplete;
        _onCinematicComplete = null;
        complete?.Invoke();
    }

    void ReturnToInitialZoom()
    {
        if (_currentZoom > 0) CameraManager.Instance.ZoomTo(_currentZoom, TimeOfReturn);
    }

    /// <summary>A size below 1 only remembers how far the player saw. While the view is still on its way back to that, it is known already.</summary>
    void ZoomToSize(float zoom, float transitionTime)
    {
        if (!CameraManager.Instance.IsZooming) _currentZoom = CameraManager.Instance.Zoom;
        if (zoom >= 1) CameraManager.Instance.ZoomTo(zoom, transitionTime);
    }

    /// <summary>The share of the way that a glide covers in each frame.</summary>
    static float SpeedFor(float seconds) => .075f / MathF.Max(seconds, .1f);

    Tween Slide(float from, float to)
    {
        Tween.Stop(SceneObject, Bars);
        return Tween.Value(SceneObject, Bars, TimeOfBars, share =>
        {
            float way = float.Lerp(from, to, share);
            (TopBlackBar.LocalPosition, BottomBlackBar.LocalPosition) = (new(0, way, 0), new(0, -way, 0));
        });
    }

    /// <summary>It hangs on its edge, and goes with that when the window changes its shape.</summary>
    /// <param name="side">1 is above, -1 below.</param>
    SceneObject Bar(int side)
    {
        var black = new Drawing(Screen.UsualWidth * 3, Height, static (canvas, place) => canvas.Box(place, 0, SKColors.Black));
        var bar = new Pinned(.5f, side > 0 ? 0 : 1, black, border: -Height / 2).SceneObject;
        (bar.Parent, bar.LocalPosition) = (_bars, new(0, side * Height, 0));
        return bar;
    }
}

public sealed partial class InLevel_UIEventHandler
{
    QVCinematicController? _cinematics;

    public QVCinematicController QVCinematicController =>
        _cinematics ? _cinematics : _cinematics = new SceneObject(nameof(QVCinematicController), SceneObject).Add<QVCinematicController>();
}
