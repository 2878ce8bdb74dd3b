namespace Corvalis.Brambleton;

/// <summary>What a chest of the island holds.</summary>
public sealed partial class ChestDefinition
{
    /// <param name="templateId">The family of the chest.</param>
    /// <param name="index">Its level.</param>
    [NotBuilt]
    public static ChestDefinition? TryGetDefinition(string templateId, int index) => null;

    [NotBuilt]
    public static void LoadChestConfig() { }
}
