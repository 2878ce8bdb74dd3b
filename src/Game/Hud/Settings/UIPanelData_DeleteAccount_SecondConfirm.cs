/*
 * Carries the deleting action to the panel that asks a second time.
 */
namespace Corvalis.Brambleton;

/// <param name="Action">Deletes the account.</param>
public sealed class UIPanelData_DeleteAccount_SecondConfirm(Action Action) : ModalDialogDefinition(UIPanel_DeleteAccount_SecondConfirm.Path)
{
    public Action Action { get; } = Action;
}
