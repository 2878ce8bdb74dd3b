namespace Corvalis.Brambleton;

/// <summary>Takes old ore from the board and makes up for it.</summary>
public static partial class RemoveOreSystem
{
    [NotBuilt]
    public static void CheckStats() { }
}
