namespace Corvalis.Brambleton;

/// <summary>How many adverts the player has watched lately, and what he has done for his friends. Times of adverts are those of files, in UTC.</summary>
public sealed class QVPlayer
{
    public int socialDragonClaimed, invitesSent, giftsSent;

    /// <summary>In ticks.</summary>
    public long inviteResetTime, giftResetTime, findFriendsResetTime;

    public List<string> cachedFindFriendsIds = [];
    public int rvChaliceWatchCount;
    public long rvChaliceWatchTime;
    public int rvDragonSleepWatchCount;
    public long rvDragonSleepWatchTime;
    public bool isBrisoEnabled;

    /// <summary>Begins to count anew if the first one was long ago.</summary>
    public void ResetRvChaliceCount() => Reset(ref rvChaliceWatchCount, rvChaliceWatchTime, BrambletonAppConfig.RV_CHALICE_COOLDOWN);

    public void ResetRvDragonSleepCount() => Reset(ref rvDragonSleepWatchCount, rvDragonSleepWatchTime, BrambletonAppConfig.RV_DRAGON_SLEEP_COOLDOWN);

    public void IncrementRvChaliceCount()
    {
        ResetRvChaliceCount();
        Count(ref rvChaliceWatchCount, ref rvChaliceWatchTime);
    }

    public void IncrementRvDragonSleepCount()
    {
        ResetRvDragonSleepCount();
        Count(ref rvDragonSleepWatchCount, ref rvDragonSleepWatchTime);
    }

    static void Count(ref int count, ref long since)
    {
        if (count++ == 0) since = Clock.UtcDate.ToFileTimeUtc();
    }

    static void Reset(ref int count, long since, int minutes)
    {
        if (since < 0 || since > DateTime.MaxValue.ToFileTimeUtc() || Clock.UtcDate >= DateTime.FromFileTimeUtc(since).AddMinutes(minutes)) count = 0;
    }
}
