namespace Corvalis.Brambleton;

/// <summary>The tasks of the nursery.</summary>
public static partial class BabyTaskSystem
{
    [NotBuilt]
    public static void InitSystem() { }
}
