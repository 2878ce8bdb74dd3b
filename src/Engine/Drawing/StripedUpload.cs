namespace Corvalis.Brambleton.Engine;

/// <summary>Moves a large picture to the graphics card a strip at a time, so that no frame waits for all of it.</summary>
public sealed class StripedUpload(SKImage picture) : IDisposable
{
    const int Strip = 16;

    readonly SKSurface _surface = Graphics.MakeSurface(new(picture.Width, picture.Height));
    int _moved;

    /// <returns>The whole picture there, when this was the last strip.</returns>
    public SKImage? GoOn()
    {
        var place = SKRectI.Create(0, _moved, picture.Width, Math.Min(Strip, picture.Height - _moved));
        using (var strip = picture.Subset(place)) _surface.Canvas.DrawImage(strip, 0, _moved, SKSamplingOptions.Default);
        _moved += place.Height;
        return _moved == picture.Height ? Graphics.Upload(_surface.Snapshot()) : null;
    }

    public void Dispose()
    {
        _surface.Dispose();
        picture.Dispose();
    }
}
