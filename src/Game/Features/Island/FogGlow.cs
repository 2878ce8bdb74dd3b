/*
 * Lays a pulsing white shape over the cells of a fog area. Create builds the outline once from the
 * area's cells, and Paint redraws it with a new alpha until the component is destroyed.
 */
namespace Corvalis.Brambleton;

/// <summary>Fog that was touched glows, so that one sees how far it reaches.</summary>
public sealed class FogGlow : Component
{
    const int OverAllFog = 1000;

    SKPath _shape = null!;
    readonly SKPaint _ink = new() { IsAntialias = true };

    public static FogGlow Create(Component_FogArea area)
    {
        using var builder = new SKPathBuilder();
        // Each cell adds its four corners: cell (2, 3) gives (2, 3), (3, 3), (3, 4) and (2, 4).
        foreach (var (x, y) in area.Fog) builder.AddPoly([LandGrid.At(x, y), LandGrid.At(x + 1, y), LandGrid.At(x + 1, y + 1), LandGrid.At(x, y + 1)]);
        var made = new SceneObject(nameof(FogGlow), area.SceneObject).Add<FogGlow>(it => it._shape = builder.Detach());
        made.SceneObject.Add<PaintRenderer>(it => (it.Layer, it.Order, it.Paint) = (BoardLayer.Fog, OverAllFog, made.Paint));
        return made;
    }

    protected override void OnDestroyed()
    {
        _shape.Dispose();
        _ink.Dispose();
    }

    void Paint(SKCanvas canvas, Camera camera)
    {
        // Alpha is 70 where the wave is 0 and 120 where it is 1.
        _ink.Color = SKColors.White.WithAlpha((byte)(70 + 50 * Curves.Wave((float)Clock.Time)));
        camera.EnterWorld(canvas);
        canvas.DrawPath(_shape, _ink);
        canvas.Restore();
    }
}
