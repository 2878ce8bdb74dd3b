namespace Corvalis.Brambleton;

/// <summary>A sign over a thing on the board. It is painted once, and again only when it changes.</summary>
public sealed class MarkerRenderer : Renderer
{
    /// <summary>Pixels that it is painted with for one unit: those of the interface.</summary>
    public const float PixelsPerUnit = 100;

    /// <summary>Painted larger than it is shown, so that it stays sharp when the view comes nearer.</summary>
    const float Detail = 1.6f;

    /// <summary>Each frame has time for one sign: the one whose latest painting is the oldest. Otherwise busy bars would let a clock stand still.</summary>
    static int _frame, _turn, _next = int.MaxValue;

    SKImage? _painted;
    Task<SKImage>? _beingPainted;
    int _paintedIn;
    bool _isOld;

    public MarkerRenderer() => Layer = BoardLayer.Texts;

    /// <summary>In units.</summary>
    public Vector2 Size { get; set; } = new(.64f, .64f);

    public override Bounds Bounds => new Bounds(default, Size).Through(SceneObject.ToWorld);

    /// <summary>Paints it in a box of pixels.</summary>
    public Action<SKCanvas, SKRect>? Paint
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    }

    /// <summary>1 covers, 0 can't be seen.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>How far it goes up and down by itself, in units.</summary>
    public float Swing { get; set; }

    /// <summary>Until its turn comes, it is shown as it was. What was never seen hardly waits.</summary>
    public void Repaint() => _isOld = true;

    protected override float DrawnReach => 4 + 2 * MathF.Max(Size.X, Size.Y);

    protected override void Draw(SKCanvas canvas, SpriteBatch batch, Camera camera)
    {
        if (Paint is null || Alpha <= 0) return;
        PaintInTurn(Paint);
        if (_painted is null) return;
        batch.Flush();
        float up = Swing * MathF.Abs(MathF.Sin((float)Clock.Time * 4));
        var place = Matrix3x2.CreateScale(1, -1) * Matrix3x2.CreateTranslation(0, up) * SceneObject.ToWorld * camera.View;
        using var fading = Alpha < 1 ? new SKPaint { Color = SKColors.White.WithAlpha((byte)(Alpha * 255)) } : null;
        canvas.Save();
        canvas.Concat(new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1));
        canvas.DrawImage(_painted, Boxes.Around(0, 0, Size.X, Size.Y), Graphics.Smooth, fading);
        canvas.Restore();
    }

    protected override void OnDestroyed() => _painted?.Dispose();

    void PaintInTurn(Action<SKCanvas, SKRect> paint)
    {
        if (_isOld && _beingPainted is null && IsItsTurn())
        {
            (_isOld, _paintedIn, _turn) = (false, Clock.Frame, -1);
            _beingPainted = PaintSoon(paint);
        }
        if (_beingPainted is null || PaintingTime.IsShort && !_beingPainted.IsCompleted || PaintingTime.IsOver) return;
        _painted?.Dispose();
        _painted = Graphics.Upload(_beingPainted.GetAwaiter().GetResult());
        _beingPainted = null;
    }

    /// <summary>On its own, so that only frames with something to paint make a closure.</summary>
    Task<SKImage> PaintSoon(Action<SKCanvas, SKRect> paint) => Graphics.PaintSoon(Size * PixelsPerUnit * Detail, canvas =>
    {
        canvas.Scale(Detail);
        paint(canvas, SKRect.Create(Size.X * PixelsPerUnit, Size.Y * PixelsPerUnit));
    });

    bool IsItsTurn()
    {
        if (_frame != Clock.Frame) (_frame, _turn, _next) = (Clock.Frame, _next, int.MaxValue);
        if (!PaintingTime.IsShort || _painted is null && !PaintingTime.IsOver || _paintedIn <= _turn) return true;
        _next = Math.Min(_next, _paintedIn);
        return false;
    }
}
