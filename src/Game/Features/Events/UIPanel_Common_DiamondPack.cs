namespace Corvalis.Brambleton;

/// <summary>An event's chests for dew.</summary>
public static partial class UIPanel_Common_DiamondPack
{
    /// <summary>The next event begins with all of them.</summary>
    [NotBuilt]
    public static void ResetInfo() { }

    [NotBuilt]
    public static void ResetFestivalInfo() { }
}
