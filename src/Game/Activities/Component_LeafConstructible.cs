namespace Corvalis.Brambleton;

/// <summary>A building of the maple-leaf event that is still to be finished.</summary>
public sealed partial class Component_LeafConstructible : Component
{
    /// <summary>The bubble over it goes along.</summary>
    [NotBuilt]
    public void UpdateBuildingTipPos() { }

    [NotBuilt]
    public void HideForStartDrag() { }

    [NotBuilt]
    public void ShowForEndDrag() { }
}
