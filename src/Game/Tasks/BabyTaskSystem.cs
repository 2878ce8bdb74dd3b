namespace Corvalis.Brambleton;

/// <summary>The tasks of the nursery.</summary>
public static partial class BabyTaskSystem
{
    [NotBuilt]
    public static void InitSystem() { }

    /// <summary>Brings the little one when there are enough, and marks what there is to do.</summary>
    [NotBuilt]
    public static void StarsCounted(int stars) { }
}
