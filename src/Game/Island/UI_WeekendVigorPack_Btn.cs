namespace Corvalis.Brambleton;

/// <summary>The weekend's offer of strength.</summary>
public sealed class UI_WeekendVigorPack_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStats() { }
}
