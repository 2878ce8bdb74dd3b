using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A wheel of ten prizes. Its pointer stands still at the top.</summary>
public sealed class UIWheel : Widget
{
    const int Slots = 10;
    const float Turn = 360f / Slots;

    readonly float _size;
    readonly Widget _disc;
    readonly Widget _pointer;
    readonly Widget _hub;

    /// <param name="hub">In its middle: the button that turns it.</param>
    public UIWheel(float size, Widget hub)
    {
        _size = size;
        _disc = Hold(new Drawing(size, size, static (canvas, place) => PaintDisc(canvas, place)));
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
            _disc.SceneObject.Rotation = -value;
            Resize();
        }
    }

    protected override Vector2 Measure(float room) => new(_size);

    protected override void Arrange(Vector2 size)
    {
        Put(_disc, SKRect.Create(size.X, size.Y));
        for (int i = 0; i < Slots; i++)
        {
            var (sin, cos) = MathF.SinCos((i * Turn + Turned) * MathF.PI / 180);
            PutAround(DrawnObjectIcons[i], size.X / 2 + sin * size.X * .355f, size.Y / 2 - cos * size.Y * .355f);
        }
        PutAround(_hub, size.X / 2, size.Y / 2);
        PutAround(_pointer, size.X / 2, 26);
    }

    static void PaintDisc(SKCanvas canvas, SKRect place)
    {
        float rim = place.Width * .035f;
        canvas.Shadow(place, place.Width / 2, 12, 110);
        canvas.Box(place, place.Width / 2, Honey, HoneyLow);
        canvas.Rim(place, place.Width / 2, 4, Tints.Rgb(0xFFF0C4), Wood);
        var disc = place.Inset(rim);
        for (int i = 0; i < Slots; i++)
        {
            using var paint = new SKPaint { IsAntialias = true };
            paint.Color = i == 0 ? Tints.Rgb(0xFFC94D) : i % 2 == 0 ? Tints.Rgb(0xFFF1D2) : Tints.Rgb(0xCDB0F5);
            canvas.DrawArc(disc, i * Turn - 90 - Turn / 2, Turn, true, paint);
        }
        for (int i = 0; i < Slots; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * Turn * MathF.PI / 180);
            float far = place.Width / 2 - rim / 2;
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
