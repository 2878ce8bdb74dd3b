namespace Corvalis.Brambleton;

/// <summary>An effect of the board, played once over a widget.</summary>
public sealed class UIEffect : Showcase
{
    const float PixelsPerUnit = 100;

    static Random _random = new(1);

    readonly Effect _effect;
    Action? _ended;

    UIEffect(EffectTemplate template) : base(0, 0)
    {
        _effect = new(template, default, _random);
        _effect.Step(); // else it would be seen a frame late
    }

    protected override bool IsEmpty => false;

    /// <param name="template">The effect's name.</param>
    /// <param name="over">What it plays over; it goes on there, even if that moves away.</param>
    /// <param name="ended">Called when nothing of it is left.</param>
    public static void Play(string template, SceneObject over, Action? ended = null)
    {
        if (EffectTemplates.Find(template) is { } found) Play(new UIEffect(found) { _ended = ended }, over);
        else EngineLog.Error($"There is no effect {template}.");
    }

    static void Play(UIEffect effect, SceneObject over) =>
        Kit.Pin(UIManager.GetUIParent(UILayer.MostTop), .5f, .5f, effect).SceneObject.LocalPosition = over.Position;

    protected override void OnUpdate()
    {
        _effect.Step();
        if (_effect.IsAlive) return;
        Around!.SceneObject.Destroy();
        _ended?.Invoke();
    }

    protected override void DrawThings(SKCanvas canvas, SpriteBatch batch)
    {
        var place = PlaceOnScreen;
        Matrix3x2 view = new(PixelsPerUnit, 0, 0, -PixelsPerUnit, place.X, place.Y);
        _effect.Draw(batch, view, isUnder: true);
        _effect.Draw(batch, view, isUnder: false);
    }
}
