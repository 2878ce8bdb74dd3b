namespace Corvalis.Brambleton;

/// <summary>The birthday's present of the day, which works for some hours.</summary>
public sealed class UI_Birthday_Buff_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }
}
