namespace Corvalis.Brambleton;

/// <summary>The birthday's present of the day, which works for some hours.</summary>
public sealed class UI_Birthday_Buff_Btn() : HudFeature(HudGroup.Offers, order: 70)
{
    public override void OnPlaceReady() => CheckStatus();

    [NotBuilt]
    public void CheckStatus() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Birthday_Buff_Btn BirthdayBuffBtn { get; } = new();
}
