namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>The collection book celebrates it when it has landed.</summary>
    public bool WaitToPlayDiscoveryTag;

    public void SetWaitToPlayDiscovery() => WaitToPlayDiscoveryTag = true;

    /// <summary>What is new is shown as new, once it is at rest.</summary>
    internal void CelebrateDiscovery()
    {
        if (!WaitToPlayDiscoveryTag) return;
        WaitToPlayDiscoveryTag = false;
        Menu_ItemsDiscovered.ShowNewDiscoveryParticle(this, force: true, delayTime: 0);
    }
}
