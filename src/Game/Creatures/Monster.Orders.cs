namespace Corvalis.Brambleton;

/// <summary>What the player sends it to do.</summary>
public partial class Monster
{
    /// <summary>Whether creatures do anything of their own accord.</summary>
    public static bool Cheat_AllAutonomyOn { get; set; } = true;

    /// <summary>Sends whoever can break it.</summary>
    [NotBuilt]
    public static void TrySendAttackerToTarget(DrawnObject target) { }

    [NotBuilt]
    public static void TrySendDragonToInteractWithTarget_FromDoubleTap(DrawnObject target) { }
}
