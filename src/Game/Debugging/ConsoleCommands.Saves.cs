/*
 * Console commands for what outlasts a single level: purchases, shop entries, the daily pass,
 * rating and notification dialogs, tips, timers and saves. Nearly all hand over to the manager
 * that owns the data. The few with steps of their own also write to disk, put a switch back, or
 * copy a list before they change it.
 */
namespace Corvalis.Brambleton;

/// <remarks>Shops, passes, tips, and all else that is kept beyond a level.</remarks>
public static partial class ConsoleCommands
{
    const string k_testKilnIAPPurchaseID = "tiny";

    public static void TestPurchase(string packId = k_testKilnIAPPurchaseID)
    {
        // An unknown ID gets a notice, but when billing isn't ready nothing happens and nothing is
        // said.
        if (PremiumCurrencyPackDefinition.DefinitionMap.GetValueOrDefault(packId) is not { } pack)
            EngineLog.Notice($"Could not find purchasable item definition with Kiln IAP ID: {packId}");
        else if (Billing.Ready) Billing.TryMakePurchase(pack);
    }

    public static void Shop_ResetOneTimePurchases() => ShopSaveManager.Debug_ResetOneTimePurchases();

    public static void Shop_ResetUnlocks() => ShopSaveManager.Debug_ResetShopUnlocks();

    public static void Shop_ResetTimedShop()
    {
        ShopSaveManager.Debug_ResetTimedShopEntries();
        // The reset is written out at once, so that it also holds after a restart.
        QVSaveLoad.SavePlayerData();
        EngineLog.Notice(" DEBUG -- reset timed shop entries");
    }

    public static void DailyPass_Clear() => DailyPass.Debug_ClearDailyPass();

    public static void DailyPass_ClearToday() => DailyPass.Debug_SetTodayAsNotCollected();

    public static void DailyPass_SetDaysLeft(int days) => DailyPass.Debug_SetDaysLeft(days);

    public static void SetToNextEnergyFBShare() => EnergySystemManager.FastForwardToNextFBShare();

    public static void ShowRatingDialog() => RatingPrompt.Show();

    public static void TryShowRatingDialog()
    {
        // Here the game's own conditions decide, and a refusal is logged; ShowRatingDialog asks
        // for none.
        if (!Game.TryShowRatingDialog()) EngineLog.Error("The requirements for showing the Rating prompt have not been met yet.");
    }

    public static void ResetRatingDialog() => RatingPrompt.Reset();

    public static void ShowPreRateDialog() => Game.ShowPreRateDialog();

    /// <summary>What somebody sees who wants no reminders.</summary>
    public static void DenyNotifications() => Game.TryAskForNotificationPermission_PreRequestDialog_DENIED();

    public static void WriteNegativeFeedback() => Game.Event_EmailNegativeFeedbackRequested();

    /// <summary>Everything is told again, in later runs, too.</summary>
    public static void ResetTutorial()
    {
        // Clears the progress of the tips first, then the saved tutorial data; without the second
        // step old progress would return with the next run.
        TomeTip.ResetAllProgress();
        QVSaveLoad.ClearTutorialData();
    }

    /// <summary>Shows it even if it is told only once, or to nobody who has skipped all lessons.</summary>
    public static void ShowTutorial(string tipId)
    {
        // Remembered, so that repeats stay allowed afterwards if they were allowed before. An
        // unknown tip shows nothing, and the switch is still put back.
        bool before = DEBUG.Tips_AllowRepeats;
        DEBUG.Tips_AllowRepeats = true;
        TomeTip.GetTip(tipId)?.Show(null, tipRequestedManuallyByPlayer: true, def: null, showNow: true);
        DEBUG.Tips_AllowRepeats = before;
    }

    public static void DumpTimerData() => EngineLog.Notice(
        QVServices.GetDB().GetString(KHConsts.PERSISTENCY_KEY__TIMER_MANAGER_DATA, "") is { Length: > 0 } timers ? $"DumpTimerData:\n{timers}" : "DumpTimerData: NULL");

    public static void RemoveTimersFromDisk()
    {
        // Works on a copy of the IDs, because removing a timer changes the list being walked.
        foreach (string id in QVServices.GetTimerService().GetTimerIDList().ToArray()) QVServices.GetTimerService().RemoveTimer(id);
    }

    public static void DeleteAllSaves() => SaveLoad.DELETE_ALL_SAVES();
}
