namespace Corvalis.Brambleton;

/// <summary>What it covers, and what covers it.</summary>
public partial class DrawnObject
{
    /// <summary>Where it was in the last frame.</summary>
    public Vector3 LastPosition;

    /// <summary>Sorts it anew in each frame, even if it hasn't moved.</summary>
    public bool ForceUpdateZ;

    /// <summary>Its renderer layer at rest.</summary>
    public int defaultSortLayerId;

    /// <summary>In front of all others, and the first to be touched: it is what a lesson is about.</summary>
    public bool IsRaised
    {
        get;
        set
        {
            field = value;
            UpdateZ(forceUpdate: true);
        }
    }

    /// <summary>What is farther up on the board lies behind. Held over another, a thing is seen in front of it.</summary>
    public float GetProperZDepth()
    {
        const float DepthOfAShip = .005f, DepthInHand = .02f, DepthOfRaised = 10;
        if (ShipRoot) return -1 - DepthOfAShip * (ShipData?.sortOrderIdx ?? 0);
        if (!m_root || IsLoot || Definition.IsLeafActivityPoint || GetPrefabName() == "Element_LootBall_MapleLeaf4") return 0;
        if (_matchState == MatchStateID.BeingCarried) return DepthOfCarrier();
        float depth = Y + Definition.ZPush - (m_selected ? DepthInHand : 0) - (IsRaised ? DepthOfRaised : 0);
        return _matchState == MatchStateID.JumpToCell || isDragging ? depth - 1 : depth;
    }

    /// <summary>Those at rest keep their depth, unless it is forced.</summary>
    public void UpdateZ(bool forceUpdate = false)
    {
        if (IsFogArea) return;
        if (!forceUpdate && !ForceUpdateZ)
        {
            bool hasMoved = X != LastPosition.X || Y != LastPosition.Y;
            if (!hasMoved || (Idle && !m_selected && !IsABeing)) return;
        }
        m_root.Position = new(Position2D, GetProperZDepth());
    }

    /// <summary>Brings it to another renderer layer: over the board while it flies, for example.</summary>
    public void SetSortLayer(int setLayerID) => Renderer.Layer = setLayerID;

    public void SetDefaultSortLayer() => SetSortLayer(defaultSortLayerId);

    float DepthOfCarrier() => m_root.Parent ? m_root.Top.Position.Y : 0;
}
