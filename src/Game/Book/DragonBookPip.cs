namespace Corvalis.Brambleton;

/// <summary>The count on the book's button: how many kinds can be merged on.</summary>
public static partial class DragonBookPip
{
    [NotBuilt]
    public static void ForceUpdatePIPCount() { }

    /// <param name="thingCreatedOrDestroyed">Only what the book shows changes the count.</param>
    [NotBuilt]
    public static void TryUpdateDragonBookPIP(DrawnObject thingCreatedOrDestroyed) { }
}
