/*
 * Looks up today's saved entry of a timed offer and counts purchases in it.
 */
namespace Corvalis.Brambleton;

/// <remarks>Today's shelf.</remarks>
public static partial class ShopSaveManager
{
    public static SaveData_TimedShopEntry? GetSaveDataForTimedShopDefinition(TimedShopMenu_ItemDefinition definition) =>
        SmartTimedShopEntries.Find(entry => entry.m_timedShopId == definition.TimedShopId);

    /// <summary>
    /// Saves the player's data even if there is no entry to count in.
    /// </summary>
    public static void PurchaseSmartTimedShopItem(TimedShopMenu_ItemDefinition definition)
    {
        if (GetSaveDataForTimedShopDefinition(definition) is { } entry) entry.m_timesPurchased++;
        QVSaveLoad.SavePlayerData();
    }
}
