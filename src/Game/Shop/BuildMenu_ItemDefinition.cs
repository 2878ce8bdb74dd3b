namespace Corvalis.Brambleton;

/// <summary>Something that can be built at home.</summary>
public sealed partial class BuildMenu_ItemDefinition
{
    [NotBuilt]
    public static void Init_LoadDefinitions() { }
}
