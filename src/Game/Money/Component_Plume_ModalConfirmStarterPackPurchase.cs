/*
 * Shows an offer with its picture, text and price, and reports through callbacks how the player
 * leaves it. InitFromDefinition fills the widgets and stores both callbacks, so it has to run
 * before a press can do more than close the panel. The price button closes the panel and then runs
 * the purchase callback.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks whether to buy something for money, and says what it costs.</summary>
[Panel(ModalConfirmStarterPackDefinition.Path)]
public sealed class Component_Plume_ModalConfirmStarterPackPurchase : PopupUIBase, IModalDialog
{
    readonly UILabel m_header, m_body_short = Text();
    readonly Component_Plume_DrawnObjectIcon m_drawnFocalObject = new(200);
    readonly UISun _rays = new(260);
    readonly UIPrice m_confirmButton;

    Action? m_purchaseConfirmedCallback, m_purchaseWindowCloseCallback;

    public Component_Plume_ModalConfirmStarterPackPurchase() => m_header = Window("", 780, close: CloseBoxPressed, content: Column(Far,
        Over(_rays, .5f, .5f, m_drawnFocalObject), m_body_short, m_confirmButton = new(ConfirmButtonPressed, 340)));

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Another kind of definition changes nothing, so texts and callbacks of an earlier call
        // would remain.
        if (definition is not ModalConfirmStarterPackDefinition question) return;
        (m_purchaseConfirmedCallback, m_purchaseWindowCloseCallback) = (question.ConfirmCallback, question.CloseCallback);
        (m_header.Text, m_body_short.Text) = (question.HeaderText, question.BodyText);
        _rays.Alpha = question.ShowRaysForFocalObject ? 1 : 0;
        // Without a focal object Show isn't called, and what surrounds the rays is switched off,
        // whatever alpha they were given.
        _rays.Around!.SceneObject.Active = question.FocalObjectDefinition is { } thing && m_drawnFocalObject.Show(thing.PrefabName);
        m_confirmButton.AskMoney(question.LocalizedCost);
    }

    /// <summary>
    /// No distinction is made here between a confirmed and a dismissed offer: the close callback
    /// belongs to both.
    /// </summary>
    public override void OnHideEnd() => PremiumShopSystem.RunOnce(ref m_purchaseWindowCloseCallback);

    void ConfirmButtonPressed()
    {
        CloseBoxPressed();
        PremiumShopSystem.RunOnce(ref m_purchaseConfirmedCallback);
    }

    void CloseBoxPressed() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
