namespace Corvalis.Brambleton;

/// <summary>How an object is shown in a panel.</summary>
/// <param name="container">None for those that stand in the world.</param>
public readonly record struct IconOptions(
    Component_Plume_DrawnObjectIcon? container = null,
    RenderQueueModifierID renderQueueModifier = RenderQueueModifierID.FRONT,
    SortOrderTransferTypeID sortOrderRemapType = SortOrderTransferTypeID.CollapseToZ,
    bool anchorToBottomOfBounds = false,
    bool removeParticleSystems = false,
    bool changeSortingLayer = false);
