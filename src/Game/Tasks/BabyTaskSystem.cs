namespace Corvalis.Brambleton;

/// <summary>The tasks of the nursery.</summary>
public static partial class BabyTaskSystem
{
    [NotBuilt]
    public static void InitSystem() { }

    [NotBuilt]
    public static void ShowBabyTaskSystem() { }

    /// <summary>Marks its button while there is a reward to take.</summary>
    [NotBuilt]
    public static void ShowOrHideBabyTaskPip() { }
}
