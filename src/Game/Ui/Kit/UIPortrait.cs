using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Somebody's face in a honey ring: the player's own, a friend's, a rival's.</summary>
public sealed class UIPortrait : Widget
{
    readonly float _size;

    /// <param name="tapped">Tells about him, as a rule.</param>
    public UIPortrait(float size, Action? tapped = null) => (_size, Tapped, IsSolid) = (size, tapped, tapped is not null);

    /// <summary>The picture of his face.</summary>
    public string Face
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    } = "1f98a";

    protected override object PaintKey => (typeof(UIPortrait), Face);

    protected override Vector2 Measure(float room) => new(_size);

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        float radius = place.Width / 2, ring = place.Width * .06f;
        canvas.Shadow(place, radius, 4, 70);
        canvas.Box(place, radius, Honey, HoneyLow);
        canvas.Box(place.Inset(ring), radius - ring, White, Tints.Rgb(0xFFEFD0));
        canvas.Picture(Face, place.Inset(place.Width * .15f), 4);
    }
}
