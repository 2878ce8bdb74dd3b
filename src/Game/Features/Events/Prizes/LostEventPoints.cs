namespace Corvalis.Brambleton;

/// <summary>The points of an event may be lost while its rewards are kept. Then they prove how many there were.</summary>
public static class LostEventPoints
{
    /// <summary>What the received rewards took, and half of what the next one takes.</summary>
    public static int Count(IReadOnlyList<ScoreRewardData>? all, IReadOnlyList<EventLevelScoreReward>? progress)
    {
        if (all is null || progress is null) return 0;
        int count = Math.Min(all.Count, progress.Count);
        int points = 0, latest = 0;
        for (int i = 0; i < count; i++)
        {
            if (!progress[i].WasReceived) continue;
            points += all[i].goalScore;
            latest = i;
        }
        return points > 0 && latest + 1 < count ? points + all[latest + 1].goalScore / 2 : points;
    }
}
