/*
 * Stands before the ranks until the player has enough points and has been invited. OnRefresh
 * measures his points against the limit and opens the button; the button marks the feast as
 * invited and goes on through OpenHere. Hiding the panel marks it too. The small rules panel is
 * opened from here and from the ranks.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Invites the player to the ranks of an event. With a few points, he has a place on them.</summary>
[Panel(Path)]
public sealed class UIPanel_Common_Rank_EnterPanel : FeastPanel
{
    public const string Path = "Prefabs/Plume/EventUI/Common/RankPanel/UIPanel_Event_Rank_EnterPanel";

    readonly UIProgress scoreProgressBar = new(Green, 300, 44) { Share = 1 };
    readonly UIButton enterRankBtn;

    /// <summary>
    /// Without an event the end counts as 0, and Math.Max keeps the time left from falling below
    /// zero.
    /// </summary>
    public UIPanel_Common_Rank_EnterPanel() => Window("UI/Event/Rank", 860, close: Close, content: Column(Far,
        Row(Near, new UIPodiumPlace(2, "1fabf", ""), new UIPodiumPlace(1, "1f413", ""), new UIPodiumPlace(3, "1f9a6", "")),
        Text("UI/EventRank/Invitation"), Wide(Row(Near, Icon("1f3c5", 64, 4), scoreProgressBar)),
        Row(Gap, new UICountdown(() => Math.Max(0, (Feast.Info?.RankEndSecTime ?? 0) - LocalDB.GetServerSecTimeNow())),
            enterRankBtn = Button(Green, "UI/EventRank/Look", OnOpenRankPanel, 320), Round(Blue, "?", UIPanel_Common_Rank_info.Open, 56))));

    public override void OnRefresh()
    {
        base.OnRefresh();
        LocalDB.RequestServerPDTTime();
        // Points above the limit are cut: 14 are shown as 10/10 with a full bar, 4 as 4/10 with
        // .4. The cast to float keeps the division from dropping the fraction.
        int points = Math.Min(Game.CurrentLevel?.Points ?? 0, EventLevelConfig.RankOpenScoreLimit);
        (scoreProgressBar.Value, scoreProgressBar.Text) = ((float)points / EventLevelConfig.RankOpenScoreLimit, $"{points}/{EventLevelConfig.RankOpenScoreLimit}");
        enterRankBtn.IsEnabled = points >= EventLevelConfig.RankOpenScoreLimit;
    }

    /// <summary>From now on, the way to the ranks leads there at once.</summary>
    public override void OnHideBegin()
    {
        if (Feast.Here is { } feast) feast.IsInvited = true;
    }

    void OnOpenRankPanel()
    {
        if (Feast.Here is not { } feast) return;
        // Must come before OpenHere, which would otherwise lead back to this panel.
        feast.IsInvited = true;
        UIPanel_Common_EventLevelRank.OpenHere();
    }
}

/// <summary>Says how ranks go.</summary>
[Panel(Path)]
public sealed class UIPanel_Common_Rank_info() : PassRules("UI/Event/Rank", "UI/EventRank/Rules")
{
    public const string Path = "Prefabs/Plume/EventUI/Common/RankPanel/UIPanel_Event_Rank_info";

    public static void Open() => UIManager.Instance.OpenUIPanel(Path, UILayer.Popup, hideOpenUI: false);
}
