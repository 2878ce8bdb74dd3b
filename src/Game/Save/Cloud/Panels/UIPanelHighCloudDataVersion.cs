using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The other garden comes from a newer game, which this one can't read. It isn't touched before there is one here, too.</summary>
[Panel(Path)]
public sealed class UIPanelHighCloudDataVersion : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_VersionUpdate";

    readonly UILabel tipTxt = Text(left: true);

    public UIPanelHighCloudDataVersion() => Window("ScreenUI/Loading/Update_Title", 820, Column(Far,
        Wide(Row(Far, Messenger(), Fill(tipTxt))), Button(Green, "Script/Button_Okay", Event_Confirm, 320)));

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal);

    public override void OnShowBegin() => tipTxt.Text = Terms.Find("UI/SaveData/Newer").Replace("{VER}",
        QVSaveLoad.FirestoreCloudData?.Meta?.versionName ?? LocalDB.GetCurrentVersionName());

    /// <summary>Meanwhile he plays on with the garden here.</summary>
    void Event_Confirm()
    {
        QVSaveLoad.PutOff();
        VantorSdk.Rate();
        UIManager.Instance.CloseUIPanel(this);
    }
}
