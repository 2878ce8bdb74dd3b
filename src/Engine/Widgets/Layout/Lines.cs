namespace Corvalis.Brambleton.Engine;

/// <summary>Widgets side by side, on as many lines as they need.</summary>
public sealed class Lines(float gap, params ReadOnlySpan<Widget?> widgets) : Group(gap, widgets)
{
    /// <summary>Stands at the other end of the first line, but belongs to another tree: no line reaches it.</summary>
    public Widget? Opposite
    {
        get;
        init
        {
            field = value;
            if (value) value.Neighbour = this;
        }
    }

    /// <summary>Each has a line below the others, however much room there is above: so they push nobody aside when they come.</summary>
    public Widget[] Below
    {
        get;
        init
        {
            field = value;
            foreach (var widget in value) Add(widget);
        }
    } = [];

    /// <summary>While only this one is seen, it never leaves the first line: where there is no room beside the others, it stands there alone.</summary>
    public Widget? Foremost
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Resize();
        }
    }

    /// <returns>From where on there is nothing of it any more, so many pixels from its beginning.</returns>
    public float FootAt(float left)
    {
        float foot = 0;
        Lay(Screen.Width - 2 * Tokens.Border, (_, place) => foot = place.Right > left ? MathF.Max(foot, place.Bottom) : foot);
        return foot;
    }

    protected override Vector2 Measure(float room)
    {
        var lines = Break(room);
        return new(lines.Max(static line => line.Width), lines.Sum(line => line.Height + Gap) - Gap);
    }

    protected override void Arrange(Vector2 size) => Lay(size.X + RoomOfOpposite, Put);

    void Lay(float room, Action<Widget, SKRect> put)
    {
        float top = 0;
        foreach (var line in Break(room))
        {
            float left = 0;
            foreach (var widget in line.Widgets)
            {
                var wish = widget.Want(room);
                put(widget, SKRect.Create(left, top + (line.Height - wish.Y) / 2, wish.X, wish.Y));
                left += wish.X + Gap;
            }
            top += line.Height + Gap;
        }
    }

    /// <summary>It is asked with room enough: a row that has none makes itself narrower.</summary>
    float RoomOfOpposite => Opposite ? Opposite.Want(Screen.Width).X + Gap : 0;

    List<Line> Break(float room)
    {
        var lines = Break(room - RoomOfOpposite, Shown);
        return !Foremost || lines[0].Widgets.Contains(Foremost) ? lines : Break(room, Shown.OrderBy(widget => widget != Foremost));
    }

    List<Line> Break(float room, IEnumerable<Widget> shown)
    {
        var lines = new List<Line> { new() };
        foreach (var widget in shown)
        {
            var wish = widget.Want(room);
            bool isFull = lines[^1].Width + Gap + wish.X > room + .01f;
            if (lines[^1].Widgets.Count > 0 && (isFull || Below.Contains(widget))) lines.Add(new());
            lines[^1].Add(widget, wish, Gap);
        }
        return lines;
    }

    sealed class Line
    {
        public List<Widget> Widgets { get; } = [];

        public float Width { get; private set; }

        public float Height { get; private set; }

        public void Add(Widget widget, Vector2 wish, float gap)
        {
            Width += wish.X + (Widgets.Count > 0 ? gap : 0);
            Height = MathF.Max(Height, wish.Y);
            Widgets.Add(widget);
        }
    }
}
