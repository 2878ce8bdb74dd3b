namespace Corvalis.Brambleton;

/// <summary>The points of an event may be lost, or lie on another machine, while its rewards are kept. Then they prove how many there were.</summary>
public static class LostEventPoints
{
    /// <summary>What the rewards took that were reached, and half of what the next one takes.</summary>
    /// <param name="left">The points that are still there.</param>
    /// <returns>How many are missing.</returns>
    public static int Count(IReadOnlyList<ScoreRewardData>? all, IReadOnlyList<EventLevelScoreReward>? progress, int left = 0)
    {
        if (all is null || progress is null) return 0;
        int count = Math.Min(all.Count, progress.Count);
        int points = 0, latest = 0;
        for (int i = 0; i < count; i++)
        {
            if (!progress[i].WasReceived && !progress[i].isCompleted) continue;
            points += all[i].goalScore;
            latest = i;
        }
        if (points <= left) return 0;
        return (latest + 1 < count ? points + all[latest + 1].goalScore / 2 : points) - left;
    }
}
