using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Whether adverts may know who is looking. The first time it asks; later, a switch stands there.</summary>
[NotBuilt]
[Panel("GDPRAssets/ConsentDialog")]
public sealed class ConsentDialog : PopupUIBase
{
    readonly Row footerAllowDeny;
    readonly Column footerOk;
    readonly UIToggle consentChangeStatusButton = Shells.Toggle(static _ => { });

    public ConsentDialog()
    {
        footerAllowDeny = Row(Gap, Button(Paper, "Consent_Deny", Event_Close, 330), Button(Green, "Consent_Accept", Event_Close, 330));
        var status = Wide(Plate(Row(Gap, Fill(Label("Consent_Status", left: true)), consentChangeStatusButton)));
        footerOk = Wide(Column(Far, status, Button(Green, "Script/Button_Okay", Event_Close, 280)));
        Window("Consent_Title", 860, content: Column(Far, Wide(Row(Far, Icon("1f36a", 150, 8), Fill(Text("Consent_Body", left: true)))), footerAllowDeny, footerOk));
    }

    // A sample, until the rules fill it.
    public override void OnRefresh() => Show(isFirst: true);

    public void Show(bool isFirst) => (footerAllowDeny.SceneObject.Active, footerOk.SceneObject.Active) = (isFirst, !isFirst);

    void Event_Close() => UIManager.Instance.CloseUIPanel(this);
}
