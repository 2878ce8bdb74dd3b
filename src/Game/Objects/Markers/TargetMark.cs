namespace Corvalis.Brambleton;

/// <summary>Rings somebody or something that a creature was sent to, for as long as it takes to see it.</summary>
public sealed class TargetMark : Component
{
    const float Seconds = 1.6f, Large = 1.7f;

    protected override void OnStarted()
    {
        var ring = SceneObject.Get<MarkerRenderer>()!;
        SceneObject.Scale = new(Large);
        Tween.Scale(SceneObject, "Close", .35f, Vector2.One, Ease.OutBack);
        Tween.Value(SceneObject, "Fade", Seconds, share => ring.Alpha = Math.Min(1, (1 - share) * 4)).Done = SceneObject.Destroy;
    }

    /// <summary>A small sun without a face: whoever is in it gets a good morning.</summary>
    public static void Paint(SKCanvas canvas, SKRect box)
    {
        const int Rays = 10;
        float radius = box.Width * .33f;
        foreach (var (color, width) in new[] { (Tokens.Yellow.Edge, .11f), (Tokens.White, .085f), (Tokens.Yellow.Full, .05f) })
        {
            using var line = Paints.Line(color, box.Width * width);
            canvas.DrawCircle(box.MidX, box.MidY, radius, line);
            for (int ray = 0; ray < Rays; ray++)
            {
                var (y, x) = MathF.SinCos(ray * MathF.Tau / Rays);
                canvas.DrawLine(box.MidX + x * radius * 1.24f, box.MidY + y * radius * 1.24f, box.MidX + x * radius * 1.36f, box.MidY + y * radius * 1.36f, line);
            }
        }
    }
}
