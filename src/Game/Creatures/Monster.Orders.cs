namespace Corvalis.Brambleton;

/// <summary>What the player sends it to do.</summary>
public partial class Monster
{
    /// <summary>Sends whoever can break it.</summary>
    [NotBuilt]
    public static void TrySendAttackerToTarget(DrawnObject target) { }

    [NotBuilt]
    public static void TrySendDragonToInteractWithTarget_FromDoubleTap(DrawnObject target) { }
}
