namespace Corvalis.Brambleton;

/// <summary>A chest whose offer the player puts together himself.</summary>
public sealed partial class ChestAutomaticRegister : Component
{
    /// <summary>The fog that hid it, from which the offer takes its size.</summary>
    public FogGroupID index;

    /// <summary>Finds out what may be chosen.</summary>
    [NotBuilt]
    public static void InitData() { }
}
