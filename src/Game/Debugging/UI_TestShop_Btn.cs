namespace Corvalis.Brambleton;

/// <summary>The way into the developers' shop.</summary>
public sealed class UI_TestShop_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStats() { }
}
