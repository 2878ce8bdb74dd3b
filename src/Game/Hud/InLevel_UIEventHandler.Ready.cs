/*
 * Turns arrival in a place into HUD, shop and analytics work. CurrentLevelReady resets the main
 * panel, queries the shop, lets Report record the visit, and last decides whether the goal popup's
 * routine starts.
 */
namespace Corvalis.Brambleton;

/// <remarks>What happens when a place is ready to be played.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const int AllProducts = -1;
    const int SubscriptionProduct = 201;

    /// <summary>Called when all that belongs to the place stands, before it goes on.</summary>
    public void CurrentLevelReady()
    {
        var level = Game.CurrentLevel!.Data;
        CommonUISystem.Instance.ResetMainPanel_ForLevelOrHome(level);
        if (level.IsAHomeArea) VantorSdk.HasPaid(AllProducts);
        VantorSdk.CheckSubscriptionActive(SubscriptionProduct);
        Report(level);
        // Assigned on each arrival, so a value from the place before doesn't linger; an empty
        // prefab name means there is no goal to announce.
        IsAnnouncingGoal = Game.InAwayLevel && !level.IsEventLevel && !level.IsDemonIsland && level.LevelCompletion_PrefabName != "";
        if (IsAnnouncingGoal) StartRoutine(SetLevelGoalPopup());
    }

    static void Report(LevelData level)
    {
        if (level.IsAHomeArea)
        {
            QVAnalyticsHelper.StopInLevelTime();
            QVAnalyticsHelper.OnEnterCampSetUserPropertys();
            QVAnalyticsHelper.SetUserPropertyIfGreater("elf_power", DrawnObject.TotalDragonPower);
            return;
        }
        // Demon islands leave no trace here. Event levels start the clock below but send no enter
        // event; challenge and normal levels do both.
        if (level.IsDemonIsland) return;
        QVAnalyticsHelper.StartInLevelTime();
        if (level.IsEventLevel) return;
        if (level.IsChallenge) QVAnalyticsHelper.BackEndTrackEventEnterChallengeLevel(level.trackEventLevelID);
        else QVAnalyticsHelper.BackEndTrackEventEnterNormalLevel(level.trackEventLevelID);
    }
}
