namespace Corvalis.Brambleton;

/// <summary>The offer for those who want to build fast.</summary>
public sealed class UI_QuickBuildPack_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStats() { }
}
