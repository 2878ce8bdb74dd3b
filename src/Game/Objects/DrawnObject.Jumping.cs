namespace Corvalis.Brambleton;

/// <summary>Its leap in an arc to a block of cells, and its fall from a ship.</summary>
public partial class DrawnObject
{
    /// <summary>What it trails behind it while it jumps.</summary>
    public SceneObject? trail;

    /// <summary>It jumps on a keyhole, and fog will lift.</summary>
    public bool IsReadyJumpToUnlockFog;

    /// <summary>The collection book celebrates it when it has landed.</summary>
    public bool WaitToPlayDiscoveryTag;

    [NotBuilt]
    public bool TrySwitchToJumping(float delay = 0, Action? callback = null) => false;

    [NotBuilt]
    public void JUmpToCell_ForceComplete() { }

    [NotBuilt]
    public void SetDroppingFromShipState(bool tapCostPaid) { }

    [NotBuilt]
    public void DropFromShipToCellComplete() { }

    public void SetWaitToPlayDiscovery() => WaitToPlayDiscoveryTag = true;

    [NotBuilt]
    void Start_JumpToCell(float delayTime, Action? callback) { }
}
