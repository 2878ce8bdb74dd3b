namespace Corvalis.Brambleton;

/// <summary>Lets something drift over the board, from the left edge of the screen until it is gone. Whoever touches it has it.</summary>
public sealed class Component_WindCarried : Component
{
    /// <summary>The effect that it leaves behind it.</summary>
    public const string Trail = "ParticleRoot_WindTrail";

    const string Flight = "CarriedByWind";

    /// <summary>So far behind the board it is gone, as a share of the board's width.</summary>
    const float FarBehind = .1f;

    /// <summary>So much faster it comes out from behind the goals, where nobody can touch it.</summary>
    const float Gust = 5;

    /// <summary>It moves on while somebody aims at it: where nothing else is, beside it is near enough. In units.</summary>
    const float Reach = .4f;

    DrawnObject m_drawnObject = null!;
    EffectRenderer? _trail;
    float m_speed;
    bool hide, _isCaught;

    /// <summary>Whether it is nobody's yet.</summary>
    public static bool Has(DrawnObject thing) => thing.SceneObject.Get<Component_WindCarried>() is var wind && wind && wind.IsOn;

    /// <param name="speed">Units a second.</param>
    public void Init(float speed) => m_speed = speed;

    protected override void OnCreated()
    {
        m_drawnObject = SceneObject.Get<DrawnObject>()!;
        m_drawnObject.SetRootPosition(FindStart());
        Rise();
        var trail = Globals.CreateFromPrefab(Trail);
        if (!trail) return;
        (trail.Parent, trail.LocalPosition) = (m_drawnObject.m_localPositionAnimTarget, new(0, m_drawnObject.TopOverRoot / 2, .01f));
        _trail = trail.Get<EffectRenderer>();
    }

    protected override void OnUpdate()
    {
        Hide(UI_TutorManager.IsTutoring && !_isCaught && !m_drawnObject.Selected && m_drawnObject.m_metaCell is null);
        if (_isCaught && m_drawnObject.Selected && MasterObjectMover.Instance.State == ObjectMovementStateID.ObjectSelected_NoMouseDown) m_drawnObject.Deselect(); // it was only tapped
        if (m_drawnObject.Selected) Catch();
        else if (_isCaught || m_drawnObject.m_metaCell is not null) ComeDown();
        else if (m_drawnObject.Idle && !hide && !Game.IsSimulationPaused() && !UIManager.IsPacking) Drift();
    }

    void Rise()
    {
        m_drawnObject.Renderer.Play(Flight, static frame => ThingMotion.Carried((float)frame / Clock.Rate));
        m_drawnObject.SetSortLayer(BoardLayer.Flying);
        WidenTouch(Reach);
    }

    /// <summary>In the player's hand it is where it will fall.</summary>
    void Catch()
    {
        if (!_isCaught) Sink();
        _isCaught = true;
    }

    void Sink()
    {
        Tween.Stop(SceneObject, Flight);
        m_drawnObject.SetDefaultSortLayer();
        WidenTouch(-Reach);
    }

    void WidenTouch(float reach)
    {
        var collider = SceneObject.Get<Collider>();
        if (collider) collider.Size += new Vector2(reach);
    }

    /// <summary>Left of the screen, in its middle third. At home, where much of the screen may be sea, near the board.</summary>
    Vector2 FindStart()
    {
        const float Margin = 5, Depth = 3.5f;
        var strip = GuiManager.GetWorldSpaceRectOfScreenByRatio(-.3f, .25f, -.1f, .55f);
        var board = Board.Instance.m_bounds;
        float height = m_drawnObject.Renderer.Bounds.Size.Y;
        float low = Math.Min(strip.Top, strip.Bottom), high = Math.Max(strip.Top, strip.Bottom);
        float x = Globals.Random(strip.Left, strip.Right), y = FindWay(low - height, high - height);
        if (Game.InAHomeArea && y < board.Min.Y) y = board.Min.Y + Globals.Random(Margin, Margin + Depth) - height;
        else if (Game.InAHomeArea && y > board.Max.Y) y = board.Max.Y - Globals.Random(Margin, Margin + Depth) - height;
        return new(x, y);
    }

    /// <summary>Of a few heights, the one where it passes over the least that the player may want.</summary>
    static float FindWay(float low, float high)
    {
        const int Tries = 4;
        const float Breadth = .9f;
        DrawnObject[] wanted = [.. DrawnObject.GetAllDrawnObjects().Where(static it => it && it.m_metaCell is not null && it.IsInADraggableState())];
        return Enumerable.Range(0, Tries).Select(_ => Globals.Random(low, high))
            .MinBy(y => wanted.Count(it => MathF.Abs(it.Y - y - ThingMotion.CarriedHeight) < Breadth));
    }

    void Drift()
    {
        float speed = IsBehindGoals() ? m_speed * Gust : m_speed;
        m_drawnObject.SetRootPosition(m_drawnObject.Position2D + new Vector2(speed * Clock.FrameTime, 0));
        var board = Board.Instance.m_bounds;
        if (m_drawnObject.X <= board.Max.X + FarBehind * board.Size.X) return;
        Sink();
        m_drawnObject.DestroyDrawnObject();
    }

    bool IsBehindGoals()
    {
        var goals = CommonUISystem.Instance.mainPanel.GoalColumn;
        float left = CameraManager.Instance.Camera.ToScreen(m_drawnObject.Renderer.Bounds.Min).X;
        return left < goals.PlaceOnScreen.X + goals.Size.X / 2;
    }

    /// <summary>The player has caught it. If he only touched it, it finds a place by itself; if there is none, the wind takes it up again.</summary>
    void ComeDown()
    {
        if (!_isCaught) Sink();
        _isCaught = false;
        if (m_drawnObject.m_metaCell is null && m_drawnObject.Idle) Globals.SwoopDropToFreeMetaCell(m_drawnObject);
        if (m_drawnObject.m_metaCell is null && m_drawnObject.RequiresCellPlacement)
        {
            Rise();
            return;
        }
        TapGuide.OnCaught();
        if (_trail) _trail.Stop();
        IsOn = false;
    }

    /// <summary>Nothing flies past while somebody is taught.</summary>
    void Hide(bool isHidden)
    {
        if (hide == isHidden) return;
        hide = isHidden;
        Globals.SetVisibility(m_drawnObject.m_root, !isHidden);
        if (_trail) _trail.SceneObject.Active = !isHidden;
        foreach (var collider in m_drawnObject.m_root.GetAll<Collider>(inactive: true)) collider.IsOn = !isHidden;
    }
}
