using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A wheel of ten prizes. Its pointer stands still at the top.</summary>
public sealed class UIWheel : Widget
{
    const int Slots = 10;
    const float Turn = 360f / Slots;

    /// <summary>Its part of the whole width.</summary>
    const float Rim = .035f;

    readonly float _size;
    readonly Widget _disc;
    readonly Widget _fields;
    readonly Widget _pointer;
    readonly Widget _hub;

    float _turnedBefore;

    /// <param name="hub">In its middle: the button that turns it.</param>
    public UIWheel(float size, Widget hub)
    {
        _size = size;
        _disc = Hold(new Drawing(size, size, static (canvas, place) => PaintDisc(canvas, place)));
        _fields = Hold(new Drawing(size, size, static (canvas, place) => PaintFields(canvas, place)));
        DrawnObjectIcons = [.. Enumerable.Range(0, Slots).Select(_ => new UICommonIconItem(size * .145f))];
        foreach (var icon in DrawnObjectIcons) Hold(icon);
        _hub = Hold(hub);
        _pointer = Hold(new Drawing(84, 96, static (canvas, place) => PaintPointer(canvas, place)));
    }

    /// <summary>The first one stands below the pointer; the others follow to the right.</summary>
    public UICommonIconItem[] DrawnObjectIcons { get; }

    /// <summary>How far it has turned, in degrees.</summary>
    public float Turned
    {
        get;
        set
        {
            field = value;
            _fields.SceneObject.Rotation = -value;
            Resize();
        }
    }

    /// <summary>At full speed its fields would flicker. So they blur into one colour, and the prizes are only seen as it slows down.</summary>
    protected override void OnLateUpdate()
    {
        const float Clear = 1, Blurred = 3, LeastOfFields = .25f; // degrees a frame

        float clarity = Math.Clamp((Blurred - MathF.Abs(Turned - _turnedBefore)) / (Blurred - Clear), 0, 1);
        _turnedBefore = Turned;
        _fields.Alpha = MathF.Max(clarity, LeastOfFields);
        foreach (var icon in DrawnObjectIcons) icon.Alpha = clarity;
    }

    protected override Vector2 Measure(float room) => new(_size);

    protected override void Arrange(Vector2 size)
    {
        Put(_disc, SKRect.Create(size.X, size.Y));
        Put(_fields, SKRect.Create(size.X, size.Y));
        for (int i = 0; i < Slots; i++)
        {
            var (sin, cos) = MathF.SinCos((i * Turn + Turned) * MathF.PI / 180);
            PutAround(DrawnObjectIcons[i], size.X / 2 + sin * size.X * .355f, size.Y / 2 - cos * size.Y * .355f);
        }
        PutAround(_hub, size.X / 2, size.Y / 2);
        PutAround(_pointer, size.X / 2, 26);
    }

    /// <summary>Within its rim, it has the colour that all fields have together.</summary>
    static void PaintDisc(SKCanvas canvas, SKRect place)
    {
        canvas.Shadow(place, place.Width / 2, 12, 110);
        canvas.Box(place, place.Width / 2, Honey, HoneyLow);
        canvas.Rim(place, place.Width / 2, 4, Tints.Rgb(0xFFF0C4), Wood);
        canvas.Box(place.Inset(place.Width * Rim), place.Width / 2, Tints.Rgb(0xE6D1E4));
    }

    static void PaintFields(SKCanvas canvas, SKRect place)
    {
        var disc = place.Inset(place.Width * Rim);
        for (int i = 0; i < Slots; i++)
        {
            using var paint = new SKPaint { IsAntialias = true };
            paint.Color = i == 0 ? Tints.Rgb(0xFFC94D) : i % 2 == 0 ? Tints.Rgb(0xFFF1D2) : Tints.Rgb(0xCDB0F5);
            canvas.DrawArc(disc, i * Turn - 90 - Turn / 2, Turn, true, paint);
        }
        for (int i = 0; i < Slots; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * Turn * MathF.PI / 180);
            float far = place.Width * (1 - Rim) / 2;
            canvas.Box(Boxes.Around(place.MidX + sin * far, place.MidY - cos * far, 18, 18), 9, White, Tints.Rgb(0xFFE9A8));
        }
    }

    static void PaintPointer(SKCanvas canvas, SKRect place)
    {
        canvas.Polygon(Red.Edge, new(place.Left, place.Top + 6), new(place.Right, place.Top + 6), new(place.MidX, place.Bottom));
        canvas.Polygon(Red.Full, new(place.Left + 9, place.Top + 11), new(place.Right - 9, place.Top + 11), new(place.MidX, place.Bottom - 13));
        canvas.Polygon(Red.Light, new(place.Left + 9, place.Top + 11), new(place.MidX, place.Top + 11), new(place.MidX, place.Bottom - 13));
    }
}
