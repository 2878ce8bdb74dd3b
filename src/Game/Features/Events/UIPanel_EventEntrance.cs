/*
 * Shows four places in a row, with a daily offer below them, in a window that closes through
 * UIManager. The items are made in the field initialisers because the constructor already lays
 * them out. They get their titles and contents later, in OnRefresh, which picks a rank, an open or
 * a notice view for each.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>All places that are open for a while, side by side.</summary>
[NotBuilt]
[Panel(Path)]
public sealed class UIPanel_EventEntrance : PopupUIBase
{
    public const string Path = "Prefabs/Plume/EventUI/Common/EnterPanel/UIPanel_EventEntrance";

    readonly RemoteItem remoteEventItem = new("1f3ee", Yellow, Nothing, static () => 0);
    /// <summary>
    /// The function gives a fixed span in seconds: 2 * 86400 + 5 * 3600 = 190800, two days and five
    /// hours. It does not run down between calls.
    /// </summary>
    readonly RemoteItem remoteFestivalItem = new("1f383", Red, Nothing, static () => 2 * 86400 + 5 * 3600);
    readonly RemoteItem remoteForestItem = new("1f333", Green, Nothing, static () => 86400 + 7 * 3600);
    readonly RemoteItem remoteDemonIslandItem = new("1f3dd-fe0f", Blue, Nothing, static () => 0);
    readonly UI_DailyPopupItem UI_DailyPopup = new(UI_DailyPopupItem.UI_DailyPopupType.NewEventEnter);

    public UIPanel_EventEntrance() => Window("UI/Event/TitleName1", 1650, close: OnClose, content: Column(Gap,
        Row(Gap, remoteEventItem, remoteFestivalItem, remoteForestItem, remoteDemonIslandItem), UI_DailyPopup));

    void OnClose() => UIManager.Instance.CloseUIPanel(this);

    static void Nothing() { }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        remoteEventItem.ShowRank("UI/Event/Undead", "UI/Event/Sample/Place", ("Dragon_Owl_0", 3), ("Premium_2_Root", 1));
        remoteFestivalItem.ShowOpen("UI/Event/Halloween", "UI/Event/Sample/Halloween");
        remoteForestItem.ShowNotice("UI/Forest/Title", "UI/Forest/Note");
        remoteDemonIslandItem.ShowOpen("UI/Event/Island", "UI/Event/Sample/Island", isForever: true);
    }
}
