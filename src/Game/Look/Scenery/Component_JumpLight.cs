namespace Corvalis.Brambleton;

/// <summary>A gleam in a round glass: always as wide as the glass is where it is.</summary>
sealed class Component_JumpLight : Renderer
{
    const float Thickness = .16f;

    readonly SKPaint _gleam = Paints.Slope(new(0, -Thickness / 2), new(0, Thickness / 2), Tints.Rgb(0xFFFFFF, .6f), Tints.Rgb(0xFFFFFF, 0));

    /// <summary>Of the glass, whose middle is its parent's place.</summary>
    public float radius { get; set; }

    public override Bounds Bounds => new(SceneObject.Position.AsVector2(), new(Width, Thickness));

    protected override float DrawnReach => 2 * radius;

    float Width => 2 * MathF.Sqrt(MathF.Max(0, radius * radius - SceneObject.LocalPosition.Y * SceneObject.LocalPosition.Y));

    protected override void OnCreated() => SceneObject.Add<HighLightJump>();

    protected override void Draw(SKCanvas canvas, SpriteBatch batch, Camera camera)
    {
        batch.Flush();
        var place = camera.ToScreen(SceneObject.Position.AsVector2());
        canvas.Save();
        canvas.Translate(place.X, place.Y);
        canvas.Scale(camera.Zoom, -camera.Zoom * SceneObject.Scale.Y);
        canvas.DrawOval(0, 0, Width / 2, Thickness / 2, _gleam);
        canvas.Restore();
    }

    protected override void OnDestroyed() => _gleam.Dispose();
}
