/*
 * Builds one UI_RankItem for each row of the ladder and keeps the player's own row within reach.
 * OnRefresh rebuilds the strip, and while it does so SetCurrentRank notes in
 * currentScorePosRealIndex the row that holds the score. From OnShowBegin to OnHideBegin the
 * WatchPlace routine reads that index once a second to set the arrows, and either arrow scrolls
 * back to it. Score, stage and received rewards are asked of StageActivity, which also takes the
 * claims.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The whole ladder from left to right, with the player's place on it and the end of the season.</summary>
[Panel(Path)]
public sealed class UIPanel_Rank : UIPanelBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_Rank";

    /// <summary>
    /// One item and the gap after it, so an index times Distance is where that item begins in the
    /// strip.
    /// </summary>
    const float Distance = UI_RankItem.Width + Gap, Visible = 1500;
    const int Beside = 1;

    readonly Row _items = Row(Gap);
    readonly UIScroll scrollView;
    readonly UILabel nextStageLabel = Label("", Lead);
    readonly UIIcon rankIcon = Icon(RankSystem.PictureOf(0), 90);
    readonly UILabel remainSeasonTimeLabel = Label("", Body, Soft);
    readonly UIButton leftArrowBtn, rightArrowBtn;

    /// <summary>The row that the player is in; below 0 if there is none.</summary>
    int currentScorePosRealIndex = StageData.STAGE_INDEX_NONE;

    /// <summary>
    /// Kept so that OnHideBegin can stop the endless loop of WatchPlace.
    /// </summary>
    Routine? _arrows;

    public UIPanel_Rank()
    {
        leftArrowBtn = Round(Yellow, "<", MoveScrolViewToCurrentPosWithSpring);
        rightArrowBtn = Round(Yellow, ">", MoveScrolViewToCurrentPosWithSpring);
        scrollView = Scroll(_items, Visible, across: true);
        Window("UI/Rank/Title", 1700, close: HideUIPanel, content: Column(Far,
            Row(Gap, rankIcon, nextStageLabel), Row(Near, leftArrowBtn, Sized(scrollView, Visible, 480), rightArrowBtn), remainSeasonTimeLabel));
        leftArrowBtn.Alpha = rightArrowBtn.Alpha = 0;
    }

    public override void OnRefresh() => RefreshItem();

    public override void OnShowBegin() => _arrows = StartRoutine(WatchPlace());

    public override void OnHideBegin() => StopRoutine(_arrows);

    public void MoveScrolViewToCurrentPosWithSpring() => GlideTo(currentScorePosRealIndex);

    public void MoveScrolViewToReceivePosWithSpring() => GlideTo(StageActivity.Instance.CurentReceiveIndex);

    void RefreshItem()
    {
        _items.Clear();
        for (int i = 0; i < StageData.Count; i++)
        {
            var item = new UI_RankItem();
            InitInfoItem(item, i);
            _items.Add(item);
        }
        SetRankIcon();
    }

    void InitInfoItem(UI_RankItem item, int realIndex)
    {
        var ladder = StageActivity.Instance;
        var row = StageActivity.GetUIData()[realIndex];
        item.InitInfo(row.startScore, row.endScore, row.IsStageFlag, row.reward.PrefabName, row.reward.Num, row.desc, ladder.GetReceiveState(realIndex), () =>
        {
            // Logged before Receive, so it tells whether the reward had been taken before this
            // tap.
            DEBUG.Log(ladder.GetReceiveState(realIndex) ? $"已经领取过了奖励：{realIndex}" : $"开始领取奖励：{realIndex}");
            ladder.Receive(row.stageId);
            // Asked again after Receive, so that the tick follows the ladder's answer and not the
            // mere tap.
            item.RefreshReward(ladder.GetReceiveState(realIndex));
        });
        SetCurrentRank(item, realIndex, row.startScore, row.endScore);
    }

    void SetCurrentRank(UI_RankItem item, int realIndex, int start, int end)
    {
        int score = StageActivity.Instance.CurentScore;
        // The end belongs to the next row: with rows 0 to 100 and 100 to 200, a score of 100 lies
        // in the second. A row whose ends are equal is never the current one, so the division
        // below can't be by zero.
        bool isHere = start <= score && score < end;
        if (isHere) currentScorePosRealIndex = realIndex;
        item.ShowCurrent(isHere ? score : null);
        // For a row from 100 to 200 a score of 150 gives .5; rows still ahead are empty, rows
        // behind are full. The cast keeps it from being a division of integers.
        item.progressSlider.Value = isHere ? (float)(score - start) / (end - start) : score < start ? 0 : 1;
    }

    void SetRankIcon()
    {
        var ladder = StageActivity.Instance;
        rankIcon.Picture = RankSystem.PictureOf(ladder.CurentStage);
        nextStageLabel.Text = $"下一解锁目标：{ladder.NextStage}竞技场";
        if (RankSystem.Instance is var hud && hud) hud.SetMainUIBtnProgress(rankIcon.Picture, ladder.GetProgressMeterValue());
    }

    void SetSeasonTime() => remainSeasonTimeLabel.Text = $"{Terms.Find("Time/Tip/SeasonTip")}: {UIGlobal.GetFormatTime(Globals.EndOfMonth - Clock.LocalDate)}";

    /// <summary>The one before it is still seen.</summary>
    void GlideTo(int index)
    {
        // The scroll wants a share of its whole way, hence the division, which an End of 0 would
        // spoil. Index 3 aims at 2 * Distance, where row 2 begins.
        if (scrollView.End > 0) scrollView.GlideTo((index - Beside) * Distance / scrollView.End);
    }

    /// <summary>An arrow leads back to the player's place once it is out of sight.</summary>
    IEnumerator<Wait?> WatchPlace()
    {
        yield return Wait.Seconds(.1);
        // The first glide goes to the row to be received, while the arrows lead to the row of the
        // score.
        MoveScrolViewToReceivePosWithSpring();
        while (true)
        {
            SetSeasonTime();
            // Above 0 when the view is scrolled past the player's place, below 0 when it falls
            // short; an arrow shows from more than 750 on, half of Visible.
            float away = scrollView.Offset - (currentScorePosRealIndex - Beside) * Distance;
            leftArrowBtn.Alpha = away > Visible / 2 ? 1 : 0;
            rightArrowBtn.Alpha = away < -Visible / 2 ? 1 : 0;
            yield return Wait.Seconds(1);
        }
    }
}
