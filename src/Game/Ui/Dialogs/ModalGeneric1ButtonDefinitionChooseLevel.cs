namespace Corvalis.Brambleton;

/// <summary>A message over the level chooser.</summary>
public sealed class ModalGeneric1ButtonDefinitionChooseLevel(string prefabName) : ModalDialogDefinition(prefabName)
{
    public string HeaderText { get; set; } = "";
    public string BodyText { get; set; } = "";
    public string ConfirmButtonLabel { get; set; } = "";
    public MatchObjectDefinition? FocalObjectDefinition { get; set; }
    public bool ShowRaysForFocalObject { get; set; }

    public static ModalGeneric1ButtonDefinitionChooseLevel Create() => new(Component_Plume_ModalDialog1ButtonPlainChooseLevel.Path);

    public ModalGeneric1ButtonDefinitionChooseLevel SetTexts(string headerText, string bodyText)
    {
        (HeaderText, BodyText) = (headerText, bodyText);
        return this;
    }

    public ModalGeneric1ButtonDefinitionChooseLevel SetConfirmLabel(string value)
    {
        ConfirmButtonLabel = value;
        return this;
    }

    public ModalGeneric1ButtonDefinitionChooseLevel SetFocalObject(MatchObjectDefinition? value, bool enableRays)
    {
        (FocalObjectDefinition, ShowRaysForFocalObject) = (value, enableRays);
        return this;
    }

    /// <summary>The messages that are needed again and again.</summary>
    public static new class Presets
    {
        public static ModalDialogDefinition Simple1Button(string headerText, string bodyText) =>
            Simple1Button(headerText, bodyText, Terms.Find("Script/Button_Okay"));

        public static ModalDialogDefinition Simple1Button(
            string headerText, string bodyText, string closeButtonText, bool obscureScreen = false,
            Action? modalClosedCallback = null, Action? confirmCallback = null) =>
            Create().SetTexts(headerText, bodyText).SetConfirmLabel(closeButtonText)
                .SetCallbacks(confirmCallback, modalClosedCallback).SetObscureScreen(obscureScreen);

        public static ModalDialogDefinition Simple1Button(
            string headerText, string bodyText, string closeButtonText, bool obscureScreen, MatchObjectDefinition? focalObject,
            bool showSpinningRaysForFocalObject, Action? modalClosedCallback, Action? confirmCallback = null) =>
            Create().SetTexts(headerText, bodyText).SetConfirmLabel(closeButtonText)
                .SetFocalObject(focalObject, showSpinningRaysForFocalObject)
                .SetCallbacks(confirmCallback, modalClosedCallback).SetObscureScreen(obscureScreen);

        public static ModalDialogDefinition Scrollable1Button(string headerText, string bodyText)
        {
            var definition = Simple1Button(headerText, bodyText);
            definition.PrefabName = Component_Plume_ModalDialog1ButtonPlain.ScrollablePath;
            return definition;
        }
    }
}
