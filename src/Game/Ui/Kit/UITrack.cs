using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A bar with prizes along it, each at the amount that opens it.</summary>
public sealed class UITrack : Widget
{
    const float BarHeight = 34;
    const float NumberHeight = 40;

    readonly Tone _tone;
    readonly float _width;
    readonly (int Amount, UIPrize Prize)[] _stops;

    public UITrack(Tone tone, float width, params (int Amount, UIPrize Prize)[] stops)
    {
        (_tone, _width, _stops) = (tone, width, stops);
        foreach (var (_, prize) in stops) Hold(prize);
    }

    /// <summary>What the amounts are, such as "Day {0}"; empty for bare numbers.</summary>
    public string Term { get; init; } = "";

    /// <summary>How much is done.</summary>
    public float Value
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    }

    /// <summary>How far it is filled, in shares of its width.</summary>
    public float Filled => StopsDone / _stops.Length;

    float PrizeSize => _stops.Max(static stop => stop.Prize.Want(0).X);

    protected override Vector2 Measure(float room) => new(MathF.Min(room, _width), PrizeSize + NumberHeight);

    protected override void Arrange(Vector2 size)
    {
        for (int i = 0; i < _stops.Length; i++) PutAround(_stops[i].Prize, PlaceOf(i + 1, size.X), PrizeSize / 2);
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        var bar = SKRect.Create(0, (PrizeSize - BarHeight) / 2, place.Width - PrizeSize / 2, BarHeight);
        UIProgress.PaintBar(canvas, bar, PlaceOf(StopsDone, place.Width) / bar.Width, _tone);
        for (int i = 0; i < _stops.Length; i++)
        {
            var below = Boxes.Around(PlaceOf(i + 1, place.Width), PrizeSize + NumberHeight * .6f, PrizeSize, NumberHeight);
            canvas.Write(Term == "" ? $"{_stops[i].Amount:n0}" : Terms.Say(Term, _stops[i].Amount), below, new(Small, _stops[i].Amount <= Value ? Tokens.Ink : Soft));
        }
    }

    /// <summary>Stops stand equally far apart, whatever their amounts; between two of them it fills evenly.</summary>
    float StopsDone
    {
        get
        {
            float before = 0;
            for (int i = 0; i < _stops.Length; i++)
            {
                if (Value < _stops[i].Amount) return i + (Value - before) / (_stops[i].Amount - before);
                before = _stops[i].Amount;
            }
            return _stops.Length;
        }
    }

    float PlaceOf(float stop, float width) => stop * (width - PrizeSize / 2) / _stops.Length;
}
