using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A line of a list that changes while it is shown: golden while it waits for a tap, pale when it is done.</summary>
public sealed class UIEntry : Widget
{
    const float Radius = 32;
    const float MarginX = 20, MarginY = 14;

    readonly Row _row;

    /// <param name="picture">Something of 100 pixels.</param>
    /// <param name="below">Stands under the title: a bar, a note.</param>
    public UIEntry(Widget picture, Widget? below, params ReadOnlySpan<Widget?> right)
    {
        IsSolid = true;
        var words = Column(8, Title, below);
        words.Share = 1;
        _row = Hold(Row(Gap, picture, words, Row(Gap, right)));
    }

    public UILabel Title { get; } = Text(size: 32, left: true);

    public PrizeState State
    {
        get;
        set
        {
            field = value;
            _row.Alpha = value is PrizeState.Taken or PrizeState.Missed ? .5f : 1;
            Repaint();
        }
    }

    protected override object PaintKey => (typeof(UIEntry), State);

    protected override Vector2 Measure(float room)
    {
        var wish = _row.Want(room - 2 * MarginX);
        return new(room, wish.Y + 2 * MarginY);
    }

    protected override void Arrange(Vector2 size) => Put(_row, new(MarginX, MarginY, size.X - MarginX, size.Y - MarginY));

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        bool isReady = State == PrizeState.Ready, isGone = State is PrizeState.Taken or PrizeState.Missed;
        if (!isGone) canvas.Shadow(place, Radius, 3, 40);
        canvas.Box(place, Radius, isGone ? PageLow : White, isReady ? Tints.Rgb(0xFFE48F) : isGone ? Well : Tints.Rgb(0xFFF3DC));
        canvas.Rim(place, Radius, isReady ? 5 : 3, isReady ? Tints.Rgb(0xFFD75A) : White, isReady ? Tints.Rgb(0xF2A32A) : Tints.Rgb(0xE8C48C));
    }
}
