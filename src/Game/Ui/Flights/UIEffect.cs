namespace Corvalis.Brambleton;

/// <summary>An effect of the board, played once over a widget.</summary>
public sealed class UIEffect : Showcase
{
    const float PixelsPerUnit = 100;

    static Random _random = new(1);

    readonly Effect _effect;
    readonly SceneObject _over;
    Action? _ended;

    UIEffect(EffectTemplate template, SceneObject over) : base(0, 0)
    {
        _over = over;
        _effect = new(template, default, _random);
        _effect.Step(); // else it would be seen a frame late
    }

    protected override bool IsEmpty => false;

    /// <param name="template">The effect's name.</param>
    /// <param name="over">What it plays over. It goes along, and ends by itself if that is gone.</param>
    /// <param name="ended">Called when nothing of it is left.</param>
    public static void Play(string template, SceneObject over, Action? ended = null)
    {
        if (EffectTemplates.Find(template) is not { } found)
        {
            EngineLog.Error($"There is no effect {template}.");
            return;
        }
        var effect = new UIEffect(found, over) { _ended = ended };
        Kit.Pin(UIManager.GetUIParent(UILayer.MostTop), .5f, .5f, effect);
        effect.Follow();
    }

    protected override void OnUpdate()
    {
        _effect.Step();
        Follow();
        if (_effect.IsAlive) return;
        Around!.SceneObject.Destroy();
        _ended?.Invoke();
    }

    void Follow()
    {
        if (_over) Around!.SceneObject.LocalPosition = _over.Position;
    }

    protected override void DrawThings(SKCanvas canvas, SpriteBatch batch)
    {
        var place = PlaceOnScreen;
        Matrix3x2 view = new(PixelsPerUnit, 0, 0, -PixelsPerUnit, place.X, place.Y);
        _effect.Draw(batch, view, isUnder: true);
        _effect.Draw(batch, view, isUnder: false);
    }
}
