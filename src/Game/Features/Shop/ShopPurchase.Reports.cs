/*
 * Tells analytics how far a purchase has come and what dew was spent on. Funnel steps go out for
 * any currency, but spending is reported only for dew, and only on the island or in an event area.
 */
namespace Corvalis.Brambleton;

/// <remarks>What the publisher is told of it.</remarks>
public sealed partial class ShopPurchase
{
    void SendFunnelEvent(string step) =>
        QVAnalyticsHelper.SendStoreFunnelEvent(offer.Store, step, offer.ObjectDef, -1, Game.GameState == GameStateID.WorldMap ? "map" : "in_game");

    /// <summary>Events and the island count for themselves what dew is spent on.</summary>
    void TellOfDew(int cost)
    {
        if (offer.CurrencyType != CurrencyID.Premium) return;
        string payer = QVAnalyticsHelper.premiumUser;
        if (Game.InDemonIsland) VantorSdk.TrackEvent(offer is BuildMenu_ItemDefinition ? UberShopSystem.IslandHouses : UberShopSystem.IslandCases, $"itemid,{offer.SaveID},consume,{cost},{payer}");
        else if (Game.InAnEventArea) VantorSdk.TrackEvent("Remains", $"levelname,Level_Event_{EventName},remains_shop,{cost},{payer}");
    }

    /// <summary>
    /// A festival is named by its level ID alone, an event also by the newcomer tag.
    /// </summary>
    static string EventName => Game.InAFestivalArea
        ? $"{LocalDB.curFestivalLevelId}"
        : $"{LocalDB.curEventLevelId}{EventLevelFirestoreConfig.NewComerTrackTag()}";
}
