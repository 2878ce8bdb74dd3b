namespace Corvalis.Brambleton;

/// <summary>A building of the maple-leaf event that is still to be finished.</summary>
public sealed partial class Component_LeafConstructible : Component, IDragPart
{
    /// <summary>It waits for somebody to begin.</summary>
    public bool needActivate;

    /// <returns>Whether that is enough.</returns>
    [NotBuilt]
    public bool AddActivateProgress(float seconds) => false;

    [NotBuilt]
    public void InitBuildingState() { }

    /// <summary>The bubble over it goes along.</summary>
    [NotBuilt]
    public void UpdateBuildingTipPos() { }

    [NotBuilt]
    public void HideForStartDrag() { }

    [NotBuilt]
    public void ShowForEndDrag() { }

    void IDragPart.OnDragStarted() => HideForStartDrag();

    void IDragPart.OnMoved() => UpdateBuildingTipPos();

    void IDragPart.OnDropped() => ShowForEndDrag();
}
