/*
 * Sets the garden here beside a copy from another version, with the version name under each card.
 * The static Show opens the panel and fills it from the mismatch. The local card leads on to the
 * upload question, while the button on the other card calls VantorSdk.Rate under an update label,
 * so no path from here fetches the copy.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The copy comes from another version of the game, so it can be looked at, but not fetched.</summary>
[Panel(Path)]
public sealed class Modal_CloudSaveVersionIncompatible : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_CloudVersionIncompatible";

    readonly SavedGameCard _local, _cloud;
    readonly UILabel m_label_remoteAppVersion = Label("", Small, Soft), m_label_localAppVersion = Label("", Small, Soft);

    public Modal_CloudSaveVersionIncompatible() => Window("UI/SaveData/Two", 900, close: Hide, content: Column(Far,
        Text("UI/SaveData/OtherVersion"),
        Row(Gap, Column(Near, _local = new("1f4bb", "UI/SaveData/Here", Green, Event_ButtonPress_KeepLocalSave), m_label_localAppVersion),
            Column(Near, _cloud = new("1f4be", "UI/SaveData/Cloud", Paper, VantorSdk.Rate, "ScreenUI/Loading/Update_Newest"), m_label_remoteAppVersion))));

    public static void Show(QVCloudSaveMismatch mismatch)
    {
        // If no panel of this type comes back, the mismatch is dropped silently.
        if (UIManager.Instance.OpenUIPanel(Path) is Modal_CloudSaveVersionIncompatible panel) panel.RefreshDynamicText(mismatch);
    }

    public void RefreshDynamicText(QVCloudSaveMismatch mismatch)
    {
        var (here, there) = (mismatch.localMetadata, mismatch.remoteMetadata);
        // Both cards were made without figures of their own and so have the four usual ones. Only
        // pluck is known here; the three empty texts hide the others.
        _local.Show("", $"{here.dragonPower}", "", "", "");
        _cloud.Show(UIGlobal.TellMoment(there.date), $"{there.dragonPower}", "", "", "");
        (m_label_localAppVersion.Text, m_label_remoteAppVersion.Text) = (LocalDB.GetCurrentVersionName(), there.appVersion ?? "");
    }

    void Hide() => UIManager.Instance.CloseUIPanel(this);

    void Event_ButtonPress_KeepLocalSave() => UIManager.Show(Modal_CloudSaveUploadChoice.Path, ShowUIType.ReplaceFirst);
}
