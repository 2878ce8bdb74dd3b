namespace Corvalis.Brambleton;

public static partial class Globals
{
    /// <summary>Sends an object to the nearest place that is free.</summary>
    [NotBuilt]
    public static void SwoopDropToFreeMetaCell(DrawnObject obj) { }
}
