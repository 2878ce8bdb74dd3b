namespace Corvalis.Brambleton;

/// <summary>What can be built at home.</summary>
public partial class Component_Plume_BuildMenu
{
    [NotBuilt]
    public static void RefreshBuildCountButtonAndPips() { }
}
