namespace Corvalis.Brambleton;

public static partial class LocalDB
{
    /// <summary>Whether the tidy neighbour is paid for this month.</summary>
    [NotBuilt]
    public static bool subscribeState => false;
}
