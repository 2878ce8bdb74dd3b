namespace Corvalis.Brambleton;

/// <summary>Asks whether a building of the maple-leaf event shall be built.</summary>
public sealed partial class Component_LeafBuildingTip : Component
{
    /// <param name="showActivateTip">Whether its mark comes back.</param>
    [NotBuilt]
    public void HideBuildConfirmTip(bool showActivateTip) { }

    protected override void OnCreated() => MasterObjectMover.ViewTaken += GiveWay;

    protected override void OnDestroyed() => MasterObjectMover.ViewTaken -= GiveWay;

    void GiveWay() => HideBuildConfirmTip(showActivateTip: true);
}
