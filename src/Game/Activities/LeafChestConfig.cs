namespace Corvalis.Brambleton;

/// <summary>The chests of the leaves' seasons.</summary>
public static partial class LeafChestConfig
{
    /// <summary>What a chest is in a season; the chest itself where there is no other one.</summary>
    [NotBuilt]
    public static string GetLeafChestPrefabName(LeafActivityType season, string name) => name;
}
