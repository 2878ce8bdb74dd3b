namespace Corvalis.Brambleton;

/// <summary>A task that counts up to an end and then pays, once. How far it is outlives the run.</summary>
/// <param name="id">Stands behind each key.</param>
public abstract class SavedTask(int id, int wanted, string timesKey, string completedKey, string receivedKey)
{
    public int TimesToComplete => wanted;

    public int TimesDoneSoFar
    {
        get => Prefs.GetInt(timesKey + id);
        private set => Prefs.SetInt(timesKey + id, value);
    }

    public bool Complete
    {
        get => LocalDB.GetFlag(completedKey + id);
        private set => LocalDB.SetFlag(completedKey + id, value);
    }

    /// <summary>Whether the player has its reward.</summary>
    public bool Receive
    {
        get => LocalDB.GetFlag(receivedKey + id);
        private set => LocalDB.SetFlag(receivedKey + id, value);
    }

    public PrizeState State => Receive ? PrizeState.Taken : Complete ? PrizeState.Ready : PrizeState.Coming;

    /// <summary>What is complete counts no further.</summary>
    public void SatisfyOnce(int count = 1)
    {
        if (Complete) return;
        TimesDoneSoFar += count;
        if (TimesDoneSoFar < wanted) return;
        Complete = true;
        OnComplete();
    }

    public void ForceComplete() => SatisfyOnce(wanted - TimesDoneSoFar);

    public void Received() => Receive = true;

    public void ResetTask() => (TimesDoneSoFar, Complete, Receive) = (0, false, false);

    protected abstract void OnComplete();
}
