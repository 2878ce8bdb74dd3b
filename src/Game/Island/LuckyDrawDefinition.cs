namespace Corvalis.Brambleton;

/// <summary>What can be drawn on the island.</summary>
public sealed partial class LuckyDrawDefinition
{
    [NotBuilt]
    public static void LoadLuckyDrawConfig() { }
}
