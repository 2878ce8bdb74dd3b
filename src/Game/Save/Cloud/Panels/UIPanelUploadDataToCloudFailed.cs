/*
 * Tells the player that an upload has failed and offers to repeat it through QVSaveLoad.UploadAll,
 * while closing the window sends nothing.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The copies haven't arrived: the player can send them once more.</summary>
[Panel(Path)]
public sealed class UIPanelUploadDataToCloudFailed : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_UploadDataToCloudFailed";

    public UIPanelUploadDataToCloudFailed() => Window("UI/Net/Title", 820, close: OnClose, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(Text("UI/SaveData/Lost", left: true)))), Button(Green, "UI/SaveData/Again", OnReuploadData, 400)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    void OnReuploadData()
    {
        // The panel closes before the upload starts, so it isn't left standing over whatever the
        // new attempt shows.
        OnClose();
        QVSaveLoad.UploadAll();
    }

    void OnClose() => UIManager.Instance.CloseUIPanel(this);
}
