/*
 * Asks the player to type a four-digit number before an account is deleted. InitFromDefinition
 * stores the action to run; OnShowBegin draws a new number, shows it in the tip and empties the
 * field; each change of the field then enables the confirm button only on an exact match.
 * Confirming closes the panel and runs the stored action, while cancelling only closes it.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Lets the player copy a number, so that nobody deletes his account by a slip of the hand.</summary>
[Panel(Path)]
public sealed class UIPanel_DeleteAccount_SecondConfirm : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_DeleteAccount_SecondConfirm";

    const int LargestCode = 9999;

    readonly UILabel tipTxt;
    readonly UITextField inputTxt;
    readonly UIButton normalConfirmBtn;

    string randomPasswardStr = "";
    Action? CallBack_Confirm;

    public UIPanel_DeleteAccount_SecondConfirm()
    {
        Window("UI/SecondConfirm/DeleteAccount/Title", 820, close: Event_OnCancel, tone: Red, content: Column(Far,
            Wide(Row(Far, Messenger(), tipTxt = Text(left: true))),
            inputTxt = Field("UI/SecondConfirm/DeleteAccount/Hint", 320),
            normalConfirmBtn = Button(Red, "ScreenUI/Setting/DeleteAccount", Event_OnConfirm, 460)));
        (inputTxt.Changed, inputTxt.Limit) = (OnInputValueChange, 4);
        bgMaskBtn.Tapped = null;
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public override void OnShowEnd() => Pointer.Field = inputTxt;

    public void InitFromDefinition(ModalDialogDefinition definition) =>
        CallBack_Confirm = ((UIPanelData_DeleteAccount_SecondConfirm)definition).Action;

    public override void OnShowBegin()
    {
        // Padded with zeros to four digits, which is also the field's limit: 7 becomes "0007", and
        // typing "7" alone doesn't match, because the texts are compared.
        randomPasswardStr = $"{Globals.RandomInt(1, LargestCode):0000}";
        tipTxt.Text = Terms.Say("UI/SecondConfirm/DeleteAccount/Tips3", randomPasswardStr);
        inputTxt.Text = "";
        // Called by hand so that the button starts disabled, whether or not setting Text raises
        // Changed.
        OnInputValueChange("");
    }

    /// <summary>Only its own buttons close it.</summary>
    public override void GoBack() { }

    void OnInputValueChange(string value) => normalConfirmBtn.IsEnabled = value == randomPasswardStr;

    /// <summary>If it fails, the next try begins with the question that says what would stay.</summary>
    void Event_OnConfirm()
    {
        // The panel is told to close before the action runs. Without an action, confirming does no
        // more than that.
        Event_OnCancel();
        CallBack_Confirm?.Invoke();
    }

    void Event_OnCancel() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
