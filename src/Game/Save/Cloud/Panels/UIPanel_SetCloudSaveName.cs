/*
 * Asks for the name of a copy and passes it to the callback that came with the dialog's
 * definition. InitFromDefinition must have stored that callback before SaveName runs, or the name
 * goes nowhere. Closing the window otherwise reports nothing.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <param name="saveCallback">Gets the name.</param>
public sealed class ModalDialog_SetCloudSaveName(Action<string> saveCallback) : ModalDialogDefinition(UIPanel_SetCloudSaveName.Path)
{
    public Action<string> saveCallback { get; } = saveCallback;
}

/// <summary>Gives a copy a name, by which the player knows it again.</summary>
[Panel(Path)]
public sealed class UIPanel_SetCloudSaveName : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_SetCloudSaveName";

    readonly UITextField input = Field("", 560);

    Action<string>? saveCallback;

    public UIPanel_SetCloudSaveName() =>
        Window("UI/SaveData/Name", 760, close: Close, content: Column(Far, input, Button(Green, "Script/Button_Okay", SaveName, 320)));

    /// <summary>
    /// The cast throws for any other kind of definition.
    /// </summary>
    public void InitFromDefinition(ModalDialogDefinition definition) => saveCallback = ((ModalDialog_SetCloudSaveName)definition).saveCallback;

    /// <summary>
    /// Each refresh puts the local date and time back, replacing what was typed.
    /// </summary>
    public override void OnRefresh() => ResetText();

    public override void OnShowEnd() => Pointer.Field = input;

    /// <summary>It is called by the moment until somebody knows better.</summary>
    public void ResetText() => input.Text = $"{Clock.LocalDate:g}";

    public void SaveName()
    {
        // An empty name keeps the dialog open and calls nobody.
        if (input.Text == "") return;
        saveCallback?.Invoke(input.Text);
        Close();
    }
}
