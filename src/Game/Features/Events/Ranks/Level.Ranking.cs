namespace Corvalis.Brambleton;

/// <remarks>The points of an event bring prizes, and a place on its ranks.</remarks>
public sealed partial class Level
{
    const float SecondsBetweenUploads = .3f;

    double uploadRankScoreTimer = double.MinValue;
    Routine? _comingUpload;

    /// <summary>Who is kept off the ranks of events has no points there.</summary>
    public void ForgetEventScore() => (Points, Data.HighScore) = (0, -1);

    /// <summary>Who is kept off the ranks gets nothing for his points, either.</summary>
    public void UpdateEventLevelScore(int delta)
    {
        if (!Data.IsEventLevel) return;
        Points = Math.Max(Points + delta, 0);
        if (Globals.CheckEventRankDeniedFromOuterSpace())
        {
            ForgetEventScore();
            delta = 1;
        }
        var feast = Feast.Here;
        feast?.CountPoints(checkTip: true);
        if (delta < 1) return;

        bool isHighScore = Points > Data.HighScore;
        if (isHighScore) Data.HighScore = Points;
        if (feast is { IsOn: true }) TellRanks(feast, isHighScore);
    }

    void TellRanks(Feast feast, bool isHighScore)
    {
        if (Points < EventLevelConfig.RankOpenScoreLimit || !EventLevelConfig.rankOpend) return;
        if (isHighScore && feast.State == EventState.Run) TellPoints(feast);
        if (feast.IsInvited || !LocalDB.serverTimeRequestedBefore || !EventLevelConfig.CheckEventOpened()) return;
        feast.IsInvited = true;
        if (feast.State != EventState.Run) return;
        feast.JoinRanks();
        Turns.Ask(new(Moment.Offer, static () => UIManager.Instance.OpenUIPanel(UIPanel_Common_Rank_EnterPanel.Path, UILayer.Normal))
        {
            IsDue = () => feast.IsHere && !Game.IsChangingScenes,
        });
    }

    /// <summary>Points that come soon after others are told together with the next.</summary>
    void TellPoints(Feast feast)
    {
        if (_comingUpload is { IsDone: false }) return;
        double wait = uploadRankScoreTimer + SecondsBetweenUploads - Clock.Uptime;
        if (wait <= 0 || feast.SecondsLeft <= 1) Tell(); // at the very end, nothing waits
        else _comingUpload = DelayInvoke.DelayDo(Tell, (float)wait, ignoreTimeScale: true);

        void Tell()
        {
            uploadRankScoreTimer = Clock.Uptime;
            if (feast.IsOn) feast.TellPoints();
        }
    }
}
