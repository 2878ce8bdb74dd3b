namespace Corvalis.Brambleton;

/// <summary>The count on the book's button: how many kinds can be merged on.</summary>
public static partial class DragonBookPip
{
    [NotBuilt]
    public static void ForceUpdatePIPCount() { }
}
