namespace Corvalis.Brambleton;

/// <summary>The way to all that is free.</summary>
public sealed class UI_FreeRewards_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }
}
