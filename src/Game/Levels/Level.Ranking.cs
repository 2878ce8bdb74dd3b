/*
 * Passes on that an event or festival level has a new high score, and enters the player in the
 * ranking the first time he qualifies. TellRanks checks the conditions, IsNewToRanks keeps the
 * first time in Prefs, and JoinRanks sends the entry and shows its panel.
 */
namespace Corvalis.Brambleton;

/// <remarks>Events and festivals rank all who play them by their points.</remarks>
public sealed partial class Level
{
    const float SecondsBetweenUploads = .3f;

    /// <summary>
    /// So low that the first high score passes the interval check.
    /// </summary>
    double uploadRankScoreTimer = double.MinValue;

    /// <summary>
    /// Null while no info is there; TellRanks then neither uploads nor enters anybody.
    /// </summary>
    long? RankEndSecTime => Data.IsFestivalLevel
        ? FestivalLevelFirestoreConfig.curFestivalLevelInfo?.RankEndSecTime
        : EventLevelFirestoreConfig.curEventLevelInfo?.RankEndSecTime;

    void TellRanks(bool isHighScore)
    {
        if (Points < EventLevelConfig.RankOpenScoreLimit || !EventLevelConfig.rankOpend) return;
        if (RankEndSecTime is not { } end) return;
        // After an upload at 10.0 seconds, a high score at 10.2 sends no request, one at 10.4
        // does.
        if (isHighScore && Clock.Uptime - uploadRankScoreTimer > SecondsBetweenUploads)
        {
            uploadRankScoreTimer = Clock.Uptime;
            if (Data.IsFestivalLevel) FestivalLevelFirestoreRank.RequestFestivalRankUpdate();
            else EventLevelFirestoreRank.RequestRankUpdate();
        }
        // IsNewToRanks has to stay last: asking it uses up the first time, which must not happen
        // before the server's time is known and the event is open.
        if (LocalDB.serverTimeRequestedBefore && EventLevelConfig.CheckEventOpened() && IsNewToRanks()) JoinRanks(end);
    }

    /// <summary>True once in each event.</summary>
    bool IsNewToRanks()
    {
        string key = Data.IsFestivalLevel ? LocalDB.FestivalRankHelp : LocalDB.EventRankHelp;
        bool isNew = Prefs.GetInt(key) == 0;
        Prefs.SetInt(key, 1);
        return isNew;
    }

    /// <summary>Those who close in this moment take nobody any more.</summary>
    void JoinRanks(long end)
    {
        if (end - LocalDB.GetServerSecTimeNow() < 1) return;
        if (Data.IsFestivalLevel) FestivalLevelFirestoreRank.RequestFestivalRankInit();
        else EventLevelFirestoreRank.RequestRankInit();
        Game.WhenNothingShows(static () =>
            UIManager.Instance.OpenUIPanel("Prefabs/Plume/EventUI/Common/RankPanel/UIPanel_Event_Rank_EnterPanel", UILayer.Normal));
    }
}
