namespace Corvalis.Brambleton;

/// <summary>What creatures say.</summary>
public static partial class Shouts
{
    [NotBuilt]
    public static void LoadShouts() { }
}
