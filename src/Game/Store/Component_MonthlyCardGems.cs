namespace Corvalis.Brambleton;

/// <summary>The fountain of the home camp, where subscribers fetch their dew every day.</summary>
public static partial class Component_MonthlyCardGems
{
    [NotBuilt]
    public static void UpdateMonthlyGemsInCampFountain() { }
}
