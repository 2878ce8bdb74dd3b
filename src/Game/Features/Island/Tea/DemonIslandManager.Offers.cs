namespace Corvalis.Brambleton;

/// <remarks>These offer tea for the island, and hands, each once a day at most.</remarks>
public static partial class DemonIslandManager
{
    public static void TryShowDailyEnergyBillingPanel() => IslandOffer.Supply.Push();

    public static void TryShowWeekendEnergyBillingPanel() => IslandOffer.Weekend.Push();

    public static void TryShowWorkdayEnergyBillingPanel() => IslandOffer.Workday.Push();

    public static void TryShowQuickEnergyBillingPanel() => IslandOffer.QuickBuild.Push();

    /// <summary>Something is being cleared away, and that takes tea.</summary>
    public static void TryShowOnceEnergyBillingPanel() => IslandOffer.Once.Push();

    /// <summary>All craftsmen are busy. The first one more is a present.</summary>
    public static void TryShowWorkerBillingPanel() =>
        IslandOffer.Push(UIPanel_Worker.Path, Consts.DIM_WorkerShowToday, static () => !UIHelper.HasExWorker, hasPrice: LocalDB.ExWorkerBuyTimes > 0);
}
