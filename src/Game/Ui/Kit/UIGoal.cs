using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A goal of the level: its picture, and how far it is. One that waits for a tap glows, and one that needs none has its star.</summary>
public sealed class UIGoal : Widget
{
    const float Width = 224;
    const float Height = 92;
    const float PictureSize = 100;

    readonly Widget _picture;
    readonly UILabel _count = Kit.Label("", 38, White, Night);
    readonly UIIcon _star = new("2b50", 60, 4);

    /// <param name="picture">Something of 100 pixels: an icon, or a thing of the board.</param>
    public UIGoal(Widget picture, Action tapped)
    {
        (Tapped, IsSolid) = (tapped, true);
        _picture = Hold(picture);
        Hold(_count);
        Hold(_star);
        State = PrizeState.Coming;
    }

    /// <summary>How far it is: "3/5", say.</summary>
    public string Count
    {
        get => _count.Text;
        set => _count.Text = value;
    }

    public PrizeState State
    {
        get;
        set
        {
            field = value;
            _star.Alpha = value == PrizeState.Coming ? 0 : 1;
            _count.Style = _count.Style with { Edge = IsReady ? Yellow.Edge : Night };
            Resize();
        }
    }

    protected override object PaintKey => (typeof(UIGoal), IsReady, Contact == Contact.Pressing);

    bool IsReady => State == PrizeState.Ready;

    float Sinking => IsReady && Contact == Contact.Pressing ? 7 : 0;

    protected override void OnContact()
    {
        Resize();
        Swell(pressed: IsReady ? 1 : .97f);
    }

    protected override Vector2 Measure(float room) => new(Width, Height);

    protected override void Arrange(Vector2 size)
    {
        Put(_picture, Boxes.Around(50, size.Y / 2 - 6 + Sinking, PictureSize, PictureSize));
        Put(_count, new(104, Sinking, size.X - 16, size.Y - (IsReady ? 8 : 0) + Sinking));
        PutAround(_star, size.X * .9f, size.Y * .02f);
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        if (!IsReady) canvas.Glass(place, Height / 2);
        else canvas.Candy(place, Height / 2, Yellow, Sinking > 0 ? ButtonState.Pressed : ButtonState.Focused);
    }
}
