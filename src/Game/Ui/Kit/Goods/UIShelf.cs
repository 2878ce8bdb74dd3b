using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Keeps the HUD calm: of all that wants to be seen at an edge, the first few find a place, which they keep. The rest waits in a drawer below them, which tells of its news.</summary>
public sealed class UIShelf : Widget
{
    const float Margin = 36;
    const float CellWidth = 148;

    /// <summary>No button is so high. A strip of wares is, and stays in the drawer.</summary>
    const float Tall = 300;

    /// <summary>With more of them, the drawer would reach below what folds out at the upper edge.</summary>
    const int MostRows = 3;

    readonly int _most;
    readonly int _columns;
    readonly Func<Widget, int> _newsOf;
    readonly Widget[] _buttons;
    readonly Places _places;
    readonly UIHudButton _handle;

    /// <summary>Points at the drawer while something lies in it that the player is shown.</summary>
    readonly UIArrow _arrow = new();

    readonly Widget _more;
    readonly Drawing _drawer = new(0, 0, static (canvas, place) => canvas.Glass(place, 40)) { IsSolid = true };

    /// <summary>A tap beside the drawer closes it.</summary>
    readonly Drawing _beside;

    /// <summary>What a lesson points at, or a picture flies to. If it has no place, the drawer stays open meanwhile.</summary>
    Widget? _shown;

    /// <param name="most">How many are seen outside the drawer.</param>
    /// <param name="newsOf">How much is new behind a button.</param>
    /// <param name="buttons">The most important first. Hidden ones take no room.</param>
    public UIShelf(int most, int columns, Func<Widget, int> newsOf, params Widget[] buttons)
    {
        (_most, _columns, _newsOf, _buttons) = (most, columns, newsOf, buttons);
        _places = new(buttons, LooksOf);
        _beside = Hold(new Drawing(0, 0, static (_, _) => { }) { IsSolid = true, Tapped = () => IsOpen = false });
        Hold(_drawer);
        foreach (var button in buttons) Hold(button);
        _handle = new("1f9fa", "HUD/More", () => IsOpen = !IsOpen);
        _more = Hold(_arrow.Beside(_handle));
        Greet();
        IsOpen = false;
    }

    public bool IsOpen
    {
        get;
        set
        {
            field = value;
            _beside.SceneObject.Active = value;
            Refresh();
        }
    }

    /// <summary>How far the open drawer reaches into the screen.</summary>
    public float Reach => IsOpen ? Size.X + Gap + _drawer.Size.X : 0;

    /// <summary>Where the drawer ends above, on the screen.</summary>
    public float Top => _drawer.PlaceOnScreen.Y - _drawer.Size.Y / 2;

    /// <summary>The buttons outside the drawer, from below.</summary>
    IReadOnlyList<Widget> Outside => _places.Taken;

    Widget[] Sorted => [.. _buttons.Where(it => it.SceneObject.Active && IsKnown(it)).OrderByDescending(IsWanted)];

    Widget[] Stored => [.. Sorted.Except(Outside)];

    /// <summary>What a lesson or an arrow points at has the first choice of free places.</summary>
    bool IsWanted(Widget button) => button == _shown || IsPointedAt(button);

    /// <summary>Somebody is about to point at a button: if it stands on a shelf, it can be seen from now on.</summary>
    public static void Bring(Widget button)
    {
        if (button.Around is not UIShelf shelf || shelf._shown == button) return;
        shelf._shown = button;
        if (!IsKnown(button)) Acquaintance.Make(NameOf(button));
        shelf.Refresh();
    }

    /// <summary>If the player may meet something new, it is the first that he doesn't know; what only sells something waits until nothing else is new. What an arrow shows him is known at once.</summary>
    public void Greet()
    {
        foreach (var button in _buttons)
        {
            if (!button.SceneObject.Active || IsKnown(button)) continue;
            if (!Acquaintance.Meets(NameOf(button), canWait: !IsOfUse(button)) && IsPointedAt(button)) Acquaintance.Make(NameOf(button));
        }
    }

    /// <summary>Buttons come and go by themselves, and so does their news.</summary>
    protected override void OnUpdate()
    {
        if (IsOpen && UIManager.HasUI) IsOpen = false;
        bool wasShown = _shown && !UI_TutorManager.IsTutoring && _shown != UIPanelSysUnlockedTip.Target && _shown != BouncingArrow.Target;
        if (wasShown) _shown = null;
        Greet();
        if (_places.HaveChanged() || wasShown) Refresh();
    }

    int LooksOf(Widget button) =>
        button.SceneObject.Active && IsKnown(button) ? 1 + _newsOf(button) + (IsWanted(button) ? 1000 : 0) + (IsOfUse(button) ? 2000 : 0) : 0;

    static bool IsPointedAt(Widget button) => button is HudFeature { IsPointedAt: true };

    /// <summary>Only what features bring is new one day.</summary>
    static bool IsKnown(Widget button) => button is not HudFeature || Acquaintance.Has(NameOf(button));

    static string NameOf(Widget button) => button.GetType().Name;

    static bool IsOfUse(Widget button) => button is not HudFeature { IsOfUse: false };

    bool Fits(Widget button) => Outside.Count < _most && !IsStrip(button);

    static bool IsStrip(Widget button) => button.Want(0).Y > Tall;

    static float HeightOf(IEnumerable<Widget> buttons) => buttons.Sum(static it => it.Want(0).Y + Far);

    /// <summary>The player has come to another place.</summary>
    public void Arrive() => _places.Arrive();

    void Refresh()
    {
        _places.Fill(Sorted.Where(it => IsOfUse(it) || IsWanted(it)), Fits);
        var stored = Stored;
        _handle.News = stored.Sum(_newsOf);
        _handle.SceneObject.Active = stored.Length > 0;
        _drawer.SceneObject.Active = IsOpen || stored.Contains(_shown);
        _arrow.SceneObject.Active = !_drawer.SceneObject.Active && Array.Exists(stored, IsPointedAt);
        Resize();
    }

    protected override Vector2 Measure(float room) =>
        new(Outside.Append(_handle).Max(static it => it.Want(0).X), HeightOf(Outside) + _handle.Want(0).Y);

    protected override void Arrange(Vector2 size)
    {
        foreach (var button in _buttons) if (!IsKnown(button)) Put(button, 0, 0, isSeen: false);
        float top = size.Y - _handle.Want(0).Y;
        Put(_more, size.X / 2, top);
        foreach (var button in Outside) Put(button, size.X / 2, top -= button.Want(0).Y + Far);
        Put(_beside, Boxes.Around(0, 0, Screen.Width * 4, Screen.Height * 4));
        var stored = Stored.ToLookup(IsStrip);
        FillDrawer([.. stored[true]], [.. stored[false]], size.Y);
    }

    /// <summary>Strips stand at the left, and the buttons beside them in rows, which share the height.</summary>
    void FillDrawer(Widget[] strips, Widget[] buttons, float bottom)
    {
        float strip = strips.Select(static it => it.Want(0).Y).DefaultIfEmpty().Max(), stack = buttons.Sum(static it => it.Want(0).Y + Gap);
        int columns = strip == 0 ? _columns : Math.Clamp((int)MathF.Ceiling(stack / strip - .2f), 1, _columns);
        columns = Math.Max(columns, (buttons.Length + MostRows - 1) / MostRows);
        Widget[][] rows = [.. buttons.Chunk(columns)];
        float[] heights = [.. rows.Select(static row => row.Max(static it => it.Want(0).Y) + Gap)];
        float width = (strips.Length + Math.Min(columns, buttons.Length)) * CellWidth + 2 * Margin;
        float height = Math.Max(heights.Sum() - Gap, strip) + 2 * Margin, spare = (height - 2 * Margin + Gap - heights.Sum()) / Math.Max(rows.Length, 1);
        var place = SKRect.Create(-width - Gap, bottom - height, width, height);
        Put(_drawer, place);
        float top = place.Top + Margin;
        for (int i = 0; i < strips.Length; i++) Put(strips[i], MiddleOf(i), top, isSeen: _drawer.SceneObject.Active);
        top += spare / 2;
        for (int row = 0; row < rows.Length; top += heights[row++] + spare)
            for (int column = 0; column < rows[row].Length; column++)
                Put(rows[row][column], MiddleOf(strips.Length + column), top, isSeen: _drawer.SceneObject.Active);

        float MiddleOf(int column) => place.Left + Margin + (column + .5f) * CellWidth;
    }

    void Put(Widget button, float middle, float top, bool isSeen = true)
    {
        var wish = button.Want(0);
        Put(button, SKRect.Create(middle - wish.X / 2, top, wish.X, wish.Y));
        button.Alpha = isSeen ? 1 : 0;
    }
}
