namespace Corvalis.Brambleton;

/// <summary>Something large that stands in the world and belongs to no board. It is painted once, when it first comes into view.</summary>
sealed class SceneryPicture : Renderer
{
    const float PixelsPerUnit = 180; // sharp up to the nearest zoom

    /// <summary>How far it may move by itself, in units.</summary>
    const float Reach = .5f;

    SKImage? _painted;
    Task<SKImage>? _beingPainted;

    /// <summary>What it fills around its foot, in units, y down.</summary>
    public SKRect Box { get; set; }

    public Action<Brush>? Paint { get; set; }

    /// <summary>How it moves by itself: gets the time in seconds, and its place.</summary>
    public Func<float, Vector2, Pose>? Motion { get; set; }

    public override Bounds Bounds => new Bounds(new(Box.MidX, -Box.MidY), new(Box.Width, Box.Height)).Through(SceneObject.ToWorld);

    /// <param name="foot">Where it stands; the farther up, the farther behind.</param>
    /// <param name="up">From there to its own point.</param>
    /// <param name="forward">How much nearer it is than what else stands there.</param>
    public static SceneryPicture Put(
        SceneObject parent, string name, Vector2 foot, SKRect box, Action<Brush> paint,
        Func<float, Vector2, Pose>? motion = null, Vector2 up = default, float forward = 0)
    {
        var made = new SceneObject(name, parent) { LocalPosition = new(foot + up, foot.Y - forward) };
        return made.Add<SceneryPicture>(it => (it.Box, it.Paint, it.Motion) = (box, paint, motion));
    }

    protected override void Draw(SKCanvas canvas, SpriteBatch batch, Camera camera)
    {
        var (view, way) = (camera.View, SceneObject.ToWorld);
        if (Paint is null || !IsSeen(canvas, view) || (_painted ??= TakePicture(Paint)) is null) return;

        batch.Flush();
        var pose = Motion is null ? default : Motion((float)Clock.Time, way.Translation);
        var place = Matrix3x2.CreateScale(1, -1) * pose.ToMatrix() * way * view;
        canvas.Save();
        canvas.Concat(new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1));
        canvas.DrawImage(_painted, Box, Graphics.Smooth);
        canvas.Restore();
    }

    protected override void OnDestroyed() => _painted?.Dispose();

    bool IsSeen(SKCanvas canvas, in Matrix3x2 view)
    {
        var bounds = Bounds;
        var seen = (bounds with { Size = bounds.Size + new Vector2(2 * Reach) }).Through(view);
        return !canvas.QuickReject(Boxes.Around(seen.Center.X, seen.Center.Y, seen.Size.X, seen.Size.Y));
    }

    /// <summary>Where somebody plays, it comes as soon as another thread has painted it.</summary>
    SKImage? TakePicture(Action<Brush> paint)
    {
        _beingPainted ??= Graphics.PaintSoon(new Vector2(Box.Width, Box.Height) * PixelsPerUnit, canvas =>
        {
            canvas.Scale(PixelsPerUnit);
            canvas.Translate(-Box.Left, -Box.Top);
            paint(new(canvas));
        });
        return PaintingTime.IsShort && !_beingPainted.IsCompleted || PaintingTime.IsOver ? null : Graphics.Upload(_beingPainted.GetAwaiter().GetResult());
    }
}
