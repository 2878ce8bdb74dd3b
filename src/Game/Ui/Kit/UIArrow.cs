namespace Corvalis.Brambleton;

/// <summary>Bobs beside what waits for a tap, and points at it.</summary>
public sealed class UIArrow : Widget
{
    const float Edge = 110, Way = 16;
    const string Bobbing = "Bob";

    readonly Drawing _arrow = new(Edge, Edge, static (canvas, place) => MarkerTemplates.PaintArrow(canvas, place, Tokens.Yellow));

    /// <param name="isUp">Stands below it, rather than over it.</param>
    public UIArrow(bool isUp = false) => Hold(_arrow).SceneObject.Rotation = isUp ? 180 : 0;

    /// <summary>Lies down to the left of a button at the right edge.</summary>
    public Over Beside(UIHudButton button)
    {
        const float RightOf = 90, Apart = 70;
        (SceneObject.Rotation, SceneObject.Depth) = (RightOf, 1); // in the drawer, it lies over its neighbour
        return Kit.Over(button, 0, .4f, this, dx: -Apart);
    }

    protected override Vector2 Measure(float room) => new(Edge, Edge + Way);

    protected override void Arrange(Vector2 size) => PutAround(_arrow, size.X / 2, size.Y / 2);

    protected override void OnEnabled()
    {
        var arrow = _arrow.SceneObject;
        Tween.Stop(arrow, Bobbing);
        Tween.Value(arrow, Bobbing, .45f, share => arrow.LocalPosition = new(0, (share - .5f) * Way, 0), Ease.OutQuad).Swings = true;
    }

    protected override void OnDisabled() => Tween.Stop(_arrow.SceneObject, Bobbing);
}
