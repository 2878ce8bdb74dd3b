namespace Corvalis.Brambleton;

/// <summary>The way to the events of these days.</summary>
public sealed class UI_EventPullData_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }
}
