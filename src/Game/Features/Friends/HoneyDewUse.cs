namespace Corvalis.Brambleton;

/// <summary>Asks what to do with a friend's honeydew.</summary>
public sealed partial class HoneyDewUse : Component
{
    [NotBuilt]
    public void Hide() { }
}
