/*
 * Asks whether the garden here should go to the game server, and sends CmdSaveCloudAll if the
 * player agrees. Declining does the same as closing the window: nothing is sent. The static events
 * tell the outcome and need no open panel, as this one is hidden before the sending starts.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Offers to give the game server the garden of this machine.</summary>
[Panel(Path)]
public sealed class Modal_CloudSaveUploadChoice : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_UploadToCloud";

    public Modal_CloudSaveUploadChoice() => Window("UI/SaveData/Title", 860, close: Hide, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(Text("UI/SaveData/Upload", left: true)))),
        Row(Gap, Button(Paper, "Script/Button_NoThanks", Event_ButtonPress_KeepLocal, 300), Button(Green, "UI/SaveData/Send", Event_ButtonPress_Upload, 300))));

    public static void Event_UploadSuccessful() => UIPanel_SaveData_LogTips.Show("UI/SaveData/Sent");

    public static void Event_UploadFailed() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Message("UI/Net/Title", "UI/SaveData/Lost"));

    void Hide() => UIManager.Instance.CloseUIPanel(this);

    void Event_ButtonPress_KeepLocal() => Hide();

    void Event_ButtonPress_Upload()
    {
        Hide();
        // False means that the command wasn't sent, so the failure is told at once.
        if (!CmdSaveCloudAll.Creator().Send()) Event_UploadFailed();
    }
}
