using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A word that floats over an object.</summary>
public sealed class Component_ObjectLabel : Component
{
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
        if (!Words) Words = SceneObject.Add<WordsRenderer>(it => (it.Layer, it.Style) = (BoardLayer.Texts, new(Small, White, Tokens.Ink)));
        _localeKey = label;
        Translate();
    }

    protected override void OnCreated() => LanguageManager.Changed += Translate;

    protected override void OnDestroyed() => LanguageManager.Changed -= Translate;

    /// <summary>News over it go first.</summary>
    protected override void OnUpdate()
    {
        StandOverBars();
        bool isHidden = Headroom.IsTaken(Words) || GoodsShipManager.HasShipOver(SceneObject);
        Words.Alpha = isHidden ? 0 : UIPanel_MainPanel.Clearance(new(SceneObject.Position.AsVector2(), Words.Size));
    }

    void Translate() => Words.Text = ScriptLocalization.Get(_localeKey);

    /// <summary>A neighbour's bar may be a button.</summary>
    void StandOverBars()
    {
        SceneObject.LocalPosition = new(0, _height, 0);
        var place = SceneObject.Position;
        if (Component_ProgressMeter.TopAt(new(place.AsVector2(), Words.Size)) is { } top) SceneObject.Position = place with { Y = top + Words.Size.Y / 2 };
    }

    public SaveData_ObjectLabelComponent GetSaveDataObject() => new() { m_labelText = _localeKey };
}
