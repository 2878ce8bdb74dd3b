namespace Corvalis.Brambleton;

/// <summary>What a tap on a kind of object does.</summary>
public sealed partial class OnTapBehaviorDefinition
{
    public int OnTapGemCost;

    [NotBuilt]
    public void ActivateTapBehavior(DrawnObject tapped) { }
}
