using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>All that can be read, asked and withdrawn about the player's data.</summary>
[NotBuilt]
[Panel("GDPRAssets/PrivacySettingsDialog")]
public sealed class PrivacySettingsDialog : PopupUIBase
{
    public PrivacySettingsDialog() => Window("PrivacySettings_Title", 820, close: Event_Close, content: Column(Near,
        Way("1f4dc", "PrivacySettings_TermsOfService"), Way("1f50f", "PrivacySettings_PrivacySettings"), Way("1f36a", "PrivacySettings_ChangeConsentStatus"),
        Way("1f50d", "PrivacySettings_ShowMyData"), Way("1f9f9", "PrivacySettings_DeleteMyData")));

    static Widget Way(string picture, string term) =>
        Wide(Plate(Row(Gap, Icon(picture, 60, 3), Fill(Label(term, left: true)), Round(Blue, Sign.Next, static () => { }, 64))));

    void Event_Close() => UIManager.Instance.CloseUIPanel(this);
}
