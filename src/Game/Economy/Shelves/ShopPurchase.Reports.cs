namespace Corvalis.Brambleton;

/// <remarks>What the publisher is told of it.</remarks>
public sealed partial class ShopPurchase
{
    /// <summary>Events and the island count for themselves what dew is spent on.</summary>
    void TellOfDew(int cost)
    {
        if (offer.CurrencyType != CurrencyID.Premium) return;
        string payer = QVAnalyticsHelper.premiumUser;
        if (Game.InDemonIsland) VantorSdk.TrackEvent(offer.IslandStore, $"itemid,{offer.SaveID},consume,{cost},{payer}");
        else if (Game.InAnEventArea) VantorSdk.TrackEvent("Remains", $"levelname,Level_Event_{EventName},remains_shop,{cost},{payer}");
    }

    static string EventName => Game.InAFestivalArea
        ? $"{LocalDB.curFestivalLevelId}"
        : $"{LocalDB.curEventLevelId}{Game.Place.Tag}";
}
