namespace Corvalis.Brambleton;

/// <summary>Asks what to do with a friend's honeydew.</summary>
public sealed partial class HoneyDewUse : Component, IDragPart
{
    [NotBuilt]
    public void Hide() { }

    void IDragPart.OnDragStarted() => Hide();

    void IDragPart.OnMoved() => Hide();
}
