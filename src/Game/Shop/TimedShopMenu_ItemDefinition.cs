namespace Corvalis.Brambleton;

/// <summary>An offer that is there for a while.</summary>
public sealed partial class TimedShopMenu_ItemDefinition
{
    [NotBuilt]
    public static void Init_LoadDefinitions() { }
}
