/*
 * Shows a sample of the ranks: the constructor lays out empty groups, and the first OnRefresh
 * fills podium, list and own row together from fixed entries.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Who is ahead in an event: three on the podium, all others below, and the player's own place always in sight.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/EventUI/Common/RankPanel/UIPanel_Event_Rank")]
public sealed class UIPanel_Common_EventLevelRank : PopupUIBase
{
    /// <summary>
    /// Gives 190,800 seconds at each call, which is two days and five hours.
    /// </summary>
    readonly UICountdown TimeLeft = new(static () => 2 * 86400 + 5 * 3600);
    readonly Row _podium = Row(Near);
    readonly Column itemGrid = Column(Near);
    readonly Column _own = Column(0);

    public UIPanel_Common_EventLevelRank() => Window("UI/Event/Rank", 900, close: OnConfirm, content: Column(Gap,
        Over(Over(_podium, 0, 0, TimeLeft, dx: 78, dy: 28), 1, 0, Round(Blue, "?", OnOpenRankHelp, 56), dx: -28, dy: 28),
        Scroll(itemGrid, 300), _own));

    void OnConfirm() => UIManager.Instance.CloseUIPanel(this);

    void OnOpenRankHelp() { }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        // A further refresh would add everybody again. The list alone is asked, since the three
        // groups are filled in the same pass.
        if (itemGrid.SceneObject.Children.Count > 0) return;
        // Added from left to right, so the second comes first and the winner stands in the middle.
        _podium.Add(new UIPodiumPlace(2, "1fabf", "Madam Goose"));
        _podium.Add(new UIPodiumPlace(1, "1f413", "Captain Early"));
        _podium.Add(new UIPodiumPlace(3, "1f9a6", "Otto"));
        (string Face, string Name, int Score)[] others =
            [("1f989", "Olive", 31_200), ("1f994", "Marmaduke", 26_050), ("1f9a1", "Mr. Spade", 19_480), ("1f422", "Tilda", 12_310)];
        // The list goes on where the podium ends: index 0 is place 4, and the last of the four is
        // place 7.
        for (int i = 0; i < others.Length; i++) itemGrid.Add(Wide(new UIEventLevelRankItem(i + 4, others[i].Face, others[i].Name, others[i].Score)));
        _own.Add(Wide(new UIEventLevelRankItem(17, "1f98a", Terms.Find("UI/Event/You"), 5230, isOwn: true)));
    }
}
