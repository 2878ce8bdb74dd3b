namespace Corvalis.Brambleton;

/// <summary>An event's second offer.</summary>
public sealed class UI_Halloween_PaidPack2Btn : HudFeature
{
    [NotBuilt]
    public void StartInit() { }
}
