namespace Corvalis.Brambleton;

/// <summary>What the player has bought in the shops.</summary>
public static partial class ShopSaveManager
{
    /// <summary>The save ids of what he has opened with his stars.</summary>
    public static List<string> PlayerActivatedUnlocks => _saved.UnlocksActivatedByPlayer ??= [];

    /// <summary>Today's shelf, from the first place to the last.</summary>
    public static List<SaveData_TimedShopEntry> SmartTimedShopEntries => _saved.SmartTimedShopEntries ??= [];

    /// <summary>How often he has had what isn't sold without end. All offers of a template count together.</summary>
    public static List<SaveData_ShopLimitedItem> ShopLimitedItems => _saved.ShopLimitedItems ??= [];

    public static bool DidPlayerActivateUnlock(string saveId) => PlayerActivatedUnlocks.Contains(saveId);

    public static void NewUnlockActivated(string saveId)
    {
        if (!DidPlayerActivateUnlock(saveId)) PlayerActivatedUnlocks.Add(saveId);
        else EngineLog.Error($"ShopSaveManager already contains {saveId} in its PlayerAcivatedUnlocks list, but you're trying to add it again.");
    }

    /// <param name="isDaily">Whether each day begins at none.</param>
    public static int CountPurchased(string prefabName, bool isDaily = false) =>
        ShopLimitedItems.Find(it => it.m_prefabId == prefabName) is { } item && (!isDaily || Globals.IsToday(item.lastResetTime)) ? item.m_totalPurchased : 0;

    public static void SetPurchased(string prefabName, int count)
    {
        var item = ShopLimitedItems.Find(it => it.m_prefabId == prefabName);
        if (item is null) ShopLimitedItems.Add(item = new() { m_prefabId = prefabName });
        (item.m_totalPurchased, item.lastResetTime) = (count, Clock.LocalDate);
    }

    public static void Debug_ResetShopUnlocks() => PlayerActivatedUnlocks.Clear();

    public static void Debug_ResetTimedShopEntries() => SmartTimedShopEntries.Clear();
}
