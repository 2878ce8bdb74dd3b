namespace Corvalis.Brambleton;

/// <summary>Something merged that has still to be finished: until then it can't be merged on, and somebody has to begin.</summary>
public abstract class UnfinishedSite : Component
{
    public bool needActivate { get; protected set; }

    /// <returns>Whether that is enough.</returns>
    public abstract bool AddActivateProgress(float seconds);

    /// <summary>Somebody has begun: the rest takes its time.</summary>
    public abstract void InitBuildingState();
}
