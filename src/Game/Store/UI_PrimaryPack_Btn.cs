namespace Corvalis.Brambleton;

/// <summary>The first offer to newcomers.</summary>
public sealed class UI_PrimaryPack_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }
}
