namespace Corvalis.Brambleton;

/// <summary>Groups of objects that the publisher can change from afar.</summary>
public static partial class GroupLibData
{
    [NotBuilt]
    public static void RequestAllData() { }
}
