namespace Corvalis.Brambleton;

/// <remarks>These offer tea for the island, and hands, each once a day at most.</remarks>
public static partial class DemonIslandManager
{
    [NotBuilt]
    public static void TryShowDailyEnergyBillingPanel() { }

    [NotBuilt]
    public static void TryShowWeekendEnergyBillingPanel() { }

    [NotBuilt]
    public static void TryShowWorkdayEnergyBillingPanel() { }

    [NotBuilt]
    public static void TryShowQuickEnergyBillingPanel() { }

    /// <summary>Something is being cleared away, and that takes tea.</summary>
    [NotBuilt]
    public static void TryShowOnceEnergyBillingPanel() { }

    /// <summary>All craftsmen are busy.</summary>
    [NotBuilt]
    public static void TryShowWorkerBillingPanel() { }
}
