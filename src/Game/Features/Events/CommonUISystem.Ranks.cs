/*
 * Prepares scores and ranks when the player is in an event or festival area. SetUpRanks picks the
 * kind, and SetUpEvent or SetUpFestival notes the current one in LocalDB, refreshes the score and
 * the rank text, and hands its own requests to JoinRanks. That uploads the player's data, joins
 * the ranks and then sends the profile, each step after the one before.
 */
using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>Events and festivals bring rewards for points, and rank all who play them.</remarks>
public sealed partial class CommonUISystem
{
    const float SecondsUntilRanks = .5f;
    /// <summary>
    /// Counted from the moment the upload has come back, not from the entry into the area as
    /// SecondsUntilRanks is.
    /// </summary>
    const float SecondsUntilProfile = 2;

    Routine? claimRankRewardCor;

    void SetUpRanks()
    {
        if (!Game.InACommonEventArea && !Game.InAFestivalArea) return;
        StopRoutine(claimRankRewardCor);
        // The festival is asked first, so an area that counted as both would be set up as a
        // festival.
        if (Game.InAFestivalArea) SetUpFestival();
        else SetUpEvent();
        mainPanel.eventLevelScoreRewardPanel.InitItems();
    }

    void SetUpEvent()
    {
        // Without a current event, only the button, the countdown and the notes in LocalDB are
        // left out; score and ranks are still set up.
        if (EventLevelFirestoreConfig.curEventLevelInfo is { } it)
        {
            long now = LocalDB.GetServerSecTimeNow();
            // Even with ranks closed, the button stays while one of the two newcomer events runs,
            // that is, while the server's time is before its end.
            mainPanel.eventLevelRankBtn.SceneObject.Active =
                EventLevelConfig.rankOpend || now < LocalDB.NewComerUndeadEndTimeSec || now < LocalDB.NewComerPharaohEndTimeSec;
            mainPanel.StartCountDownEventLevelRankTime();
            LocalDB.UpdateLastEventLevelId(it.EventId);
            // Written in the invariant culture, so the stored number has the same form whatever
            // the language of the device.
            LocalDB.UpdateLastEventLevelEndTime(it.EndSecTime.ToString(CultureInfo.InvariantCulture));
            LocalDB.UpdateLastEventLevelIsFestival(it.IsFestival);
        }
        EventLevelScoreRewardManager.ScoreUpdated(checkTip: false);
        mainPanel.UpdateEventLevelRankIdxTxt();
        // Area and state are passed as functions because they are asked only after the delay and
        // the upload, when the player may have left or the event may have ended.
        JoinRanks(static () => Game.InACommonEventArea, static () => EventLevelFirestoreConfig.GetCurEventLevelState(checkVersion: true),
            EventLevelFirestoreRank.RequestRankInit, EventLevelFirestoreRank.RequestRankUpdateProfile);
    }

    void SetUpFestival()
    {
        if (FestivalLevelFirestoreConfig.curFestivalLevelInfo is { } it)
        {
            mainPanel.eventLevelRankBtn.SceneObject.Active = EventLevelConfig.rankOpend;
            mainPanel.StartCountDownFestivalLevelRankTime();
            LocalDB.UpdateLastFestivalLevelId(it.FestivalId);
            LocalDB.UpdateLastFestivalLevelEndTime(it.EndSecTime.ToString(CultureInfo.InvariantCulture));
            LocalDB.UpdateLastEventLevelIsFestival(false);
        }
        FestivalLevelScoreRewardManager.ScoreUpdated(checkTip: false);
        mainPanel.UpdateFestivalLevelRankIdxTxt();
        JoinRanks(static () => Game.InAFestivalArea, static () => FestivalLevelFirestoreConfig.GetCurFestivalLevelState(checkVersion: true),
            FestivalLevelFirestoreRank.RequestFestivalRankInit, FestivalLevelFirestoreRank.RequestFestivalRankUpdateProfile);
    }

    /// <summary>The ranks show the player's name and picture, so these are sent first.</summary>
    static void JoinRanks(Func<bool> isStillThere, Func<EventState> state, Action join, Action updateProfile)
    {
        if (!EventLevelConfig.rankOpend) return;
        DelayInvoke.DelayDo(() => QVSaveLoad.UploadDataToFirestore(
            uploadWhenExitGame: false, [QVSaveLoad.EventRankUserBaseDataFileName], Join, clearData: true), SecondsUntilRanks);

        void Join(bool hasArrived)
        {
            // The area is checked before the points, since CurrentLevel is taken as present there.
            // Too few points keep the player out of the ranks.
            if (!hasArrived || !isStillThere() || Game.CurrentLevel!.Points < EventLevelConfig.RankOpenScoreLimit) return;
            // Joining is only for a running event. The profile follows two seconds later in any
            // other state too, for example while the ranks are settled.
            if (state() == EventState.Run) join();
            DelayInvoke.DelayDo(updateProfile, SecondsUntilProfile);
        }
    }

    /// <summary>Ends what is over, and makes the festival of these days the player's.</summary>
    [NotBuilt]
    void CheckFestivalLevelState() { }

    /// <summary>Ends what is over, and makes the event of these days the player's.</summary>
    [NotBuilt]
    void CheckEventLevelState()
    {
        StopRoutine(claimRankRewardCor);
        claimRankRewardCor = StartRoutine(ClaimEventLevelRankReward());
    }

    /// <summary>Hands over what the player's places in past events have brought.</summary>
    [NotBuilt]
    static IEnumerator<Wait?> ClaimEventLevelRankReward()
    {
        yield break;
    }
}
