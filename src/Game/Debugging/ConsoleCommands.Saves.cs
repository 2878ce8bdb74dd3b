namespace Corvalis.Brambleton;

/// <remarks>Shops, passes, tips, and all else that is kept beyond a level.</remarks>
public static partial class ConsoleCommands
{
    const string k_testKilnIAPPurchaseID = "tiny";

    [NotBuilt]
    public static void TestPurchase(string packId = k_testKilnIAPPurchaseID) { }

    [NotBuilt]
    public static void Shop_ResetOneTimePurchases() { }

    [NotBuilt]
    public static void Shop_ResetUnlocks() { }

    [NotBuilt]
    public static void Shop_ResetTimedShop() { }

    [NotBuilt]
    public static void DailyPass_Clear() { }

    [NotBuilt]
    public static void DailyPass_ClearToday() { }

    [NotBuilt]
    public static void DailyPass_SetDaysLeft(int days) { }

    [NotBuilt]
    public static void DeleteSavedVictoryChests() { }

    [NotBuilt]
    public static void SpawnNextDailyChest() { }

    [NotBuilt]
    public static void SetToNextEnergyFBShare() { }

    public static void ShowRatingDialog() => RatingPrompt.Show();

    public static void TryShowRatingDialog()
    {
        if (!Game.TryShowRatingDialog()) DEBUG.LogError("The requirements for showing the Rating prompt have not been met yet.");
    }

    public static void ResetRatingDialog() => RatingPrompt.Reset();

    public static void ShowPreRateDialog() => Game.ShowPreRateDialog();

    [NotBuilt]
    public static void ResetTutorial() { }

    /// <summary>Shows it even if it is told only once.</summary>
    public static void ShowTutorial(string tipId)
    {
        bool before = DEBUG.Tips_AllowRepeats;
        DEBUG.Tips_AllowRepeats = true;
        TomeTip.ShowDialog(tipId);
        DEBUG.Tips_AllowRepeats = before;
    }

    public static void DumpTimerData() => EngineLog.Notice(
        QVServices.GetDB().GetString(KHConsts.PERSISTENCY_KEY__TIMER_MANAGER_DATA, "") is { Length: > 0 } timers ? $"DumpTimerData:\n{timers}" : "DumpTimerData: NULL");

    public static void RemoveTimersFromDisk()
    {
        foreach (string id in QVServices.GetTimerService().GetTimerIDList().ToArray()) QVServices.GetTimerService().RemoveTimer(id);
    }

    public static void DeleteAllSaves() => SaveLoad.DELETE_ALL_SAVES();
}
