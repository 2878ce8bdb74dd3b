using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says that nothing is left, and ends the game: there is no other way out.</summary>
[Panel(Path)]
public sealed class UIPanel_DeleteAccount_Notification : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_DeleteAccount_Notification";

    readonly UIButton okBtn;

    Action? CallBack_Confirm;

    public UIPanel_DeleteAccount_Notification() => Window("UI/DeleteAccount/Done_Title", 820, content: Column(Far,
        Wide(Row(Far, Messenger(), Text(AccountDeletion.IsDiaryLeft ? "Privacy/DiaryLeft" : "UI/DeleteAccount/Done_Body", left: true))),
        okBtn = Button(Green, "Script/Button_Exit", Event_OnConfirm, 340)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public void InitFromDefinition(ModalDialogDefinition definition) =>
        CallBack_Confirm = ((UIPanelData_DeleteAccount_Notification)definition).Action;

    /// <summary>The second of two quick taps was meant for the button that has brought it.</summary>
    void Event_OnConfirm()
    {
        if (!Pointer.IsSecondOfTwo) CallBack_Confirm?.Invoke();
    }
}
