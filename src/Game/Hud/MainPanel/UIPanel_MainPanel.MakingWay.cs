namespace Corvalis.Brambleton;

/// <remarks>What stands at the edges lies over land. Signs of the board don't slip below it, and what is dragged there shows through.</remarks>
public sealed partial class UIPanel_MainPanel
{
    readonly List<Widget> _edges = [];

    /// <summary>The places that they cover in this frame, in pixels.</summary>
    readonly List<SKRect> _covered = [];

    /// <summary>How well a sign of the board can be seen: 1 beside the HUD, 0 as soon as a part of it would lie below. While a lesson holds the view, none stays half faded.</summary>
    public static float Clearance(Bounds sign)
    {
        const float Overlap = 8, Way = 24; // signs have a margin

        if (!CommonUISystem.Exists || !CameraManager.Exists || !CommonUISystem.Instance.mainPanel.SceneObject.ActiveInTree) return 1;
        var camera = CameraManager.Instance.Camera;
        var (middle, half) = (camera.ToScreen(sign.Center), sign.Size / 2 * camera.Zoom);
        float clearance = MathF.Min(1, 1 - (half.Y - middle.Y - Overlap) / Way); // nor is it cut off by the upper edge
        foreach (var place in CommonUISystem.Instance.mainPanel._covered)
        {
            var depth = half - DistanceTo(place, middle);
            clearance = MathF.Min(clearance, 1 - (MathF.Min(depth.X, depth.Y) - Overlap) / Way);
        }
        return clearance < 1 && UI_TutorManager.HoldsView ? 0 : MathF.Max(clearance, 0);
    }

    /// <summary>Moves words over the board out from below the HUD, by the shortest way into the picture.</summary>
    public static Vector2 KeepClear(Vector2 middle, Vector2 size)
    {
        if (!CommonUISystem.Exists || !CommonUISystem.Instance.mainPanel.SceneObject.ActiveInTree) return middle;
        var camera = CameraManager.Instance.Camera;
        var (at, half) = (camera.ToScreen(middle), size / 2 * camera.Zoom);
        foreach (var place in CommonUISystem.Instance.mainPanel._covered)
        {
            var depth = half - DistanceTo(place, at);
            if (depth.X <= 0 || depth.Y <= 0) continue;
            float x = place.MidX < Screen.Middle.X ? place.Right + half.X : place.Left - half.X;
            float y = place.MidY < Screen.Middle.Y ? place.Bottom + half.Y : place.Top - half.Y;
            at = MathF.Abs(x - at.X) < MathF.Abs(y - at.Y) ? at with { X = x } : at with { Y = y };
        }
        return camera.ToWorld(at);
    }

    /// <summary>Whether there is room for something round beside the HUD.</summary>
    public static bool IsFree(Vector2 place, float radius)
    {
        foreach (var covered in CommonUISystem.Instance.mainPanel._covered)
            if (DistanceTo(covered, place) is var way && MathF.Max(way.X, way.Y) < radius) return false;
        return true;
    }

    /// <summary>Whether something stands below the bars for a while: a ribbon, advice, buttons that were folded out, or words about a thing. Notices stay below that.</summary>
    public bool IsTopTaken => IsBannerUp || IsAdviceUp || InfoldBtn.Unfolded || ObjectInfoBar.IsAtTop;

    /// <summary>A thing that lies below a bar or a button can be dragged out from there. So can one behind a panel that was just closing, or behind a tip.</summary>
    bool LetsThrough(Widget? pressed, Vector2 place)
    {
        bool isClosed = !pressed || !pressed.SceneObject.ActiveInTree;
        bool isFree = isClosed || IsAtEdge(pressed) || pressed is Backdrop { IsOpenToDrags: true };
        if (!isFree || UIManager.HasUI || !Board.Exists) return false;
        var thing = Globals.GetObjectUnderScreenPoint((int)place.X, (int)place.Y);
        return thing && thing!.IsInADraggableState();
    }

    /// <summary>Whether it belongs to the bars and buttons around the board. None of them scrolls.</summary>
    public bool IsAtEdge(Widget? widget)
    {
        while (widget && !_edges.Contains(widget)) widget = widget.Around;
        return widget;
    }

    /// <summary>Pins what is always there; the middle of the screen is the board's.</summary>
    void PinToEdge(float x, float y, Widget widget, Widget? under = null)
    {
        Pin(x, y, widget, under: under);
        _edges.Add(widget);
    }

    void MakeWay()
    {
        bool isDragging = MasterObjectMover.Exists && MasterObjectMover.IsDraggingObject() && InputManager.MainActionDown; // a win takes it out of his hand
        _covered.Clear();
        foreach (var edge in _edges)
        {
            if (!edge.SceneObject.Active) continue;
            LetThrough(edge, isDragging);
            if (edge is Lines or Column) CoverWithParts(edge.SceneObject.Children);
            else Cover(edge);
        }
        if (InfoldBtn.Unfolded is var buttons && buttons) Cover(buttons);
        Label_SpendBanner.Around!.Alpha = OfferShelf.IsOpen ? 0 : 1; // the drawer lies over it
    }

    static void LetThrough(Widget edge, bool isDragging)
    {
        const float Near = 100, SeenThrough = .25f, FadeStep = .08f; // each frame

        bool isNear = isDragging && DistanceTo(PlaceOf(edge), InputManager.MouseFingerPosition) is var way && MathF.Max(way.X, way.Y) < Near;
        edge.Alpha = isNear ? MathF.Max(edge.Alpha - FadeStep, SeenThrough) : MathF.Min(edge.Alpha + FadeStep, 1);
    }

    /// <summary>Between them is free land.</summary>
    void CoverWithParts(IReadOnlyList<SceneObject> parts)
    {
        for (int i = 0; i < parts.Count; i++)
            if (parts[i].Active && parts[i].Get<Widget>() is var part && part) Cover(part);
    }

    /// <summary>What would peep out between a bar and the upper edge is hidden, too.</summary>
    void Cover(Widget widget)
    {
        const float Strip = 100;
        var place = PlaceOf(widget);
        if (place.Top < Strip) place.Top = 0;
        _covered.Add(place);
    }

    static SKRect PlaceOf(Widget widget)
    {
        var (middle, size) = (widget.PlaceOnScreen, widget.Size * widget.SceneObject.ToWorld.M11);
        return Boxes.Around(middle.X, middle.Y, size.X, size.Y);
    }

    /// <summary>From its sides to a point; below 0 within them.</summary>
    static Vector2 DistanceTo(SKRect place, Vector2 point) =>
        Vector2.Abs(new Vector2(place.MidX, place.MidY) - point) - new Vector2(place.Width, place.Height) / 2;
}
