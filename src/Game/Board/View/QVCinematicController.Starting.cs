/*
 * Turns a target's name, a scene object or a CinematicsData record into a close-up through the
 * positional TryStartCinematic, which refuses while IsInCinematic is set. A record with a
 * screenTakeoverId goes to TryTakeScreen instead, which shows a copied template with a button and
 * leaves IsInCinematic false. A close-up is wound up by EndCinematic and Finish, a takeover by
 * OnOKClicked.
 */
namespace Corvalis.Brambleton;

/// <remarks>Other ways to begin: by a name, by a thing, by a record, or with something that takes the whole screen.</remarks>
public sealed partial class QVCinematicController
{
    /// <summary>
    /// Finish clears this before invoking it, so a callback that starts the next record doesn't
    /// lose the new one.
    /// </summary>
    Action? _onCinematicComplete;
    SceneObject? _screenTakeoverAnimation;
    Widget? ScreenTakeoverUI;

    /// <summary>What can be shown by its name.</summary>
    public List<SceneObject> CinematicTargets { get; } = [];

    /// <summary>Only the bars come, and the HUD makes way.</summary>
    public bool TryStartCinematic(Action? onTransitionComplete) => TryStartCinematic(Vector2.One, onTransitionComplete);

    public bool TryStartCinematic(string targetName, Action? onTransitionComplete, bool shouldMoveCamera, float transitionTime, float zoom)
    {
        var target = CinematicTargets.Find(it => it && it.Name == targetName);
        if (target) return TryStartCinematic(target!, onTransitionComplete, shouldMoveCamera, transitionTime, zoom);
        EngineLog.Error($"Cannot start cinematic to target: {targetName}, target not found");
        return false;
    }

    public bool TryStartCinematic(SceneObject target, Action? onTransitionComplete, bool shouldMoveCamera, float transitionTime, float zoom)
    {
        // Runs before the check, so a takeover goes away even if the close-up is then refused.
        HideTakeover();
        if (IsInCinematic) return false;
        InputManager.IsZoomDisabled = true;
        return TryStartCinematic(new Vector2(target.Position.X, target.Position.Y), onTransitionComplete, shouldMoveCamera, transitionTime, zoom);
    }

    /// <param name="onCinematicComplete">Called once, when everything is as it was.</param>
    /// <returns>False while another one runs, or when there is nothing to show.</returns>
    public bool TryStartCinematic(CinematicsData data, Action? onCinematicComplete)
    {
        if (IsInCinematic) return false;
        _onCinematicComplete = onCinematicComplete;
        HideTakeover();
        EngineLog.Notice($"Showing Cinematic with id {data.ID} and screentakeover: {data.screenTakeoverId} ");
        if (data.screenTakeoverId != "") return TryTakeScreen(data);

        // Passed on as the transition's callback, so the time counts from the view's arrival: with
        // 1 to travel and 2 to stay, the bars leave after about 3 seconds. With 0 it is null, and
        // the bars stay until EndCinematic is called elsewhere.
        Action? end = data.CinematicDuration > 0 ? () => EndCinematic(data.CinematicDuration) : null;
        if (data.TargetName != "") return TryStartCinematic(data.TargetName, end, shouldMoveCamera: true, data.TransitionDuration, data.Zoom);
        InputManager.IsZoomDisabled = true;
        return TryStartCinematic(new Vector2(data.ScreenPositionX, data.ScreenPositionY), end, shouldMoveCamera: true, data.TransitionDuration, data.Zoom);
    }

    /// <summary>The player has seen enough of what takes the whole screen.</summary>
    public void OnOKClicked()
    {
        // EndCinematic does nothing while IsInCinematic is false, so the zoom lock, the hidden
        // panel and the size are undone here.
        HideTakeover();
        InputManager.IsZoomDisabled = false;
        Hud.ShowMainPanelAnimation();
        ReturnToInitialZoom();
    }

    bool TryTakeScreen(CinematicsData data)
    {
        _screenTakeoverAnimation = Templates.Find(data.screenTakeoverId)?.Copy();
        if (!_screenTakeoverAnimation)
        {
            EngineLog.Error($"There is nothing called {data.screenTakeoverId} to take the screen.");
            return false;
        }
        InputManager.IsZoomDisabled = true;
        // Even a size of 0 matters: the view keeps its size, but ZoomToSize remembers it for
        // OnOKClicked to return to.
        ZoomToSize(data.Zoom, data.TransitionDuration);
        var view = CameraManager.Instance.Position2D;
        _screenTakeoverAnimation!.Position = new(view, view.Y - 1);
        var animation = _screenTakeoverAnimation.Get<QVScreenTakeoverAnimation>();
        if (animation) animation!.Init(OnOKClicked);
        ScreenTakeoverUI = Kit.Button(Tokens.Green, "Script/Button_Okay", OnOKClicked, 300);
        Kit.Pin(_bars, .5f, .9f, ScreenTakeoverUI);
        Hud.HideMainPanelAnimation();
        return true;
    }

    /// <summary>
    /// Clearing both fields makes a repeated call harmless.
    /// </summary>
    void HideTakeover()
    {
        if (ScreenTakeoverUI) ScreenTakeoverUI!.SceneObject.Destroy();
        if (_screenTakeoverAnimation) _screenTakeoverAnimation!.Destroy();
        (ScreenTakeoverUI, _screenTakeoverAnimation) = (null, null);
    }
}
