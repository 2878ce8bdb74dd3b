namespace Corvalis.Brambleton.Engine;

/// <summary>
/// A place among the widgets for what is drawn otherwise: a thing of the board, an effect.
/// It keeps to the widgets' order, and is cut off and fades as they do. Its units are pixels, y up.
/// </summary>
public class Showcase(float width, float height) : Widget
{
    readonly List<Renderer> _shown = [];

    /// <summary>Whether what it shows is cut off at its edges.</summary>
    public bool CutsOff { get; set; }

    /// <summary>Rounds its corners, as far as to a circle. It counts only where things are cut off.</summary>
    public float Radius { get; set; }

    /// <summary>Greys out what it shows, or turns its colours.</summary>
    public SKColorFilter? Filter { get; set; }

    /// <summary>Whether there is nothing to draw.</summary>
    protected internal virtual bool IsEmpty => _shown.Count == 0;

    protected override Vector2 Measure(float room) => new(width, height);

    /// <summary>Takes over the drawing of all that hangs on it now.</summary>
    protected internal void CollectRenderers()
    {
        foreach (var renderer in _shown) renderer.Showcase = null;
        _shown.Clear();
        _shown.AddRange(SceneObject.GetAll<Renderer>(inactive: true));
        foreach (var renderer in _shown)
        {
            renderer.Showcase = this;
            renderer.ReadDepth();
        }
        _shown.Sort(static (a, b) => a.LiesBehind(b) ? -1 : b.LiesBehind(a) ? 1 : 0);
    }

    /// <param name="canvas">In pixels of the logical screen.</param>
    internal void Draw(SKCanvas canvas, SpriteBatch batch, in VisibleWidget it)
    {
        bool needsLayer = it.Alpha < 1 || Tint.Alpha < 255 || Filter is not null;
        using var layer = needsLayer ? new SKPaint { Color = SKColors.White.WithAlpha((byte)(it.Alpha * Tint.Alpha)), ColorFilter = Filter } : null;
        int saved = layer is null ? canvas.Save() : canvas.SaveLayer(layer);
        canvas.ClipRect(it.Clip);
        if (CutsOff) ClipToOwnPlace(canvas, it.Place);
        batch.Begin(canvas);
        DrawThings(canvas, batch);
        batch.Flush();
        canvas.RestoreToCount(saved);
    }

    /// <param name="canvas">In pixels of the logical screen.</param>
    protected virtual void DrawThings(SKCanvas canvas, SpriteBatch batch)
    {
        foreach (var renderer in _shown)
            if (renderer.IsRunning) renderer.Draw(canvas, batch, Interface.Camera);
    }

    void ClipToOwnPlace(SKCanvas canvas, in Matrix3x2 place)
    {
        var half = Size / 2;
        var box = place.Map(new(-half.X, -half.Y, half.X, half.Y));
        using var shape = new SKRoundRect(box, Radius * place.M11);
        canvas.ClipRoundRect(shape, antialias: true);
    }
}
