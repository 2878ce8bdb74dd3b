namespace Corvalis.Brambleton;

/// <summary>The way to all that the player has found.</summary>
public sealed class UI_Discovery_new_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }
}
