/*
 * Gives each happening a fixed event name and named values, and passes them to
 * QVAnalyticsHelper.FirebaseTrackEvent. The public methods only choose names and values; they all
 * end in Send, which builds the table and is the one place where tracking can be switched off.
 */
namespace Corvalis.Brambleton;

/// <summary>The plain events of old: a name, and a value or two.</summary>
public static class KilnCustomEventSender
{
    public static void Fenwold_LevelWon_FirstTime(string levelID) => Send("LevelFirstWin", ("level_id", levelID));

    public static void Fenwold_Home_Unfog(string fogID) => Send("Unfog_Home", ("fog_id", fogID), ("dragon_power_have", DrawnObject.TotalDragonPower));

    public static void Fenwold_SpendGems(string spendOnID, int spendAmount)
    {
        // An amount of 0 or less is no spending and sends nothing.
        if (spendAmount > 0) Send("Spend_Gems", ("category", spendOnID), ("gems", spendAmount));
    }

    public static void Fenwold_ItemBoughtForGems(string itemID) => Send("Premium_Item_Purchase", ("item_bought", itemID));

    public static void Fenwold_Rating_PreDialog(string response) => Send("Rating_PreResponse", ("response", response));

    public static void Fenwold_RatingDialog(string response) => Send("Rating_Response", ("response", response));

    public static void Fenwold_NudgelError(string error) => Send("Rating_Error", ("error_type", error));

    public static void Fenwold_LoadLevel(string levelID, bool success) => Send("Level_Load", ("level_id", levelID), ("result", success ? "success" : "error"));

    public static void Fenwold_GemPurchase(int purchaseNumberOfAllTime, int numGemsPurchasedThisTime) =>
        Send("Num_Purchases", ("purchase_number", purchaseNumberOfAllTime), ("gems_bought", numGemsPurchasedThisTime));

    static void Send(string eventName, params ReadOnlySpan<(string Name, object Value)> values)
    {
        // This spares the table, but the callers have worked out their values by now, such as the
        // total power in Fenwold_Home_Unfog.
        if (Track.Disabled) return;
        var table = new Dictionary<string, object>(values.Length);
        // Assigning by name lets a repeated name keep its last value, where Add would throw.
        foreach (var (name, value) in values) table[name] = value;
        QVAnalyticsHelper.FirebaseTrackEvent(eventName, table);
    }
}
