/*
 * Shows a one-button message whose two ways out both lead back to the level chooser.
 * InitFromDefinition fills the widgets that the constructor has built and keeps the confirm
 * callback. ShowLevels then replaces the open panels by the chooser, and the main button opens the
 * premium shop over it.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells something over the level chooser, and leads back to it.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalDialog1ButtonPlainChooseLevel : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_GenericPopupChooseLevel";

    readonly UILabel Header;
    readonly UILabel Body;
    readonly Component_Plume_DrawnObjectIcon DrawnFocalObject;
    readonly UIIcon _messenger;
    readonly UIButton okButton;

    Action? ButtonPressed;

    public Component_Plume_ModalDialog1ButtonPlainChooseLevel() => Header = Window("", 820, close: Event_CloseBoxPressed, content: Column(Far,
        Wide(Row(Far, _messenger = Messenger(), DrawnFocalObject = new(170), Body = Text(left: true))), okButton = Button(Green, "", MainButtonPressed, 320)));

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Throws for any other kind of definition, so this panel's path belongs with
        // ModalGeneric1ButtonDefinitionChooseLevel.
        var texts = (ModalGeneric1ButtonDefinitionChooseLevel)definition;
        Header.Text = texts.HeaderText;
        Body.Text = texts.BodyText;
        okButton.Text = texts.ConfirmButtonLabel;
        ButtonPressed = definition.ConfirmCallback;
        // With no focal object, or when Show returns false, the messenger takes the icon's place,
        // so one of the two is seen.
        bool hasIcon = texts.FocalObjectDefinition is { } focus && DrawnFocalObject.Show(focus.PrefabName);
        (DrawnFocalObject.SceneObject.Active, _messenger.SceneObject.Active) = (hasIcon, !hasIcon);
    }

    public override void InitPanel()
    {
        isGenerialPopup = true;
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.MultiOpen, UICycleType.Cycle);
    }

    void MainButtonPressed()
    {
        ButtonPressed?.Invoke();
        // This must come before the shop opens, since ShowLevels closes all UI and would take the
        // shop with it.
        ShowLevels(ShowUIType.AddTop);
        PremiumShopSystem.ShowPanel();
    }

    void Event_CloseBoxPressed() => ShowLevels(ShowUIType.RemoveAll);

    static void ShowLevels(ShowUIType showUIType)
    {
        UIManager.Instance.CloseAllUI();
        UIManager.Instance.OpenUIPanel(ModalChooseLevelDefinition.Path, UILayer.Popup, showUIType);
    }
}
