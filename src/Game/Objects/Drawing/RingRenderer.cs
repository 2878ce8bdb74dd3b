/*
 * Draws a tinted ring at its object's place, working out middle and size from the camera on each
 * draw, so it follows movement and zoom.
 */
namespace Corvalis.Brambleton;

/// <summary>Marks the ground under something that stands on no cell.</summary>
public sealed class RingRenderer : Renderer
{
    /// <summary>
    /// Flatter than wide: at a zoom of 100, 50 by 29.
    /// </summary>
    static readonly Vector2 Half = new(.5f, .29f); // units

    public RingRenderer() => Layer = BoardLayer.Highlights;

    public uint Color { get; set; }

    protected override void Draw(SKCanvas canvas, SpriteBatch batch, Camera camera)
    {
        var middle = camera.ToScreen(SceneObject.ToWorld.Translation);
        var size = Half * camera.Zoom;
        batch.Draw(ShapeSheet.SourceOf(Shape.Ring), new(size.X, 0, 0, size.Y, middle.X, middle.Y), Tints.Rgb(Color), Look.Plain);
    }
}
