namespace Corvalis.Brambleton;

/// <summary>The offer of strength on workdays.</summary>
public sealed class UI_WorkdayVigorPack_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStats() { }
}
