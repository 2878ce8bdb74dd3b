namespace Corvalis.Brambleton;

/// <summary>How many craftsmen are free.</summary>
public sealed class UIWorker : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }

    [NotBuilt]
    public void RefreshWorkerCount() { }
}
