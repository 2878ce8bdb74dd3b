using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Sits in a swimming ring where the ship belongs, and says when that comes.</summary>
sealed class ShipCrab : Component
{
    /// <summary>In seconds.</summary>
    public const float TimeToWalk = 2.967f;

    const string Walking = "Walk";

    /// <summary>In units.</summary>
    const float Way = 1.6f, Height = .7f, HeightOfSign = 1.75f;

    static readonly Vector2 Size = new(1.5f), SizeOfSign = new(2.6f, .64f);

    readonly MarkerRenderer _crab, _sign;
    string _words = "";

    /// <summary>Where the ship has arrived; null while it is on its way.</summary>
    string? _harbour;

    public ShipCrab()
    {
        _crab = Add(Height, Size, Paint);
        _crab.Layer = BoardLayer.Things;
        _sign = Add(HeightOfSign, SizeOfSign, PaintSign);
    }

    /// <param name="words">How long it takes; nothing while it is busy with its legs.</param>
    public void Say(string words) => Show(words, harbour: null);

    /// <summary>The ship has arrived on the other side, and that is where its cargo is.</summary>
    public void SayDone(string harbour) => Show("", harbour);

    /// <summary>Sideways, of course.</summary>
    public void Walk(bool isIn) => Tween.Value(SceneObject, Walking, TimeToWalk, share =>
    {
        float away = isIn ? 1 - share : share;
        SceneObject.LocalPosition = new(-Way * away, .06f * MathF.Abs(MathF.Sin(share * 30)), 0);
        _crab.Alpha = Math.Min(1, 3 * (1 - away));
    });

    void Show(string words, string? harbour)
    {
        _sign.IsOn = words != "" || harbour is not null;
        if ((_words, _harbour) != (words, harbour)) _sign.Repaint();
        (_words, _harbour) = (words, harbour);
    }

    MarkerRenderer Add(float height, Vector2 size, Action<SKCanvas, SKRect> paint) =>
        new SceneObject("Picture", SceneObject) { LocalPosition = new(0, height, 0) }.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (size, paint));

    protected override void OnEnabled() => (SceneObject.LocalPosition, _crab.Alpha) = (default, 1);

    static void Paint(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        canvas.Scale(1, .55f, box.MidX, box.Bottom);
        canvas.Picture("1f6df", box.Inset(8), 6);
        canvas.Restore();
        canvas.Picture("1f980", Boxes.Around(box.MidX, box.Top + box.Height * .48f, box.Width * .62f, box.Height * .62f), 3);
    }

    void PaintSign(SKCanvas canvas, SKRect box)
    {
        const float Clock = 44;

        if (_harbour is { } place)
        {
            PaintDone(canvas, box, place);
            return;
        }
        var style = new TextStyle(34, White, Night);
        var glass = Boxes.Around(box.MidX, box.MidY, Clock + style.Measure(_words) + 40, box.Height);
        canvas.Glass(glass, glass.Height / 2);
        canvas.Picture("23f0", Boxes.Around(glass.Left + 12 + Clock / 2, glass.MidY, Clock, Clock), 2);
        canvas.Write(_words, glass with { Left = glass.Left + Clock + 4 }, style);
    }

    /// <summary>A parcel, and the place where it waits.</summary>
    static void PaintDone(SKCanvas canvas, SKRect box, string place)
    {
        const float Picture = 50;

        var pill = Boxes.Around(box.MidX, box.MidY, 3 * Picture, box.Height - 8);
        canvas.Candy(pill, pill.Height / 2, Green);
        canvas.Picture("1f4e6", Boxes.Around(pill.MidX - Picture * .6f, pill.MidY - 2, Picture, Picture), 2);
        canvas.Picture(place, Boxes.Around(pill.MidX + Picture * .6f, pill.MidY - 2, Picture, Picture), 2);
    }
}
