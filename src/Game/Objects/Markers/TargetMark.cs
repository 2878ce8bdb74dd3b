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

    /// <summary>A ring with four ticks that point inwards.</summary>
    public static void Paint(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width * .36f;
        foreach (var (color, width) in new[] { (Tokens.Red.Edge, .13f), (Tokens.White, .1f), (Tokens.Red.Full, .06f) })
        {
            using var line = Paints.Line(color, box.Width * width);
            canvas.DrawCircle(box.MidX, box.MidY, radius, line);
            foreach (var (x, y) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) })
                canvas.DrawLine(box.MidX + x * radius * .72f, box.MidY + y * radius * .72f, box.MidX + x * radius * 1.2f, box.MidY + y * radius * 1.2f, line);
        }
    }
}
