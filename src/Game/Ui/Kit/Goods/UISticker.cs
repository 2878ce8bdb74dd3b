/*
 * Draws a spiked star in four layers, from a shifted shadow up to a light inner star, and lays one
 * held label over it. Star gives the outline for each layer, scaled by its own factor, while the
 * words are a child that Arrange insets by 13% on each side.
 */
namespace Corvalis.Brambleton;

/// <summary>A jagged sticker, a little askew, with one loud word: "900%", "Best". At most one on a screen.</summary>
public sealed class UISticker : Widget
{
    const int Spikes = 14;
    const float Lean = -9;

    readonly Tone _tone;
    readonly float _size;

    public UISticker(string words, Tone tone, float size = 150)
    {
        (_tone, _size) = (tone, size);
        Words = Hold(new UILabel(words, new(size * .25f, Tokens.White, tone.Edge)));
        // Scene objects turn against the canvas's sense, so the opposite sign lets the words lean
        // with the star.
        Words.SceneObject.Rotation = -Lean;
    }

    public UILabel Words { get; }

    protected override object PaintKey => (typeof(UISticker), _tone);

    protected override Vector2 Measure(float room) => new(_size);

    protected override void Arrange(Vector2 size) => Put(Words, SKRect.Create(size.X, size.Y).Inset(size.X * .13f));

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        canvas.RotateDegrees(Lean, place.MidX, place.MidY);
        canvas.Polygon(new(50, 24, 40, 90), Star(place, 1.02f, drop: 7));
        canvas.Polygon(Tokens.White, Star(place, 1.02f));
        canvas.Polygon(_tone.Full, Star(place, .93f));
        canvas.Polygon(_tone.Light.WithAlpha(120), Star(place, .78f, drop: -3));
    }

    static SKPoint[] Star(SKRect place, float size, float drop = 0) => [.. Enumerable.Range(0, Spikes * 2).Select(i =>
    {
        // Even steps are tips, odd ones notches: at width 150 and size 1.02, radii 76.5 and about
        // 65.8.
        var (sin, cos) = MathF.SinCos(i * MathF.PI / Spikes);
        float radius = place.Width / 2 * size * (i % 2 == 0 ? 1 : .86f);
        return new SKPoint(place.MidX + cos * radius, place.MidY + sin * radius + drop);
    })];
}
