/*
 * Leads the player from a choice between blocking and reporting somebody to a second question
 * before a block or unblock is carried out. Each dialog gets its data from a definition through
 * InitFromDefinition, which has to come before its buttons can do anything useful. The action to
 * block is only passed along by the first dialog; the second one runs it when the player agrees.
 * Reporting goes on to a dialog of its own.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <param name="onBlockAction">For whoever lets the player block somebody from there.</param>
public sealed class ModalBlockOrReportDefinition(QVUserModel friend, Action? onBlockAction) : ModalDialogDefinition(Component_Plume_ModalBlockOrReport.Path)
{
    public QVUserModel friend { get; } = friend;

    /// <summary>
    /// Travels unchanged through the first dialog into ModalBlockUnBlockDefinition. With null,
    /// agreeing merely closes the dialog.
    /// </summary>
    public Action? onBlockAction { get; } = onBlockAction;
}

/// <param name="isBlockAction">Else he is to be unblocked.</param>
/// <param name="onAction">Does it, once the player agrees.</param>
public sealed class ModalBlockUnBlockDefinition(bool isBlockAction, QVUserModel friend, Action? onAction) : ModalDialogDefinition(Component_Plume_ModalBlockUnBlock.Path)
{
    public bool isBlockAction { get; } = isBlockAction;

    public QVUserModel friend { get; } = friend;

    public Action? onAction { get; } = onAction;
}

/// <summary>What can be done about somebody who isn't nice.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalBlockOrReport : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/Modal_BlockOrReport";

    readonly UILabel profileNameLabel;

    QVUserModel? _friend;
    Action? _onBlockAction;

    /// <summary>
    /// The window's title label is kept to carry the name, which isn't known until
    /// InitFromDefinition.
    /// </summary>
    public Component_Plume_ModalBlockOrReport() => profileNameLabel = Window("", 760, close: OnExitClicked, content: Row(Gap,
        Button(Red, "Dialogs/Friend_Block_Button", OnBlockUserClicked, 300), Button(Paper, "Script/Friend_Report", OnReportUserClicked, 300)));

    /// <summary>What isn't meant for it changes nothing.</summary>
    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        if (definition is not ModalBlockOrReportDefinition asked) return;
        (_friend, _onBlockAction, profileNameLabel.Text) = (asked.friend, asked.onBlockAction, asked.friend.Name);
    }

    void OnBlockUserClicked()
    {
        // Blocks nobody yet: it opens the second question in place of this dialog and gives it the
        // action. Before a friend has been set, the button does nothing.
        if (_friend is not null) UIManager.Show(new ModalBlockUnBlockDefinition(isBlockAction: true, _friend, _onBlockAction), ShowUIType.ReplaceFirst);
    }

    void OnReportUserClicked()
    {
        // The action to block isn't passed on here, as the report is about the friend alone.
        if (_friend is not null) UIManager.Show(new ModalReportDefinition(_friend), ShowUIType.ReplaceFirst);
    }

    void OnExitClicked() => UIManager.Instance.CloseUIPanel(this);
}

/// <summary>Asks once more before somebody is blocked, or let in again.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalBlockUnBlock : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/Modal_BlockUnBlock";

    readonly UILabel title, profileNameLabel = Label("", Lead), description = Text(), question = Text("", Lead), bottomInfoText = Text("", Small, Soft);
    readonly UIButton actionButtonLabel;

    /// <summary>
    /// Waits for the player's consent; null once it has been used, or if none was given.
    /// </summary>
    Action? _onAction;

    /// <summary>
    /// The button is created and stored while the window's content is being put together, so both
    /// fields are set by this one expression.
    /// </summary>
    public Component_Plume_ModalBlockUnBlock() => title = Window("", 820, close: OnExitClicked, content: Column(Gap,
        profileNameLabel, description, question, actionButtonLabel = Button(Red, "", OnActionButtonClicked, 320), bottomInfoText));

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Unlike the dialog above, this one throws if it gets another kind of definition.
        var asked = (ModalBlockUnBlockDefinition)definition;
        // The same words serve as title and as label of the button, so the two can't disagree
        // about what will happen.
        string button = Terms.Find(asked.isBlockAction ? "Dialogs/Friend_Block_Button" : "Dialogs/Friend_Unblock_Button");
        (_onAction, title.Text, actionButtonLabel.Text, profileNameLabel.Text) = (asked.onAction, button, button, asked.friend.Name);
        (description.Text, question.Text, bottomInfoText.Text) = asked.isBlockAction
            ? (Terms.Find("Dialogs/Block_Desc"), Terms.Find("Dialogs/Block_Question"), Terms.Find("Dialogs/Block_Desc2"))
            : (Terms.Find("Dialogs/Unblock_Report_Desc"), Terms.Find("Dialogs/Unblock_Question"), Terms.Find("Dialogs/Unblock_Desc2"));
    }

    void OnActionButtonClicked()
    {
        // Taken out of the field before it runs, so that a second tap before the dialog has closed
        // finds null and doesn't do it twice.
        var action = _onAction;
        _onAction = null;
        action?.Invoke();
        OnExitClicked();
    }

    /// <summary>
    /// Closing from the window's own button comes straight here, so the action isn't run.
    /// </summary>
    void OnExitClicked() => UIManager.Instance.CloseUIPanel(this);
}
