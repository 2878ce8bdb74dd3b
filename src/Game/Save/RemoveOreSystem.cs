namespace Corvalis.Brambleton;

/// <summary>Takes old ore from the board and makes up for it.</summary>
public static partial class RemoveOreSystem
{
    [NotBuilt]
    public static void CheckStats() { }

    /// <summary>Nests of old saves may hatch the wrong thing.</summary>
    [NotBuilt]
    public static void CheckErrorNestStats() { }

    /// <summary>Old saves may have more workers than the island gives.</summary>
    [NotBuilt]
    public static void CheckErrorWorkerStats() { }
}
