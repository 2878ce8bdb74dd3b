/*
 * Shows the ranks of one event, from the ways in down to the rows. OpenHere and OpenLast choose
 * the feast and its board, Open brings up the panel, and SetRankType asks for the server's time
 * and then for the ranks. When they have come, ShowRanks fills the podium and the player's own row
 * at once, but puts the rest into a queue that OnUpdate empties a little in each frame. A change
 * of the player's name or picture runs ShowRanks again over the ranks that the feast holds.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Who is ahead in an event: three on the podium, all others below, and the player's own place always in sight.</summary>
[Panel(Path)]
public sealed class UIPanel_Common_EventLevelRank : FeastPanel, MsgMediator
{
    public const string Path = "Prefabs/Plume/EventUI/Common/RankPanel/UIPanel_Event_Rank";

    /// <summary>
    /// The podium takes the first three, so the list begins at index 3. With 50 ranks, 47 rows and
    /// the podium's rewards make 48 entries, thus at least 24 frames, and more with the group
    /// headings.
    /// </summary>
    const int OnPodium = 3, MostInAFrame = 2;
    const float SecondsUntilGivenUp = 6, TimeRoom = 260;

    readonly UICountdown TimeLeft;
    readonly Row _podium = Row(Near);
    readonly Column itemGrid = Column(Near);
    readonly Column _own = Column(0);
    readonly UILabel waitMask = Text("UI/EventRank/Waiting", Lead);
    /// <summary>
    /// Holds ways to build rows, not rows: nothing is made before its turn, and what is still
    /// waiting can be dropped without having been built.
    /// </summary>
    readonly Queue<Func<Widget>> _coming = [];

    Feast _feast = Feast.Event;
    EventLevelID _level;
    /// <summary>
    /// In seconds of the server's clock. The countdown reads it anew through its closure, so it may
    /// be set after the constructor.
    /// </summary>
    long _end;

    public UIPanel_Common_EventLevelRank()
    {
        TimeLeft = new(() => Math.Max(0, _end - LocalDB.GetServerSecTimeNow()));
        var time = Sized(new Row(0, TimeLeft) { IsLeft = true }, TimeRoom);
        Window("UI/Event/Rank", 900, close: Close, content: Column(Gap,
            Over(Over(Wide(Sized(Column(0, _podium, waitMask), 790, 306)), 0, 0, time, dx: TimeRoom / 2, dy: 28), 1, 0, Round(Blue, "?", UIPanel_Common_Rank_info.Open, 56), dx: -28, dy: 28),
            Scroll(itemGrid, 300), _own));
    }

    /// <summary>Those of the event that the player is at. Before he has a place, he hears what they are.</summary>
    public static void OpenHere()
    {
        // Does nothing without a feast, or before the server's time has been asked for, as both
        // the state and the countdown hang on them.
        if (Feast.Here is not { } feast || !LocalDB.serverTimeRequested) return;
        if (feast.Info is not { } info || feast.State != EventState.Run) Toast.ShowTip(Terms.Find("UI/EventRank/CalculationTips"), InfoTextColorID.Yellow);
        else if (Game.CurrentLevel!.Points < EventLevelConfig.RankOpenScoreLimit || !feast.IsInvited) UIManager.Instance.OpenUIPanel(UIPanel_Common_Rank_EnterPanel.Path, UILayer.Normal);
        else Open(feast, info.EventId, info.EndSecTime, feast.Board);
    }

    /// <summary>Those of the last event.</summary>
    public static void OpenLast(Feast feast) => Open(feast, feast.Last, feast.LastEnd, feast.LastBoard);

    /// <param name="end">Of the event.</param>
    public static void Open(Feast feast, EventLevelID level, long end, string board)
    {
        if (UIManager.Instance.OpenUIPanel(Path, UILayer.Normal) is UIPanel_Common_EventLevelRank panel) panel.SetRankType(feast, level, end, board);
    }

    /// <summary>
    /// The countdown runs to the end of the ranks if the feast is here, otherwise to the given end.
    /// The key of the request is made from the given end in both cases, so the two mustn't be mixed
    /// up.
    /// </summary>
    void SetRankType(Feast feast, EventLevelID level, long end, string board)
    {
        (_feast, _level, _end) = (feast, level, feast.IsHere && feast.Info is { } info ? info.RankEndSecTime : end);
        Dress(this, EventTheme.All.GetValueOrDefault(level));
        // Puts the waiting words back, since the delayed call below may have replaced them.
        waitMask.Text = Terms.Find("UI/EventRank/Waiting");
        waitMask.SceneObject.Active = true;
        // The ranks are asked for only in the callback of the time request. Without a board
        // nothing is asked, and the label stays until the delay changes its words.
        if (board != "") LocalDB.RequestServerPDTTime(() => feast.RequestRanks(level, EventLevelInfo.KeyOf(level, end), board, ShowRanks));
        // Nothing cancels this when the ranks arrive; ShowRanks has then hidden the label, so the
        // new words aren't seen.
        DelayInvoke.DelayDo(() =>
        {
            if (this) waitMask.Text = Terms.Find("UI/DataLoadingFailed");
        }, SecondsUntilGivenUp, ignoreTimeScale: true);
    }

    /// <summary>
    /// Pairs with OnRemove; without that, messages would still go to a panel that has been removed.
    /// </summary>
    public override void OnShowBegin() => MsgFacade.RegistorMediator(this);

    public override void OnRemove() => MsgFacade.RemoveMediator(this);

    /// <summary>The player has another name or picture.</summary>
    public void HandleMsg(MsgType type, object? payload, params Action[] callbacks)
    {
        // Only the player's own entry is drawn from his present name and picture, so without him
        // in the ranks there is nothing to redraw.
        if (type == MsgType.UpdateSelfRankInfoWhenInfoChanged && _feast.Ranks.Exists(IsOwn)) ShowRanks();
    }

    /// <summary>So many rows are too many for one frame.</summary>
    protected override void OnUpdate()
    {
        // The count is tested before the queue is touched; the other way round, a row would be
        // taken out and lost at the limit.
        for (int i = 0; i < MostInAFrame && _coming.TryDequeue(out var row); i++) itemGrid.Add(Wide(row()));
    }

    void ShowRanks()
    {
        // The answer can come after the panel is gone.
        if (!this) return;
        foreach (var group in (Group[])[_podium, itemGrid, _own]) group.Clear();
        // Rows still waiting from an earlier fill would otherwise be added after the new ones.
        _coming.Clear();
        var ranks = _feast.Ranks;
        waitMask.SceneObject.Active = ranks.Count == 0;
        // Second, first, third from left to right, so that the winner stands in the middle. With
        // two ranks only 2 and 1 pass the test.
        foreach (int place in (int[])[2, 1, 3])
            if (place <= ranks.Count) _podium.Add(new UIPodiumPlace(place, FaceOf(ranks[place - 1]), NameOf(ranks[place - 1]), () => ShowProfile(ranks[place - 1])));
        _coming.Enqueue(() => new UIPodiumRewards([.. _feast.RankRewards.Take(Math.Min(OnPodium, ranks.Count))]));
        for (int i = OnPodium; i < ranks.Count; i++)
        {
            // A new variable for each turn. The closures run later, and if they used the loop's i,
            // they would all find it at ranks.Count.
            int place = i + 1;
            var reward = _feast.RewardOf(place);
            // Both count from zero: a group with startRankIdx 3 gets its heading just above place
            // 4.
            if (reward is not null && reward.startRankIdx == i) _coming.Enqueue(() => new UIRankRewardItem(reward));
            _coming.Enqueue(() => RowOf(place, ranks[place - 1]));
        }
        // Gives -1 if the player isn't among them, and then his row stays empty; index 16 is shown
        // as place 17.
        int own = ranks.FindIndex(IsOwn);
        if (own >= 0) _own.Add(Wide(RowOf(own + 1, ranks[own])));
    }

    UIEventLevelRankItem RowOf(int place, RankData it) => new(place, FaceOf(it), NameOf(it), it.score,
        EventObjectConfig.GetEventObjPrefabName(_level, "Event_Point_1"), IsOwn(it), () => ShowProfile(it), IsOwn(it) ? null : () => VisitCamp(it));

    static void VisitCamp(RankData it)
    {
        FirestoreSocialDataManager.SocialConfirm(it.uid, FriendConfirmModalDefinition.Enter, NameOf(it), FriendConfirmModalDefinition.FromRanks, null, it.avatarUrl);
        QVAnalyticsHelper.TrackItems("visit_garden_remain", "click_leaderboard_garden", 1);
    }

    void ShowProfile(RankData it) => FirestoreSocialDataManager.ShowProfile(it.uid, NameOf(it), it.avatarUrl, _feast.RequestProfile);

    static bool IsOwn(RankData it) => it.uid == Feast.OwnId;

    /// <summary>The player sees himself as he is now.</summary>
    static string NameOf(RankData it) => !IsOwn(it) ? it.userName
        : QVServices.GetFriendService()?.GetMyUserModel() is { CampName: { Length: > 0 } name } ? name : Terms.Find("UI/Event/You");

    static string FaceOf(RankData it) => CommonUISystem.FaceOf(IsOwn(it) ? CommonUISystem.OwnPicture : it.avatarUrl) ?? "1f98a";
}
