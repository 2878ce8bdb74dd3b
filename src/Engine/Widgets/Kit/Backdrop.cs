namespace Corvalis.Brambleton.Engine;

/// <summary>Something painted behind or over everything else, as large as the screen. It stops the pointer.</summary>
public sealed class Backdrop : Widget
{
    readonly float _screens;
    readonly Action<SKCanvas, SKRect> _paint;

    /// <param name="screens">How many screens it is wide and high: a little more than one for what is soft.</param>
    public Backdrop(float screens, Action<SKCanvas, SKRect> paint) => (_screens, _paint, IsSolid) = (screens, paint, true);

    /// <summary>Large soft things may be painted this much smaller, and stretched.</summary>
    public float Softness { get; init; } = 1;

    /// <summary>Whoever drags something that lies behind it has done with it, as if he had tapped on it, and drags on.</summary>
    public bool IsOpenToDrags { get; init; }

    protected internal override float Detail => Softness;

    protected internal override object PaintKey => _paint;

    protected override Vector2 Measure(float room) => Screen.Size * _screens;

    protected internal override void Paint(SKCanvas canvas, SKRect place) => _paint(canvas, place);
}
