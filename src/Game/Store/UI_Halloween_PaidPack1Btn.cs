namespace Corvalis.Brambleton;

/// <summary>An event's first offer.</summary>
public sealed class UI_Halloween_PaidPack1Btn : HudFeature
{
    [NotBuilt]
    public void OnEnableInit() { }
}
