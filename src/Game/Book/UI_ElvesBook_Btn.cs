namespace Corvalis.Brambleton;

/// <summary>The way into the book of creatures, while it is on sale.</summary>
public sealed class UI_ElvesBook_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }
}
