namespace Corvalis.Brambleton;

/// <summary>A number with its picture, on glass.</summary>
public sealed class UITally : Widget
{
    readonly UIIcon _icon;
    readonly float _width;
    readonly float _height;

    /// <param name="width">Long numbers make it wider.</param>
    public UITally(string picture, float width = 132, float height = 48)
    {
        (_width, _height) = (width, height);
        Label = Hold(new UILabel("", new(height * .54f, Tokens.White, Tokens.Night)));
        _icon = Hold(new UIIcon(picture, height * 1.3f, 4));
    }

    /// <summary>Another picture for another meaning.</summary>
    public string Picture { set => _icon.Picture = value; }

    public UILabel Label { get; }

    public string Text
    {
        get => Label.Text;
        set => Label.Text = value;
    }

    protected override object PaintKey => typeof(UITally);

    /// <summary>Where the picture ends, and the room behind the number.</summary>
    float Start => _height * 1.12f;

    float End => _height * .3f;

    protected override Vector2 Measure(float room) => new(MathF.Max(_width, Start + Label.Want(room).X + End), _height);

    protected override void Arrange(Vector2 size)
    {
        Put(Label, new(Start, 0, size.X - End, size.Y));
        PutAround(_icon, _height * .42f, size.Y / 2);
    }

    protected override void Paint(SKCanvas canvas, SKRect place) => canvas.Glass(place, _height / 2);
}
