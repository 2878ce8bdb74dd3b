namespace Corvalis.Brambleton;

/// <summary>The offer for a newcomer's first three days.</summary>
public sealed class UI_3DaysNewbiePack_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }
}
