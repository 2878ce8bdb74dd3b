using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <remarks>What happens when the island is ready to be played.</remarks>
public sealed partial class IslandPlace
{
    const int PowerOfNewcomers = 5, CraftsmenOfNewcomers = 2;

    public override void OnArrived()
    {
        DemonIslandManager.OnEnterCampIsland(forceSpawn: false);
        WelcomeNewcomer();
        GoalManager.UpdateIslandFogLockIcon();
        if (!UI_TutorManager.IsPending(Tip_DemonIsland_DemonShip1)) IslandAutoPushUI();
    }

    /// <summary>On the first visit craftsmen come and there is strength enough for them. The horn is told of on the first visit, too.</summary>
    static void WelcomeNewcomer()
    {
        if (!UI_TutorManager.IsPending(Tip_DemonIsland_Craftsman))
        {
            if (Worker.Workers.Count == 0 && DrawnObject.GetDefObject("Worker1") is not { Count: > 0 })
                for (int i = 0; i < CraftsmenOfNewcomers; i++) Worker.AddWorkers();
            return;
        }
        CommonUISystem.Instance.mainPanel.HideDemonIslandTopUI();
        UI_TutorManager.RunTutorWithTutorStep(Tip_DemonIsland_Craftsman);
        int missing = PowerOfNewcomers - Currencies.IslandPower;
        if (missing > 0) Currencies.Credit(CurrencyID.IslandPower, missing);
        OpeningCloudManager.PlayForDemonIslandTutor();
    }

    static void IslandAutoPushUI()
    {
        DemonIslandManager.TryShowDailyEnergyBillingPanel();
        DemonIslandManager.TryShowWeekendEnergyBillingPanel();
        DemonIslandManager.TryShowWorkdayEnergyBillingPanel();
        DemonIslandManager.TryShowQuickEnergyBillingPanel();
    }
}
