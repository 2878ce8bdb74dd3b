namespace Corvalis.Brambleton;

/// <summary>How many adverts the player has watched lately. Times are those of files, in UTC.</summary>
public sealed partial class QVPlayer
{
    public int rvChaliceWatchCount;
    public long rvChaliceWatchTime;
    public int rvDragonSleepWatchCount;
    public long rvDragonSleepWatchTime;
    public bool isBrisoEnabled;

    /// <summary>Begins to count anew if the first one was long ago.</summary>
    [NotBuilt]
    public void ResetRvChaliceCount() { }

    [NotBuilt]
    public void ResetRvDragonSleepCount() { }
}
