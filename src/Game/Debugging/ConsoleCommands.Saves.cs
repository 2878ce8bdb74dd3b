namespace Corvalis.Brambleton;

/// <remarks>Shops, passes, tips, and all else that is kept beyond a level.</remarks>
public static partial class ConsoleCommands
{
    const string k_testKilnIAPPurchaseID = "tiny";
    const string TimerKey = "kh__timermanager";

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

    [NotBuilt]
    public static void ShowRatingDialog() { }

    [NotBuilt]
    public static void TryShowRatingDialog() { }

    [NotBuilt]
    public static void ResetRatingDialog() { }

    [NotBuilt]
    public static void ShowPreRateDialog() { }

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
        QVServices.GetDB().GetString(TimerKey, "") is { Length: > 0 } timers ? $"DumpTimerData:\n{timers}" : "DumpTimerData: NULL");

    [NotBuilt]
    public static void RemoveTimersFromDisk() { }

    public static void DeleteAllSaves() => SaveLoad.DELETE_ALL_SAVES();
}
