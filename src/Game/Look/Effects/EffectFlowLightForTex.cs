using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Every few seconds, a band of light runs across a golden face. It lies over that, and has its size.</summary>
public sealed class EffectFlowLightForTex : Widget
{
    const float mUvSpeed = .02f, mUvXMax = .9f, mTimeInterval = 3;

    /// <summary>How far the band leans, and how wide it is, in parts of the face's height.</summary>
    const float Lean = .3f, Breadth = .25f;

    readonly Vector2 _size;
    readonly Drawing _band;

    public EffectFlowLightForTex(float width, float height)
    {
        _size = new(width, height);
        _band = Hold(new Drawing(height * (Lean + Breadth), height, PaintBand) { Softness = .5f });
    }

    protected override bool Clips => true;

    protected override void OnEnabled() => StartRoutine(Flow());

    protected override Vector2 Measure(float room) => _size;

    protected override void Arrange(Vector2 size) => PutAround(_band, size.X / 2, size.Y / 2);

    /// <summary>From beyond one edge to beyond the other. Then it rests.</summary>
    IEnumerator<Wait?> Flow()
    {
        float way = _size.X + _band.Size.X;
        while (true)
        {
            for (float mUvAdd = 0; mUvAdd < mUvXMax; mUvAdd += mUvSpeed)
            {
                _band.SceneObject.LocalPosition = new((mUvAdd / mUvXMax - .5f) * way, 0, 0);
                _band.Alpha = 1;
                yield return null;
            }
            _band.Alpha = 0;
            yield return Wait.Seconds(mTimeInterval);
        }
    }

    static void PaintBand(SKCanvas canvas, SKRect place)
    {
        using var light = Paints.Slope(default, new(place.Height * Breadth, 0), White.WithAlpha(0), White.WithAlpha(120), White.WithAlpha(0));
        canvas.Translate(place.Left + place.Height * Lean, place.Top);
        canvas.Skew(-Lean, 0);
        canvas.DrawRect(0, 0, place.Height * Breadth, place.Height, light);
    }
}
