using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What is selected: its picture, its name in the colour of its rarity, what it does, and what can be done with it.</summary>
public sealed class UIInfoBar : Widget
{
    const float Width = 920;
    const float Margin = 16;
    const float SlotSize = 96;

    /// <summary>Room for a name and two lines. Where a note needs more, the bar grows.</summary>
    const float InnerHeight = 120;

    /// <summary>A name that is wider is set smaller, so that it needs no second line.</summary>
    const float LongName = 560;

    /// <summary>A note that is wider is set smaller, and one that still needs more than two such lines smaller again.</summary>
    const float LongNote = 480;

    const string Fold = "Fold";

    readonly Over _bar;
    readonly Surface _ground;
    readonly UIButton _fold;
    readonly UIButton _unfold;
    readonly UILabel _name = Label("", Lead, left: true);
    readonly UILabel _note = Text(size: Lead, color: Soft, left: true);

    /// <param name="picture">Something of 76 pixels: an icon, or a thing of the board.</param>
    /// <param name="folded">What the button at its end does.</param>
    /// <param name="power">Stands beside the name.</param>
    public UIInfoBar(Widget picture, Action folded, Widget? power = null, params ReadOnlySpan<Widget?> buttons)
    {
        var slot = Over(new Drawing(SlotSize, InnerHeight, static (canvas, place) => UISlot.PaintGround(canvas, SKRect.Create(place.Left, place.MidY - SlotSize / 2, SlotSize, SlotSize), isBest: false)), .5f, .5f, picture);
        var words = Column(0, Wide(new Row(14, _name, power) { IsLeft = true }), _note);
        words.Share = 1;
        _ground = new Surface(static (canvas, place) => canvas.Frame(place, 44, 9), new(44, Margin, 32, Margin), Row(Gap, slot, words, Row(14, buttons))) { Width = Width };
        _fold = Round(Paper, Sign.Back, folded, 56);
        _unfold = Round(Paper, Sign.Next, folded, 56);
        _bar = Hold(Over(Over(_ground, 0, .5f, _fold), 0, .5f, _unfold));
        IsFolded = false;
    }

    public string Note
    {
        get => _note.Text;
        set
        {
            TextStyle style = _note.Style with { Size = Lead }, smaller = style with { Size = Body };
            _note.Text = value;
            _note.Style = style.Measure(value) <= LongNote ? style : smaller.Measure(value) <= 2 * LongNote ? smaller : style with { Size = Small };
        }
    }

    /// <summary>Only the button that brings it back is left of it.</summary>
    public bool IsFolded
    {
        get;
        set
        {
            _fold.SceneObject.Active = !value;
            _unfold.SceneObject.Active = value;
            if (field == value) return;
            field = value;
            float from = _ground.Alpha;
            Tween.Stop(_ground.SceneObject, Fold);
            Tween.Value(_ground.SceneObject, Fold, .2f, share => _ground.Alpha = float.Lerp(from, value ? 0 : 1, share));
        }
    }

    /// <param name="color">That of its rarity.</param>
    public void SetName(string name, SKColor color)
    {
        var style = _name.Style with { Size = Lead, Color = color };
        _name.Text = name;
        _name.Style = style.Measure(name) > LongName ? style with { Size = Body } : style;
    }

    /// <summary>It comes up from below.</summary>
    protected override void OnEnabled()
    {
        const float Way = 40, RiseTime = .2f;
        const string Rise = "Rise";

        var bar = _bar.SceneObject;
        Tween.Stop(bar, Rise);
        Tween.Value(bar, Rise, RiseTime, share => bar.LocalPosition = new(0, (share - 1) * Way, 0), Ease.OutBack);
    }

    protected override Vector2 Measure(float room) => _bar.Want(room);

    protected override void Arrange(Vector2 size) => Put(_bar, SKRect.Create(size.X, size.Y));
}
