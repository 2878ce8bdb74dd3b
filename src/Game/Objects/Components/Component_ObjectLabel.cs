/*
 * Keeps a line of floating words readable above an object. Create hangs a label under the owner's
 * animated node, and SetLabel gives it its text. From then on OnUpdate works out the place afresh:
 * back to the resting height, sideways into the screen, up over bars, and only then the choice
 * whether to show. Labels share one static list, whose order decides who yields when two overlap.
 */
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A word that floats over an object.</summary>
public sealed class Component_ObjectLabel : Component
{
    /// <summary>
    /// Stands in order of creation, since OnCreated appends; IsBelowAnother relies on that order.
    /// </summary>
    static List<Component_ObjectLabel> _all = [];

    string _localeKey = "";
    float _height;

    public WordsRenderer Words { get; private set; } = null!;

    public static Component_ObjectLabel Create(DrawnObject owner, string label)
    {
        var made = new SceneObject("Label", owner.m_localPositionAnimTarget) { LocalPosition = new(0, owner.TopOverRoot, 0) };
        return made.Add<Component_ObjectLabel>(it =>
        {
            it._height = owner.TopOverRoot;
            it.SetLabel(label);
        });
    }

    /// <param name="label">A term, or the words themselves.</param>
    public void SetLabel(string label)
    {
        // The renderer is made on the first call and reused later, so a new label only changes the
        // text.
        if (!Words) Words = SceneObject.Add<WordsRenderer>(it => (it.Layer, it.Style) = (BoardLayer.Texts, new(Small, White, Tokens.Ink)));
        _localeKey = label;
        Translate();
    }

    protected override void OnCreated()
    {
        LanguageManager.Changed += Translate;
        _all.Add(this);
    }

    protected override void OnDestroyed()
    {
        LanguageManager.Changed -= Translate;
        _all.Remove(this);
    }

    /// <summary>News over it go first, and words that were there before.</summary>
    protected override void OnUpdate()
    {
        // Starting from rest drops the last frame's shifts, which would otherwise add up.
        SceneObject.LocalPosition = new(0, _height, 0);
        StayWhole();
        StandOverBars();
        bool isHidden = Headroom.IsTaken(Words) || IsBelowAnother() || GoodsShipManager.HasShipOver(SceneObject);
        Words.Alpha = isHidden ? 0 : UIPanel_MainPanel.Clearance(Room);
    }

    void Translate() => Words.Text = ScriptLocalization.Get(_localeKey);

    /// <summary>At a side of the screen, it moves over its thing as long as that can be seen.</summary>
    void StayWhole()
    {
        // The shift is at most half the words' width: for words 2 wide that need 3, it is 1.
        float x = SceneObject.Position.X, most = Words.Size.X / 2;
        float way = FloatingText.KeepBetweenSides(x, Words.Size.X) - x;
        SceneObject.Position = SceneObject.Position with { X = x + Math.Clamp(way, -most, most) };
    }

    /// <summary>A neighbour's bar may be a button.</summary>
    void StandOverBars()
    {
        const int MostBars = 3;
        const float Gap = .01f;
        // Room is measured anew in each pass, because the lifted words may now touch a higher bar;
        // after three bars it gives up.
        for (int i = 0; i < MostBars && Component_ProgressMeter.TopAt(Room) is { } top; i++)
            SceneObject.Position = SceneObject.Position with { Y = top + Words.Size.Y / 2 + Gap };
    }

    Bounds Room => new(SceneObject.Position.AsVector2(), Words.Size);

    bool IsBelowAnother()
    {
        foreach (var earlier in _all)
        {
            // Only labels before this one count, so of two that overlap just the later hides. A
            // label that is itself invisible blocks nobody.
            if (earlier == this) break;
            if (earlier.Words.Alpha > 0 && earlier.Room.Intersects(Room)) return true;
        }
        return false;
    }

    public SaveData_ObjectLabelComponent GetSaveDataObject() => new() { m_labelText = _localeKey };
}
