using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>The pots of island tea that can be bought, and the film that brings one. Each comes dearer than the last, until the price has had its sleep.</summary>
/// <remarks>The island has a day of its own: it begins when the player comes there on another date, or stays past midnight.</remarks>
public static class IslandTea
{
    /// <summary>Sips in a pot.</summary>
    public const int Pot = 100;

    const int PriceOfSecond = 1000, MoreForEach = 30, DearestPot = 7;

    /// <summary>From the first pot that was paid for until it costs pennies again. A new day on the island brings that earlier, but begins no new count.</summary>
    static TimeSpan RefreshEnergyShopTime => new(23, 50, 0);

    static TimeSpan BetweenFilms => TimeSpan.FromMinutes(30);

    /// <summary>Films on each day.</summary>
    static int VideoTimes => Read("times");

    /// <summary>Sips for each of them.</summary>
    public static int VideoReward => Read("count");

    public static int VideoTimesLeftToday => Prefs.GetInt(Consts.IES_VideoTimes, VideoTimes);

    /// <summary>What the next pot costs. The very first one is a present.</summary>
    public static (CurrencyID Currency, int Amount) Price => !LocalDB.GetFlag(Consts.IES_FirstBuyEnergy) ? (CurrencyID.Emblems, 0)
        : CostEnergyCount == 0 ? (CurrencyID.Emblems, PriceOfSecond)
        : (CurrencyID.Premium, MoreForEach * Math.Min(CostEnergyCount, DearestPot));

    /// <summary>Seconds until it is cheap again; none if it is.</summary>
    public static long SecondsUntilCheap => CostEnergyCount == 0 ? 0 : WindowLeft;

    public static TimeSpan PauseBetweenFilms =>
        AdManager.TryGetLastWatchADDatetime(Consts.IES_EnergyShopVideoID, out var last) ? new(last.Ticks + BetweenFilms.Ticks - Clock.LocalDate.Ticks) : TimeSpan.Zero;

    public static VideoStatus FilmStatus =>
        VideoTimesLeftToday < 1 ? VideoStatus.TimesOut
        : PauseBetweenFilms > TimeSpan.Zero ? VideoStatus.CD
        : AdManager.CanShowAD() ? VideoStatus.Available : VideoStatus.None;

    static long WindowLeft => LocalDB.ReadBeginning(Consts.IES_EnergyShopRefreshTime) + (long)RefreshEnergyShopTime.TotalSeconds - LocalDB.GetServerSecTimeNow();

    /// <summary>Pots that were paid for since the price has slept.</summary>
    static int CostEnergyCount => WindowLeft > 0 ? Prefs.GetInt(Consts.IES_EnergyBuyTimes) : 0;

    /// <summary>The player comes to the island, or its HUD is made anew.</summary>
    public static void BeginDay()
    {
        if (!LocalDB.IsIslandNewDay()) return;
        LocalDB.UpdateIslandTime();
        Prefs.SetInt(Consts.IES_VideoTimes, VideoTimes);
        Prefs.SetInt(Consts.IES_EnergyBuyTimes, 0);
        IslandLuck.BeginDay();
    }

    /// <param name="price">What the player was asked for; it may have changed since.</param>
    /// <returns>False if he can't pay.</returns>
    public static bool Buy((CurrencyID Currency, int Amount) price) => Deal.Buy(price.Currency, price.Amount, EnumEconSpendType.BUY_ENERGY, () =>
    {
        Pour(Pot, IslandEnergySourceFrom.Billing);
        if (price.Currency == CurrencyID.Premium) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.IslandEnergyShop, price.Amount);
        if (!LocalDB.GetFlag(Consts.IES_FirstBuyEnergy))
        {
            LocalDB.SetFlag(Consts.IES_FirstBuyEnergy, true);
            return;
        }
        int count = CostEnergyCount;
        if (WindowLeft <= 0) LocalDB.WriteSeconds(Consts.IES_EnergyShopRefreshTime, LocalDB.GetServerSecTimeNow());
        Prefs.SetInt(Consts.IES_EnergyBuyTimes, count + 1);
    });

    /// <param name="seen">Runs when he has seen it to its end and got his tea.</param>
    public static void Watch(Action seen)
    {
        Report("click");
        AdManager.PlayAd_WithInterval(ADTag.Default, Consts.IES_EnergyShopVideoID, BetweenFilms, () =>
        {
            Report("success");
            int left = VideoTimesLeftToday;
            if (Deal.Claim(left > 0, static () => Pour(VideoReward, IslandEnergySourceFrom.ADReward), () => Prefs.SetInt(Consts.IES_VideoTimes, left - 1))) seen();
        });
    }

    public static void Report(string deed) => VantorSdk.TrackEvent("potion_video", $"{deed},1,{QVAnalyticsHelper.premiumUser}");

    /// <summary>Fills the pot, even if it runs over. Call it within a <see cref="Deal"/>.</summary>
    public static void Pour(int sips, IslandEnergySourceFrom from)
    {
        Currencies.Credit(CurrencyID.IslandEnergy, sips, forceAdd: true);
        LocalDB.UpdateIslandEnergySourceInOneDay(from, sips);
    }

    /// <summary>Whoever has too little is shown where there is more.</summary>
    public static void Open() => UIManager.Instance.OpenUIPanel(UIPanel_EnergyShop.Path);

    static int Read(string member) =>
        int.TryParse(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.island_energyshop)?[member]?.ToString(), CultureInfo.InvariantCulture, out int value) ? value : 0;
}
