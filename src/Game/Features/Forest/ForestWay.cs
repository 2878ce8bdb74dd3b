namespace Corvalis.Brambleton;

/// <summary>The tall wood as one sees it from the hill, on the days on which it is open.</summary>
sealed class ForestWay() : MapWay("1f333", "HUD/Wood")
{
    public override bool IsThere => ForestManager.CheckForestOpen() && ForestManager.IsOpenNow;

    public override void Go() => UIManager.Instance.OpenUIPanel(UIPanel_Forest_Enter.Path, UILayer.Popup, hideOpenUI: false);
}
