namespace Corvalis.Brambleton;

/// <summary>The leaves that were gathered in autumn.</summary>
public sealed class UI_MapleLeaf_Btn() : HudFeature(HudGroup.Offers, order: 130)
{
    public override void OnPlaceReady() => CheckStatus();

    [NotBuilt]
    public void CheckStatus() { }

    /// <summary>Its neighbours come and go.</summary>
    [NotBuilt]
    public void TryFixUnpredictablePosition() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_MapleLeaf_Btn MapleLeafBtn { get; } = new();
}
