/*
 * Shows the message that a function is still locked, with its texts and button label looked up as
 * terms.
 */
namespace Corvalis.Brambleton;

/// <summary>Messages that several features need.</summary>
public static class PopupExtension
{
    public static void PopupFunctionNotOpen() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
        Terms.Find("Dialogs/Function_Locked_Title"), Terms.Find("Dialogs/Function_Locked_Desc"), Terms.Find("Script/Button_Hail")));
}
