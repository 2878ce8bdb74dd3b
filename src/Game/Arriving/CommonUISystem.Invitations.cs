/*
 * Offers forest rewards, the event entrance and the forest entrance to a player at home. Invite
 * hands each panel to Game.WhenNothingShows, so they wait for a free screen instead of covering
 * one another. Two flags keep the entrances from being offered at every arrival; the forest's
 * starts out true, so InviteToForest does nothing until it is cleared.
 */
using static Corvalis.Brambleton.UI_DailyPopupItem;

namespace Corvalis.Brambleton;

/// <remarks>Whoever has looked around at home hears what takes place these days. If he has left by then, nothing opens.</remarks>
public sealed partial class CommonUISystem
{
    const float SecondsUntilInvitations = 4;
    const string ForestRewards = "Prefabs/Plume/Forest/UIPanel_Forest_FinishReward";
    const string ForestEntrance = "Prefabs/Plume/Forest/UIPanel_Forest_Enter";
    const string EventEntrance = "Prefabs/Plume/EventUI/Common/EnterPanel/UIPanel_EventEntrance";

    /// <summary>Events are told of once in a run.</summary>
    bool hasCheckPopEvent;

    /// <summary>The forest is told of after each visit to an event or the island.</summary>
    bool hasCheckPopForest = true;

    static bool AreSchedulesThere =>
        EventLevelFirestoreConfig.GetEventRequestState() == EventRequestState.Success &&
        FestivalLevelFirestoreConfig.GetFestivalRequestState() == EventRequestState.Success;

    void Invite()
    {
        if (!IsAtHome) return;
        if (ForestManager.LastRewardDic.Count > 0) Game.WhenNothingShows(static () =>
        {
            if (UIManager.Instance.OpenUIPanel(ForestRewards, UILayer.Normal) is UIPanel_Forest_FinishReward panel) panel.SetReissueRewards();
        }, onlyAtHome: true);
        InviteToEvents();
        InviteToForest();
        LocalDB.CheckGemCheat();
    }

    void InviteToEvents()
    {
        // If CheckUIDailyPopupData returns true, the flag stays false and the next Invite asks
        // again. InviteToForest sets its flag before that check, so there the occasion is used up.
        if (hasCheckPopEvent || CheckUIDailyPopupData(UI_DailyPopupType.NewEventEnter)) return;
        hasCheckPopEvent = true;
        bool isForestAnnounced = ForestManager.CheckForestOpen() && ForestManager.CurForestEvent is { } it && IsNow(it.noticeSecTime, it.endSecTime);
        if ((EventLevelConfig.CheckEventOpened() && AreSchedulesThere) || isForestAnnounced)
            Game.WhenNothingShows(static () => UIManager.Instance.OpenUIPanel(EventEntrance, UILayer.Normal), onlyAtHome: true);
    }

    void InviteToForest()
    {
        if (hasCheckPopForest || !ForestManager.CheckForestOpen()) return;
        hasCheckPopForest = true;
        if (ForestManager.CurForestEvent is { } forest && !CheckUIDailyPopupData(UI_DailyPopupType.ForestEnter)) Game.WhenNothingShows(() =>
        {
            // Asked again when the panel's turn comes, since the forest may have ended while
            // others were open.
            if (IsNow(forest.startSecTime, forest.endSecTime)) UIManager.Instance.OpenUIPanel(ForestEntrance, UILayer.Normal);
        }, onlyAtHome: true);
    }

    /// <summary>
    /// The start belongs to the span and the end doesn't: from 100 to 200, both 100 and 199 count,
    /// but 200 is over.
    /// </summary>
    static bool IsNow(long start, long end) => LocalDB.GetServerSecTimeNow() is var now && now >= start && now < end;
}
