using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>What was paid for with money, and when. Packs are known by their save ids.</remarks>
public static partial class ShopSaveManager
{
    static List<string> HardCoinIDsPurchased => _saved.HardCoinIDsPurchased ??= [];

    static List<string> EventTimedOffersPurchased => _saved.EventTimedOffersPurchased ??= [];

    static List<string> PurchasedTimedBundleChests => _saved.PurchasedTimedBundleChests ??= [];

    static List<string> PurchasedProgressionDupes => _saved.PurchasedProgressionDupes ??= [];

    static List<SaveData_ShopBuyInfo> LastPurchases => _saved.lastBuyDataTimeDict ??= [];

    public static bool DidPurchaseStarterPack { get => _saved.DidPurchaseStarterPack; set => _saved.DidPurchaseStarterPack = value; }

    public static void HardCoinPurchaseMade(PremiumCurrencyPackDefinition pack) => AddOnce(HardCoinIDsPurchased, pack.SaveID);

    public static bool HardCoinEverPurchased(PremiumCurrencyPackDefinition pack) => HardCoinIDsPurchased.Contains(pack.SaveID);

    /// <summary>Some packs are sold once a day or once a week.</summary>
    public static void PurchaseNow(PremiumCurrencyPackDefinition pack)
    {
        var last = FindPurchase(pack.SaveID);
        if (last is null) LastPurchases.Add(last = new() { saveID = pack.SaveID });
        last.lastBuyTime = Clock.UtcDate;
    }

    public static bool IsBuyToday(PremiumCurrencyPackDefinition pack) => FindPurchase(pack.SaveID) is { } last && Globals.IsTodayUTC(last.lastBuyTime);

    /// <summary>How long it takes until what was bought once today is sold again. Less than none: it is.</summary>
    public static TimeSpan NextUpdateTime(PremiumCurrencyPackDefinition pack) =>
        FindPurchase(pack.SaveID) is { } last ? last.lastBuyTime.Date.AddDays(1) - Clock.UtcDate : TimeSpan.Zero;

    /// <summary>A week begins on Sunday, and each year with a week of its own.</summary>
    public static bool IsBuyThisWeek(PremiumCurrencyPackDefinition pack)
    {
        var now = Clock.LocalDate;
        return FindPurchase(pack.SaveID) is { lastBuyTime: var last } && last.Year == now.Year && WeekOf(last) == WeekOf(now);

        static int WeekOf(DateTime date) => new GregorianCalendar().GetWeekOfYear(date, CalendarWeekRule.FirstDay, DayOfWeek.Sunday);
    }

    /// <returns>In ticks; 0 if it was never bought.</returns>
    public static long GetBuyTime(string saveId) => FindPurchase(saveId)?.lastBuyTime.Ticks ?? 0;

    public static void EventTimedOfferPurchased(string offerId) => AddOnce(EventTimedOffersPurchased, offerId);

    public static bool DidPurchaseEventTimedOffer(string offerId) => EventTimedOffersPurchased.Contains(offerId);

    public static void PurchasedTimedBundleChest(string chestId) => AddOnce(PurchasedTimedBundleChests, chestId);

    public static bool HasPurchasedTimedBundleChest(string chestId) => PurchasedTimedBundleChests.Contains(chestId);

    public static void PurchasedProgressionDupe(string offerId) => AddOnce(PurchasedProgressionDupes, offerId);

    public static bool HasPurchasedProgressionDupe(string offerId) => PurchasedProgressionDupes.Contains(offerId);

    public static void RemovePurchasedProgressionDupe(string offerId) => PurchasedProgressionDupes.Remove(offerId);

    public static void Debug_ResetOneTimePurchases() => HardCoinIDsPurchased.Clear();

    static SaveData_ShopBuyInfo? FindPurchase(string saveId) => LastPurchases.Find(it => it.saveID == saveId);

    static void AddOnce(List<string> ids, string id)
    {
        if (!ids.Contains(id)) ids.Add(id);
    }
}
