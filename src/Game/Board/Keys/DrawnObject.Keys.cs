namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>The player has sent it to its keyhole. There it does what a key does that he has brought himself.</summary>
    public void FlyToKeyObjAndUnlockFog(MetaCell target)
    {
        WakeUp();
        OccupyMetaCell(target);
        TrySwitchToSwooping();
    }
}
