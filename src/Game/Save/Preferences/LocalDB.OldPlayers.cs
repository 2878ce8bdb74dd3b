namespace Corvalis.Brambleton;

/// <remarks>Players who know the home camp from before it grew.</remarks>
public static partial class LocalDB
{
    [NotBuilt]
    public static bool IsUserBeforeUpgradeMap => false;

    /// <summary>Finds it out, once for all runs.</summary>
    [NotBuilt]
    public static bool CheckIsUserBeforeUpgradeMap() => false;

    /// <summary>Remembers the power that such a player had when he first came home.</summary>
    [NotBuilt]
    public static void CheckFreeHealDragonPower() { }

    /// <summary>Land that cost no more than this power is awake already when its fog lifts.</summary>
    [NotBuilt]
    public static int GetFreeHealDragonPower() => -1;
}
