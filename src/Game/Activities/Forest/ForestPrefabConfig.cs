namespace Corvalis.Brambleton;

/// <summary>The objects in which forests differ.</summary>
public static partial class ForestPrefabConfig
{
    [NotBuilt]
    public static void LoadForestPrefabConfig() { }
}
