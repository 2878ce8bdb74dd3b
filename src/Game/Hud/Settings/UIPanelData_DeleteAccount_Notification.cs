/*
 * Carries the action that the button of UIPanel_DeleteAccount_Notification runs.
 */
namespace Corvalis.Brambleton;

/// <param name="Action">Ends the game.</param>
public sealed class UIPanelData_DeleteAccount_Notification(Action Action) : ModalDialogDefinition(UIPanel_DeleteAccount_Notification.Path)
{
    public Action Action { get; } = Action;
}
