namespace Corvalis.Brambleton;

/// <summary>An offer of the island's shop.</summary>
public sealed partial class IslandMenu_ItemDefinition
{
    [NotBuilt]
    public static void Init_LoadDefinitions() { }
}
