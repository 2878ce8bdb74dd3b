namespace Corvalis.Brambleton;

/// <summary>A widget put together from others: an entry, a card, a slot. Its constructor makes them and sets the outermost one.</summary>
public abstract class UIAssembly : Widget
{
    /// <summary>Holds all the others, and is as large as this widget.</summary>
    protected Widget Whole { get; set => field = Hold(value); } = null!;

    protected override Vector2 Measure(float room) => Whole.Want(room);

    protected override void Arrange(Vector2 size) => Put(Whole, SKRect.Create(size.X, size.Y));
}
