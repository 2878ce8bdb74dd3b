namespace Corvalis.Brambleton;

/// <summary>A craftsman of the island.</summary>
public sealed partial class Worker
{
    /// <summary>Brings them back as they were saved.</summary>
    [NotBuilt]
    public static void InitWorkers() { }

    /// <returns>The first who has nothing to do.</returns>
    [NotBuilt]
    public static Worker? GetIdleWorker() => null;
}
