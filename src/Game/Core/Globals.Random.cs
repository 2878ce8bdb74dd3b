namespace Corvalis.Brambleton;

public static partial class Globals
{
    [NotBuilt]
    public static bool Chance(float chanceOfSuccess) => false;

    /// <summary>A whole number from min to max, both included.</summary>
    [NotBuilt]
    public static int RandomInt(int min, int max) => min;
}
