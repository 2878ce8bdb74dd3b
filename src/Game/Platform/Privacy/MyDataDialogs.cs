/*
 * Asks the player for his address and for the code sent there, and tells him how it went.
 * Constructors build the windows; where something varies, RequestShow sets it from DialogOptions
 * at every showing, and its answer decides whether the controller raises OnShow. What he types is
 * handed to a HideDialogWith method of the controller, which tells its listeners before it closes
 * the dialog and moves the queue on.
 */
using System.Text.RegularExpressions;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.GDPRDialogController;

namespace Corvalis.Brambleton;

/// <summary>Where to send what is known of the player.</summary>
[Panel("GDPRAssets/ShowMyDataDialog")]
public sealed partial class ShowMyDataDialog : DataPolicyDialog
{
    readonly UITextField emailInputField = Field("ShowMyData_EmailTitle", 640);
    readonly UILabel errorMessage = Label("ShowMyData_EmailMessage", color: Red.Lip);
    readonly UIButton enterCodeButton, submitButton;

    public ShowMyDataDialog() : base(DialogType.ShowMyData)
    {
        (emailInputField.Limit, emailInputField.Changed) = (60, _ => errorMessage.Alpha = 0);
        // Whoever asks to enter a code isn't stopped by an address that doesn't pass: listeners
        // get null in its place, and no error appears. Submit is stricter.
        Window("ShowMyData_Title", 820, close: Event_Close, content: Column(Far,
            Wide(Row(Far, Icon("2709-fe0f", 150, 6), Text("ShowMyData_Body", left: true))),
            Column(Near, emailInputField, errorMessage),
            Row(Gap,
                enterCodeButton = Button(Paper, "ShowMyData_EnterCode", () => Controller.HideDialogWithEnterCodeRequest(isValidEmail(emailInputField.Text) ? emailInputField.Text : null), 330),
                submitButton = Button(Green, "ShowMyData_Submit", Event_Submit, 330))));
    }

    public override bool RequestShow(DialogOptions options)
    {
        // The text goes first: if setting it raises Changed, the handler hides the message, and an
        // error asked for by the options would be lost.
        emailInputField.Text = "";
        errorMessage.Alpha = options.SHOW_ENTER_EMAIL_ERROR ? 1 : 0;
        return true;
    }

    public override void OnShowEnd() => Pointer.Field = emailInputField;

    public static bool isValidEmail(string email) => Email().IsMatch(email);

    void Event_Submit()
    {
        if (isValidEmail(emailInputField.Text)) Controller.HideDialogWithShowMyDataResult(emailInputField.Text);
        else errorMessage.Alpha = 1;
    }

    [GeneratedRegex(@"^[\w\-.]+@([\w-]+\.)+[\w-]{2,4}\z")]
    private static partial Regex Email();
}

/// <summary>Takes the code that was sent to him.</summary>
[Panel("GDPRAssets/ConfirmationDialog")]
public sealed class ConfirmationDialog : DataPolicyDialog
{
    readonly UITextField codeInputField = Field("Confirmation_Code", 420);
    readonly UILabel errorMessage = Label("Confirmation_CodeMessage", color: Red.Lip);
    readonly UIButton requestNewCodeButton, submitButton;

    string email = "";

    public ConfirmationDialog() : base(DialogType.Confirmation)
    {
        codeInputField.Changed = _ => errorMessage.Alpha = 0;
        Window("Confirmation_Title", 820, close: Event_Close, content: Column(Far,
            Wide(Row(Far, Icon("1f4ec", 150, 6), Text("Confirmation_Body", left: true))),
            Column(Near, codeInputField, errorMessage),
            Row(Gap,
                requestNewCodeButton = Button(Paper, "Confirmation_RequestNewCode", () => Controller.HideDialogWithNewCodeRequest(email), 330),
                submitButton = Button(Green, "Confirmation_Submit", Event_Submit, 330))));
    }

    /// <summary>Without an address there can't be a code.</summary>
    public override bool RequestShow(DialogOptions options)
    {
        if (string.IsNullOrEmpty(options.CONFIRMATION_EMAIL))
        {
            // The controller has made this dialog the current one before it calls RequestShow, so
            // this inner call replaces it and raises OnShow for ShowMyData. The false below keeps
            // the outer call from raising it for Confirmation as well.
            Controller.ShowDialog(DialogType.ShowMyData, new() { SHOW_ENTER_EMAIL_ERROR = true });
            return false;
        }
        (email, codeInputField.Text, errorMessage.Alpha) = (options.CONFIRMATION_EMAIL, "", 0);
        return true;
    }

    public override void OnShowEnd() => Pointer.Field = codeInputField;

    void Event_Submit()
    {
        // Only an empty code is stopped here; whether any other is right is left to the listeners
        // of OnConfirmation.
        if (codeInputField.Text == "") errorMessage.Alpha = 1;
        else Controller.HideDialogWithConfirmationResult(email, codeInputField.Text);
    }
}

/// <summary>It is on its way.</summary>
[Panel("GDPRAssets/SuccessDialog")]
public sealed class SuccessDialog : DataPolicyDialog
{
    public SuccessDialog() : base(DialogType.Success) => Window("Success_Title", 820, close: Event_Close, content: Column(Far,
        Wide(Row(Far, Messenger(), Text("Success_Body", left: true))), Button(Green, "Success_Ok", Event_Close, 300)));
}

/// <summary>It didn't work, or nobody has answered.</summary>
[Panel("GDPRAssets/ErrorDialog")]
public sealed class ErrorDialog : DataPolicyDialog
{
    readonly UILabel errorTitle, errorBody = Text(left: true);
    readonly UIButton okButton;

    public ErrorDialog() : base(DialogType.Error) => errorTitle = Window("", 820, close: Event_Close, tone: Red, content: Column(Far,
        Wide(Row(Far, Messenger(), errorBody)), okButton = Button(Green, "", Event_Close, 300)));

    public override bool RequestShow(DialogOptions options)
    {
        // Picks the start of three terms: a connection error reads "Connection_Error_Title",
        // "Connection_Error_Body" and "Connection_Error_Ok", anything else "Error_Title" and so
        // on.
        string error = options.CONNECTION_ERROR ? "Connection_Error" : "Error";
        (errorTitle.Text, errorBody.Text, okButton.Text) = (Terms.Find($"{error}_Title"), Terms.Find($"{error}_Body"), Terms.Find($"{error}_Ok"));
        return true;
    }
}
