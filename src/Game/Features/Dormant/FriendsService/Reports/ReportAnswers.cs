/*
 * Two message dialogs of the same layout, a messenger beside a text with an okay button below. In
 * both, the window's close control and the button lead to OnExitClicked, which only closes the
 * panel. The first has a fixed text, while the second exposes its label so that a caller can
 * replace the default warning.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Thanks the player for his report.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalReportOkay : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/Modal_ReportOkay";

    public Component_Plume_ModalReportOkay() => Window("Script/Friend_Report", 700, close: OnExitClicked, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(Text("Dialogs/Report_Thanks", left: true)))), Button(Green, "Script/Button_Okay", OnExitClicked, 300)));

    void OnExitClicked() => UIManager.Instance.CloseUIPanel(this);
}

/// <summary>Warns the player: somebody has reported him.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalReportReceived : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/Modal_ReportReceived";

    /// <summary>
    /// The label can be used here because property initializers run before the constructor's body.
    /// </summary>
    public Component_Plume_ModalReportReceived() => Window("Script/Friend_Report", 700, close: OnExitClicked, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(reportReasonLabel))), Button(Green, "Script/Button_Okay", OnExitClicked, 300)));

    /// <summary>What for.</summary>
    public UILabel reportReasonLabel { get; } = Text("Dialogs/Report_Warning", left: true);

    /// <summary>
    /// Takes nothing from the definition, so the default warning stays until somebody writes to
    /// reportReasonLabel.
    /// </summary>
    public void InitFromDefinition(ModalDialogDefinition definition) { }

    void OnExitClicked() => UIManager.Instance.CloseUIPanel(this);
}
