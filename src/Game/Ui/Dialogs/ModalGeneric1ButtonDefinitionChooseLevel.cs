/*
 * Builds the one-button messages that lead back to the level chooser. Create ties a definition to
 * the panel's path, and the Simple1Button overloads pass on to the longest one, which alone sets
 * the contents. Scrollable1Button takes a finished definition and exchanges its path.
 */
namespace Corvalis.Brambleton;

/// <summary>A message over the level chooser.</summary>
public sealed class ModalGeneric1ButtonDefinitionChooseLevel(string prefabName) : ModalGeneric1ButtonDefinition(prefabName)
{
    /// <summary>
    /// Hides the base method so that the presets below make this type. The level chooser's message
    /// panel casts to it and would throw on a plain ModalGeneric1ButtonDefinition.
    /// </summary>
    public static new ModalGeneric1ButtonDefinitionChooseLevel Create() => new(Component_Plume_ModalDialog1ButtonPlainChooseLevel.Path);

    /// <summary>The messages that are needed again and again.</summary>
    public static new class Presets
    {
        public static ModalDialogDefinition Simple1Button(string headerText, string bodyText) =>
            Simple1Button(headerText, bodyText, Terms.Find("Script/Button_Okay"));

        public static ModalDialogDefinition Simple1Button(
            string headerText, string bodyText, string closeButtonText, bool obscureScreen = false,
            Action? modalClosedCallback = null, Action? confirmCallback = null) =>
            Simple1Button(headerText, bodyText, closeButtonText, obscureScreen, null, false, modalClosedCallback, confirmCallback);

        /// <summary>
        /// Expects the closing callback before the confirming one, and turns them round for
        /// SetCallbacks.
        /// </summary>
        public static ModalDialogDefinition Simple1Button(
            string headerText, string bodyText, string closeButtonText, bool obscureScreen, MatchObjectDefinition? focalObject,
            bool showSpinningRaysForFocalObject, Action? modalClosedCallback, Action? confirmCallback = null) =>
            Create().SetTexts(headerText, bodyText).SetConfirmLabel(closeButtonText)
                .SetFocalObject(focalObject, showSpinningRaysForFocalObject)
                .SetCallbacks(confirmCallback, modalClosedCallback).SetObscureScreen(obscureScreen);

        public static ModalDialogDefinition Scrollable1Button(string headerText, string bodyText)
        {
            var definition = Simple1Button(headerText, bodyText);
            // Texts and the Okay label stay as Simple1Button has set them.
            definition.PrefabName = Component_Plume_ModalDialog1ButtonPlain.ScrollablePath;
            return definition;
        }
    }
}
