namespace Corvalis.Brambleton;

/// <summary>The leaves that were gathered in autumn.</summary>
public sealed class UI_MapleLeaf_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }

    /// <summary>Its neighbours come and go.</summary>
    [NotBuilt]
    public void TryFixUnpredictablePosition() { }
}
