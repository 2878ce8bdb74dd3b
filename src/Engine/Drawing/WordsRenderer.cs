namespace Corvalis.Brambleton.Engine;

/// <summary>Words in the world. They are painted once and then drawn as a picture: written anew for each zoom, they would be slow.</summary>
public sealed class WordsRenderer : Renderer
{
    /// <summary>Pixels of a text's size for one unit.</summary>
    const float PixelsPerUnit = 100;

    /// <summary>Painted larger than it is shown, so that it stays sharp when it grows.</summary>
    const float Detail = 1.6f;

    /// <summary>Room around the letters for their outline.</summary>
    const float Margin = .25f;

    SKImage? _painted;

    public string Text
    {
        get;
        set
        {
            if (field != value) Forget();
            field = value;
        }
    } = "";

    public TextStyle Style
    {
        get;
        set
        {
            if (field != value) Forget();
            field = value;
        }
    }

    /// <summary>1 covers, 0 can't be seen.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>How large the words are, in units, before their object is scaled.</summary>
    public Vector2 Size => new Vector2(Style.Measure(Text), Style.Size) / PixelsPerUnit;

    protected internal override void Draw(SKCanvas canvas, SpriteBatch batch, Camera camera)
    {
        if (Text == "" || Alpha <= 0) return;
        batch.Flush();
        var place = Matrix3x2.CreateScale(1, -1) * SceneObject.ToWorld * camera.View;
        var size = Size + new Vector2(2 * Margin * Style.Size / PixelsPerUnit);
        using var fading = Alpha < 1 ? new SKPaint { Color = SKColors.White.WithAlpha((byte)(Alpha * 255)) } : null;
        canvas.Save();
        canvas.Concat(new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1));
        canvas.DrawImage(_painted ??= Paint(), Boxes.Around(0, 0, size.X, size.Y), Graphics.Smooth, fading);
        canvas.Restore();
    }

    protected internal override void OnDestroyed() => Forget();

    SKImage Paint()
    {
        var size = Size * PixelsPerUnit + new Vector2(2 * Margin * Style.Size);
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(size.X * Detail), (int)MathF.Ceiling(size.Y * Detail)));
        surface.Canvas.Scale(Detail);
        surface.Canvas.Write(Text, SKRect.Create(size.X, size.Y), Style);
        return Graphics.Upload(surface.Snapshot());
    }

    void Forget()
    {
        _painted?.Dispose();
        _painted = null;
    }
}
