namespace Corvalis.Brambleton;

/// <summary>The objects in which events differ.</summary>
public static partial class EventObjectConfig
{
    [NotBuilt]
    public static void LoadEventObjConfig() { }
}
