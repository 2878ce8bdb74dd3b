namespace Corvalis.Brambleton;

/// <summary>Bobs over what waits for a tap, and points down at it.</summary>
public sealed class UIArrow : Widget
{
    const float Edge = 110, Way = 16;
    const string Bobbing = "Bob";

    readonly Drawing _arrow = new(Edge, Edge, static (canvas, place) => MarkerTemplates.PaintArrow(canvas, place, Tokens.Yellow));

    public UIArrow() => Hold(_arrow);

    protected override Vector2 Measure(float room) => new(Edge, Edge + Way);

    protected override void Arrange(Vector2 size) => PutAround(_arrow, size.X / 2, size.Y - Edge / 2);

    protected override void OnEnabled()
    {
        var arrow = _arrow.SceneObject;
        Tween.Stop(arrow, Bobbing);
        Tween.Value(arrow, Bobbing, .45f, share => arrow.LocalPosition = new(0, (share - .5f) * Way, 0), Ease.OutQuad).Swings = true;
    }

    protected override void OnDisabled() => Tween.Stop(_arrow.SceneObject, Bobbing);
}
