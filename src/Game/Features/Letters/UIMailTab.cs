using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A letter in the list: closed until it has been read, or until its gifts are taken.</summary>
public sealed class UIMailTab : Widget
{
    const float Radius = 28;

    readonly Row _row;
    readonly Widget _news = Badge("!", 40);

    public UIMailTab(string title, string date, bool isRead, Action tapped)
    {
        (IsSolid, Tapped) = (true, tapped);
        var words = Column(2, Text(title, left: true), new Row(0, Dated(date)) { IsLeft = true, IsWide = true });
        words.Share = 1;
        _row = Hold(Row(Near, Icon(isRead ? "2709-fe0f" : "1f48c", 76, 4), words));
        Hold(_news);
        _news.Alpha = isRead ? 0 : 1;
    }

    public bool IsOpen
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    }

    protected override object PaintKey => (typeof(UIMailTab), IsOpen);

    static UILabel Dated(string date)
    {
        var label = Label("", Small, Soft, left: true);
        label.Text = date;
        return label;
    }

    protected override Vector2 Measure(float room) => new(room, 118);

    protected override void Arrange(Vector2 size)
    {
        Put(_row, SKRect.Create(size.X, size.Y).Inset(18));
        PutAround(_news, size.X - 18, 18);
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        if (IsOpen) canvas.Frame(place, Radius, 7);
        else canvas.Box(place, Radius, White.WithAlpha(150), White.WithAlpha(110));
    }
}
