/*
 * Lists what the player can do about his data, a row for each. RequestShow keeps the consent
 * status until a tap needs it. A row either replaces this dialog through ShowDialog, which raises
 * no OnHide and leaves the queue alone, or tells the listeners and hides it, after which the queue
 * moves on.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.GDPRDialogController;

namespace Corvalis.Brambleton;

/// <summary>All that can be read, asked and withdrawn about the player's data.</summary>
[Panel("GDPRAssets/PrivacySettingsDialog")]
public sealed class PrivacySettingsDialog : DataPolicyDialog
{
    readonly Widget _diaryRow;

    /// <summary>
    /// Read when the diary row is tapped, not when it is built: the constructor runs before
    /// RequestShow has set it.
    /// </summary>
    ConsentStatus consentStatus;

    public PrivacySettingsDialog() : base(DialogType.PrivacySettings) => Window("PrivacySettings_Title", 820, close: Event_Close, content: Column(Near,
        Way("1f4dc", "PrivacySettings_TermsOfService", "termsOfServiceButton", Event_Terms),
        Way("1f50f", "PrivacySettings_PrivacySettings", "privacySettingsButton", Event_Policy),
        _diaryRow = Way("1f4d4", "PrivacySettings_KeepDiary", "changeConsentStatusButton",
            () => Controller.ShowDialog(DialogType.Consent, new() { CONSENT_STATUS = consentStatus })),
        Way("1f50d", "PrivacySettings_ReadDiary", "showMyDataButton", Controller.HideDialogWithShowMyDataRequest),
        Way("1f9f9", "PrivacySettings_DeleteMyData", "deleteMyDataButton", static () => Controller.ShowDialog(DialogType.DeleteMyData))));

    public override bool RequestShow(DialogOptions options)
    {
        consentStatus = options.CONSENT_STATUS;
        _diaryRow.SceneObject.Active = !options.SKIP_CONSENT;
        return true;
    }

    static Widget Way(string picture, string term, string name, Action tapped)
    {
        var button = Round(Blue, Sign.Next, tapped, 64);
        button.Name = name;
        return Wide(Plate(Row(Gap, Icon(picture, 60, 3), Fill(Label(term, left: true)), button)));
    }

    static void Event_Terms()
    {
        // Told while this dialog is still the current one: a listener that puts the current one
        // into the queue would find only None after HideDialog.
        Controller.HandleTermsOfServiceOpenRequest(DialogType.PrivacySettings);
        Controller.HideDialog(closeAction: false);
    }

    static void Event_Policy()
    {
        Controller.HandlePrivacyPolicyOpenRequest(DialogType.PrivacySettings);
        Controller.HideDialog(closeAction: false);
    }
}
