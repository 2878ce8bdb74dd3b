/*
 * Shows one window with two footers, of which RequestShow leaves one active: two buttons for the
 * first question, or a switch with an OK button later on. The two buttons report their answer to
 * the controller at once. The switch reports nothing until OK is pressed, when Event_Ok compares
 * it with the status that the dialog was opened with. DataPolicy listens to the controller and
 * carries out the choice.
 */
using static Corvalis.Brambleton.ConsentStatus;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Whether a diary is kept. The first time it asks; later, a switch stands there.</summary>
[Panel("GDPRAssets/ConsentDialog")]
public sealed class ConsentDialog : DataPolicyDialog
{
    readonly Row footerAllowDeny;
    readonly Column footerOk;
    readonly UILabel consentBody = Text(left: true);
    readonly UIToggle consentChangeStatusButton;
    readonly UIButton acceptButton, denyButton, okButton;

    /// <summary>
    /// Kept from RequestShow, so that Event_Ok can tell whether anything has changed.
    /// </summary>
    ConsentStatus consentStatus;

    public ConsentDialog() : base(GDPRDialogController.DialogType.Consent)
    {
        footerAllowDeny = Row(Gap,
            denyButton = Button(Paper, "Consent_Deny", static () => Controller.HideDialogWithConsentResult(false), 330),
            acceptButton = Button(Green, "Consent_Keep", static () => Controller.HideDialogWithConsentResult(true), 330));
        // Flipping it does nothing yet; Event_Ok reads its value.
        consentChangeStatusButton = Shells.Toggle(static _ => { });
        footerOk = Wide(Column(Far,
            Wide(Plate(Row(Gap, Fill(Label("Consent_Diary", left: true)), consentChangeStatusButton))),
            okButton = Button(Green, "Script/Button_Okay", Event_Ok, 280)));
        Window("Consent_Title", 860, content: Column(Far,
            Wide(Row(Far, Icon("1f4d4", 150, 8), Fill(Column(Near, consentBody, Wide(Row(0,
                Button(Blue, "Consent_Adverts", static () => Controller.HandleLegalAdsOpenRequest(GDPRDialogController.DialogType.Consent), height: 58), Fill(Space(0)))))))),
            footerAllowDeny, footerOk));
    }

    public override bool RequestShow(DialogOptions options)
    {
        consentStatus = options.CONSENT_STATUS;
        // At the first question nobody has said no yet, so the plain sentence is shown; later the
        // text also depends on whether tracking is on.
        consentBody.Text = options.SHOW_WITH_ALLOW_DENY ? DataPolicy.Truth : DataPolicy.TruthNow;
        // NO_RESPONSE looks the same as DENY here: the switch is off.
        consentChangeStatusButton.Value = consentStatus == ACCEPT;
        (footerAllowDeny.SceneObject.Active, footerOk.SceneObject.Active) = (options.SHOW_WITH_ALLOW_DENY, !options.SHOW_WITH_ALLOW_DENY);
        return true;
    }

    /// <summary>He has to answer; or he leaves all as it is.</summary>
    public override void GoBack()
    {
        if (footerOk.SceneObject.Active) Controller.HideDialog(closeAction: true);
    }

    void Event_Ok()
    {
        // The switch knows two states, so an opening status of NO_RESPONSE counts as changed even
        // if it is left off: DENY differs from it.
        var chosen = consentChangeStatusButton.Value ? ACCEPT : DENY;
        Controller.HideDialogWithConsentResultWithImmediateSync(chosen != consentStatus, chosen);
    }
}
