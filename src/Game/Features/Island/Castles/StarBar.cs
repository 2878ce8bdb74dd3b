namespace Corvalis.Brambleton;

/// <summary>The stars that a castle or a mine has got, over it. The next one fills from the left.</summary>
public sealed class StarBar : Component
{
    /// <summary>The highest mine needs one more, which shows how far it is.</summary>
    public const int OfMines = 3;

    const float Star = .34f, Gap = .1f, Swollen = 1.45f;
    const string Filling = "Fill", Swelling = "Swell", Light = "Light";

    int _count;
    float _filled;
    float _swell = 1;
    DrawnObject _thing = null!;
    MarkerRenderer _marker = null!;

    /// <param name="filled">Whole stars, and how far the next one is.</param>
    public static StarBar Create(DrawnObject thing, int count, float filled)
    {
        var made = new SceneObject(nameof(StarBar), thing.m_root) { LocalPosition = new(0, -thing.Renderer.Sprite.Box.Bottom - Gap, -.1f) };
        return made.Add<StarBar>(it =>
        {
            (it._thing, it._count, it._filled) = (thing, count, filled);
            it._marker = made.Add<MarkerRenderer>(marker => (marker.Size, marker.Paint) = (new(Star * (count + 1), Star * Swollen), it.Paint));
        });
    }

    public void Fill(float filled)
    {
        const float Seconds = 25f / Clock.Rate;

        float before = _filled;
        Tween.Stop(SceneObject, Filling);
        Tween.Value(SceneObject, Filling, Seconds, share =>
        {
            _filled = float.Lerp(before, filled, share);
            _marker.Repaint();
        });
    }

    /// <summary>The next star swells: the thing is held, or something that it wants.</summary>
    public void TouchScale() => Swell(Swollen, glows: true);

    public void TouchStop() => Swell(1, glows: false);

    void Swell(float size, bool glows)
    {
        const float Seconds = .5f;

        float before = _swell;
        Tween.Stop(SceneObject, Swelling);
        Tween.Value(SceneObject, Swelling, Seconds, share =>
        {
            _swell = float.Lerp(before, size, share);
            _marker.Repaint();
        }, Ease.Soft);
        if (glows) _thing.Renderer.Play(Light, static frame => new(Shine: .18f + .12f * Curves.Wave((float)frame / Clock.Rate)));
        else Tween.Stop(_thing.SceneObject, Light);
    }

    void Paint(SKCanvas canvas, SKRect box)
    {
        const float Size = Star * MarkerRenderer.PixelsPerUnit;

        float left = box.MidX - _count * Size / 2;
        for (int i = 0; i < _count; i++)
        {
            float size = i == (int)_filled ? Size * _swell : Size;
            var star = SKRect.Create(left + i * Size - (size - Size) / 2, box.MidY - size / 2, size, size);
            UIStarRow.PaintStar(canvas, star.Inset(2), _filled - i, 0x6A5590);
        }
    }
}
