/*
 * Builds the definitions of one-button messages. Message looks up its two terms and goes through
 * the shorter Simple1Button overloads, which fill in the label and the callbacks; the other
 * methods take finished texts. Scrollable1Button differs in the prefab path it starts from.
 */
namespace Corvalis.Brambleton;

public partial class ModalGeneric1ButtonDefinition
{
    /// <summary>The messages that are needed again and again.</summary>
    public static new class Presets
    {
        /// <summary>Says something that needs no answer. Both are terms.</summary>
        public static ModalDialogDefinition Message(string header, string body) => Simple1Button(Terms.Find(header), Terms.Find(body));

        /// <summary>
        /// Leaves both callbacks null, so this suits messages after which the caller has nothing to
        /// do.
        /// </summary>
        public static ModalDialogDefinition Simple1Button(string headerText, string bodyText) =>
            Simple1Button(headerText, bodyText, Terms.Find("Script/Button_Okay"));

        /// <summary>
        /// The closing callback comes first here but second in SetCallbacks. Both have the same
        /// type, so the compiler wouldn't notice if they were swapped.
        /// </summary>
        public static ModalDialogDefinition Simple1Button(
            string headerText, string bodyText, string closeButtonText, bool obscureScreen = false,
            Action? modalClosedCallback = null, Action? confirmCallback = null) =>
            Create().SetTexts(headerText, bodyText).SetConfirmLabel(closeButtonText)
                .SetCallbacks(confirmCallback, modalClosedCallback).SetObscureScreen(obscureScreen);

        public static ModalDialogDefinition Simple1Button(
            string headerText, string bodyText, string closeButtonText, bool obscureScreen, MatchObjectDefinition? focalObject,
            bool showSpinningRaysForFocalObject, Action? modalClosedCallback, Action? confirmCallback = null, bool guideDiscovery = true) =>
            Create().SetTexts(headerText, bodyText).SetConfirmLabel(closeButtonText)
                .SetFocalObject(focalObject, showSpinningRaysForFocalObject, guideDiscovery)
                .SetCallbacks(confirmCallback, modalClosedCallback).SetObscureScreen(obscureScreen);

        /// <summary>
        /// Calls the constructor with the scrollable path where the others use Create.
        /// </summary>
        public static ModalDialogDefinition Scrollable1Button(string headerText, string bodyText) =>
            new ModalGeneric1ButtonDefinition(Component_Plume_ModalDialog1ButtonPlain.ScrollablePath)
                .SetTexts(headerText, bodyText).SetConfirmLabel(Terms.Find("Script/Button_Okay"));
    }
}
