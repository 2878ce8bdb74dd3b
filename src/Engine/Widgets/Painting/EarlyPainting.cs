namespace Corvalis.Brambleton.Engine;

/// <summary>Where somebody plays, another thread paints what takes long, and it is seen as soon as it is done.</summary>
/// <param name="reach">How far its shadow reaches out of its place.</param>
sealed class EarlyPainting(Action<SKCanvas, SKRect> paint, float reach = 0)
{
    (Vector2 Size, float Scale, Task<SKImage> Picture)? _begun;

    /// <summary>Begins with it when it is asked for the first time.</summary>
    /// <param name="size">Of its place.</param>
    /// <param name="scale">At which it is wanted.</param>
    public bool IsDone(Vector2 size, float scale)
    {
        if (_begun is { } before && (before.Size != size || MathF.Abs(before.Scale - scale) > .002f)) Forget();
        if (!PaintingTime.IsShort) return true;
        var begun = _begun ??= (size, scale, Begin(size, scale));
        return begun.Picture.IsCompleted;
    }

    /// <summary>It has to be painted anew.</summary>
    public void Forget() => _begun = null;

    /// <summary>Pixel by pixel, if it is done.</summary>
    public void Draw(SKCanvas canvas, SKRect place)
    {
        if (_begun is not { Picture: { IsCompletedSuccessfully: true } picture, Scale: var scale })
        {
            paint(canvas, place);
            return;
        }
        canvas.Save();
        canvas.Scale(1 / scale);
        canvas.DrawImage(picture.Result, new SKPoint(-ReachAt(scale), -ReachAt(scale)), new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Restore();
    }

    float ReachAt(float scale) => MathF.Ceiling(reach * scale);

    Task<SKImage> Begin(Vector2 size, float scale) => Graphics.PaintSoon(size * scale + new Vector2(2 * ReachAt(scale)), canvas =>
    {
        canvas.Translate(ReachAt(scale), ReachAt(scale));
        canvas.Scale(scale);
        paint(canvas, SKRect.Create(size.X, size.Y));
    });
}
