namespace Corvalis.Brambleton;

/// <summary>A question or a choice that hangs over a thing on the board; there is one at most. A new one, or a tap on the board, closes it.</summary>
public class Component_WorldPopup : Component_WorldTip
{
    const float PopupInterval = .15f, SecondsUntilView = .2f;
    const float SpeedOfView = .045f, SpeedOfZoom = .75f;

    static readonly TutorStep[] LessonsThatPointAtIt =
        [TutorStep.Tip_DemonIsland_Build, TutorStep.Tip_DemonIsland_Horn, TutorStep.Tip_DemonIsland_Obstacle, TutorStep.Tip_DemonIsland_Mine];

    readonly Timer PopupIntervalTimer = new(PopupInterval);

    /// <summary>The one that is open.</summary>
    public static Component_WorldPopup? CurrentScenePopWorldUI { get; private set; }

    /// <summary>What it hangs over.</summary>
    public DrawnObject? BindObject { get; private set; }

    public WorldPopupStateID StateID { get; private set; }

    /// <summary>1 keeps its size on the screen when the view comes nearer, 0 its size on the board.</summary>
    public float zoomEffect { get; set; }

    /// <summary>Runs when it goes away, for whatever reason.</summary>
    public event Action<Component_WorldPopup>? Event_ToCallWhenDestroy;

    float VectorIncrementX { get; set; }
    float VectorIncrementY { get; set; }

    /// <summary>Closes the open one, unless a lesson points at it.</summary>
    public static void RemovePopWorldUI()
    {
        bool isTaught = UI_TutorManager.IsTutoring && LessonsThatPointAtIt.Contains(UI_TutorManager.currentTutorStep);
        if (CurrentScenePopWorldUI && !isTaught) CurrentScenePopWorldUI.OnHide();
    }

    /// <param name="incrementY">Units above the thing.</param>
    public void Init(DrawnObject? obj, float incrementY = 0, float incrementX = 0)
    {
        if (!obj) return;
        (BindObject, VectorIncrementY, VectorIncrementX) = (obj, incrementY, incrementX);
        UpdatePosition();
        SceneObject.Scale = Vector2.Zero;
        SetStateID(WorldPopupStateID.Spawn);
        DelayInvoke.DelayDo(UpdateBounds, SecondsUntilView);
    }

    public void OnHide() => SetStateID(WorldPopupStateID.Disappear);

    /// <summary>From now on, only code closes it.</summary>
    public void RemoveAutoClose()
    {
        if (CurrentScenePopWorldUI == this) CurrentScenePopWorldUI = null;
    }

    /// <summary>Once it goes, it goes.</summary>
    public void SetStateID(WorldPopupStateID state)
    {
        if (StateID == WorldPopupStateID.Disappear) return;
        StateID = state;
        PopupIntervalTimer.Set(PopupInterval);
    }

    public void UpdatePosition()
    {
        if (!BindObject) return;
        var bounds = Globals.GetTotalBounds(BindObject.m_root);
        PutAt(new(BindObject.X + VectorIncrementX, bounds.Max.Y + VectorIncrementY + BindObject.WorldUIPosYOffset));
        SceneObject.Scale = Vector2.One;
    }

    public void Clear() => SceneObject.Destroy();

    /// <summary>It lies over everything, so nothing else is touched through it.</summary>
    protected override float GetZ() => (BindObject ? BindObject.Z : 0) - 100;

    protected override void OnCreated()
    {
        RemovePopWorldUI();
        CurrentScenePopWorldUI = this;
    }

    protected override void OnUpdate()
    {
        if (StateID == WorldPopupStateID.Display && zoomEffect > 0) FollowZoom();
        if (StateID is not (WorldPopupStateID.Spawn or WorldPopupStateID.Disappear)) return;
        PopupIntervalTimer.Update(Clock.FrameTime);
        float share = PopupIntervalTimer.Done ? 1 : PopupIntervalTimer.PercentElapsed;
        if (StateID == WorldPopupStateID.Disappear) share = 1 - share;
        SceneObject.Scale = new(share);
        Fade(share * share);
        if (!PopupIntervalTimer.Done) return;
        if (StateID == WorldPopupStateID.Disappear) Clear();
        else StateID = WorldPopupStateID.Display;
    }

    protected override void OnDestroyed()
    {
        RemoveAutoClose();
        Event_ToCallWhenDestroy?.Invoke(this);
    }

    void FollowZoom()
    {
        var camera = CameraManager.Instance;
        float aim = 1 + (camera.ZoomCounteractionScale - 1) * zoomEffect;
        SceneObject.Scale += (new Vector2(aim) - SceneObject.Scale) * SpeedOfZoom;
    }

    /// <summary>Where it stands out of the view, that comes along.</summary>
    void UpdateBounds()
    {
        if (!this || CameraManager.Instance.CurrentState != CameraStateID.Idle) return;
        var signs = SceneObject.GetAll<MarkerRenderer>().ToList();
        if (signs.Count == 0) return;
        var bounds = signs.Select(static sign => sign.Bounds).Aggregate(static (all, next) => all.Around(next));
        var camera = CameraManager.Instance.Camera;
        var low = camera.ToWorld(new(Screen.Width / 9f, Screen.Height - CameraManager.CoveredBelow));
        var high = camera.ToWorld(new(Screen.Width * 8 / 9f, Screen.Height * 3 / 20f));
        var way = Vector2.Max(bounds.Max - high, default) + Vector2.Min(bounds.Min - low, default);
        if (way != default) CameraManager.Instance.SwoopTo(CameraManager.Instance.Position2D + way, swoopSpeed: SpeedOfView);
    }
}

public enum WorldPopupStateID
{
    None,
    Spawn,
    Display,
    Disappear,
}
