namespace Corvalis.Brambleton;

/// <summary>What the chest of the day holds.</summary>
public sealed partial class DailyChestDefinition
{
    [NotBuilt]
    public static void LoadDailyChestDefinitions() { }
}
