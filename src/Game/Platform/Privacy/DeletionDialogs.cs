/*
 * Leads the player through deleting his data in three windows: a question, a second question and
 * the farewell. Each button reports to the controller, and the handlers in DataPolicy decide what
 * follows. The first yes merely opens the second question; the second yes starts AccountDeletion,
 * and the farewell appears once that reports that it is done. Closing either question by its
 * window goes through HideDialog, without giving a yes or no.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.GDPRDialogController;

namespace Corvalis.Brambleton;

/// <summary>Asks whether all that is known of the player shall go.</summary>
[Panel("GDPRAssets/DeleteMyDataDialog")]
public sealed class DeleteMyDataDialog : DataPolicyDialog
{
    readonly UIButton yesButton, cancelButton;

    public DeleteMyDataDialog() : base(DialogType.DeleteMyData) => Window("DeleteMyData_Title", 820, close: Event_Close, tone: Red, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(Column(Near, Text("DeleteMyData_Body", left: true), Text("DeleteMyData_ConfirmationBody", left: true))))),
        Row(Gap,
            cancelButton = Button(Paper, "DeleteMyData_Cancel", static () => Controller.HideDialogWithDeleteMyDataRequestResult(false), 300),
            yesButton = Button(Red, "DeleteMyData_Yes", static () => Controller.HideDialogWithDeleteMyDataRequestResult(true), 300))));
}

/// <summary>Asks once more.</summary>
[Panel("GDPRAssets/DeleteMyDataConfirmationDialog")]
public sealed class DeleteMyDataConfirmationDialog : DataPolicyDialog
{
    readonly UIButton yesButton, cancelButton;

    /// <summary>
    /// Warn is asked while the window is built, and replaces the promise with another text if a
    /// copy will stay behind.
    /// </summary>
    public DeleteMyDataConfirmationDialog() : base(DialogType.DeleteMyDataConfirmation) =>
        Window("DeleteMyDataConfirmation_Title", 820, close: Event_Close, tone: Red, content: Column(Far,
            Wide(Row(Far, Icon("1f9f9", 150, 6), Fill(Column(Near,
                Text(AccountDeletion.Warn("DeleteMyDataConfirmation_Body"), left: true), Text("DeleteMyDataConfirmation_ConfirmationBody", left: true))))),
            Row(Gap,
                yesButton = Button(Red, "DeleteMyDataConfirmation_Yes", static () => Controller.HideDialogWithDeleteMyDataResult(true), 300),
                cancelButton = Button(Paper, "DeleteMyDataConfirmation_Cancel", static () => Controller.HideDialogWithDeleteMyDataResult(false), 300)))); // a double click on the first yes ends here
}

/// <summary>All is gone, and the game ends with it.</summary>
[Panel("GDPRAssets/DeletedDataDialog")]
public sealed class DeletedDataDialog : DataPolicyDialog
{
    readonly UIButton okButton;

    /// <summary>
    /// The text is picked here, once, so the window must not be built before the deletion has set
    /// IsDiaryLeft. It gets no close handler, unlike the two questions.
    /// </summary>
    public DeletedDataDialog() : base(DialogType.DeletedData)
    {
        Window("DeletedData_Title", 820, content: Column(Far,
            Wide(Row(Far, Messenger(), Text(AccountDeletion.IsDiaryLeft ? "Privacy/DiaryLeft" : "DeletedData_Body", left: true))),
            okButton = Button(Green, "DeletedData_Ok", Controller.HideDialogWithDeletedDataResult, 300)));
    }

    /// <summary>
    /// Going back does nothing, because the player's data is gone by now: the way on is the OK
    /// button, which ends the game.
    /// </summary>
    public override void GoBack() { }
}
