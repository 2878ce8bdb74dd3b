/*
 * Collects what happens during a day and reports it when the player is first in on another day.
 * UpdateNewDayStatus runs once per run and calls TellLastDay, which a stored date holds to once a
 * day. The sums lie in Prefs and LocalDB, and each is cleared right after it was read, so the
 * order of reading and clearing matters. Purchases are reported at once, with the same picture of
 * the home camp that the daily report uses.
 */
using XUtils;
using static Corvalis.Brambleton.GemSpendTo;

namespace Corvalis.Brambleton;

/// <remarks>What adds up over a day. It is told when the next one has begun, and begins at 0 again.</remarks>
public static partial class QVAnalyticsHelper
{
    /// <summary>
    /// EconSpend is only the start of a key: the currency's name follows, and UpdateEconSpend and
    /// TellLastDay must build it alike.
    /// </summary>
    const string EconSpend = "EconSpend", DayTold = "DayTold";

    /// <summary>What dew went for, as those who count call it.</summary>
    static readonly (string Name, GemSpendTo What)[] Spendings =
    [
        ("shop1", TimeShop), ("shop2", EggShop), ("shop3", BuildShop), ("shop4", SpecialShop), ("map1", GemBox), ("map2", GemBottle), ("map3", UpgradeBuilding),
        ("map4", SkipMapGoal), ("chestspeedup", VictoryBox), ("level1", LevelShop), ("level2", LevelRevive), ("level3", LevelDoubleReward),
        ("level4", BringHomeReward), ("level5", BuyEnergy), ("wakeelf", WakeElf), ("sign", Reissue), ("land4", GemLand), ("babycloth", BabyCloth),
        ("3in1", Auto321), ("elfbook", ElfBookEgg), ("battlepass_level", SkipBattlePassLevel), ("remains_gems", EventAllGemSpend),
        ("gems_battlepass_replenish", MiniBattlePassReclaim), ("gems_shop", DiamondShop), ("battlepass_replenish", BPReclaimGem),
        ("dailytrade_replenish", DailyQuestReclaimGem), ("map5", FestivalGem), ("festival_remains_gems", MapleBuildSpeedUp), ("gems_forest", ForestGem),
        ("gems_elfbox", GemSpendTo.ElfBox), ("gems_island_shop", IslandShop), ("gems_island_vigor", IslandEnergyShop), ("gems_island_build", IslandBuild),
    ];

    /// <summary>
    /// Kept in memory only, so it is false again in the next run; the date under DayTold does the
    /// guarding across runs.
    /// </summary>
    static bool newDayStatusTracked;

    /// <summary>The player is in, once in each run.</summary>
    public static void UpdateNewDayStatus()
    {
        if (newDayStatusTracked) return;
        newDayStatusTracked = true;
        // Sent in each run, even if the day's figures have been told already.
        TrackItems("login_completed", "paidTotal", Write(InnerMetrics.TotalPurchasePrice, "F2"));
        TellLastDay();
    }

    /// <summary>What the last day has brought, once a day. Whoever was gone too soon hears of it in the next run.</summary>
    public static void TellLastDay()
    {
        // Goes on if there is no stored date or if it isn't today's; a second call on the same day
        // ends here.
        if (DateForm.Day.Past(DayTold, Clock.LocalDate) is { } last && Globals.IsToday(last)) return;
        DateForm.Day.Store(DayTold, Clock.LocalDate);
        TrackItems("diamond_num", "num", Currencies.Premium);
        // TakeSum runs before the value is tested, so the sum is emptied even when it is 0 and
        // nothing is sent.
        TrackOrrinEventIfHasValue("spend_diamond_num", TakeSum($"{EconSpend}{CurrencyID.Premium}"));
        TrackOrrinEventIfHasValue("use_coin_num", TakeSum($"{EconSpend}{CurrencyID.Emblems}"));
        TrackOrrinEventIfHasValue("use_ore_num", TakeSum($"{EconSpend}{CurrencyID.Stone}"));
        TrackOrrinEventIfHasValue("get_chest_num", TakeSum(GetChestCount));
        TrackOrrinEventIfHasValue("open_chest_num", TakeSum(Key_OpenChestOneDay));
        // The creatures can only be counted at home, so a routine waits for that, and it needs the
        // game to run it.
        if (Game.Exists) Game.Instance.StartRoutine(ElfTrackEvent());
        // Unlike the sums above, the two times are sent even when they are 0.
        TrackItems("level_time", "time", TakeSum(IN_LEVEL_TIME));
        TrackItems("island_time", "time", TakeSum(IN_ISLAND_TIME));

        // Names and values take turns in this list. Features get it to add their own, so it must
        // be complete before it is sent below.
        List<object> figures = ["leafmap_land", Game.InAHomeArea ? FogMap.GetLeafMapUnlockedCellCount() : LocalDB.GetHomeDataBeforeEnterLevel()[5]];
        Feature.Tell(it => it.OnDayOver(figures));
        TrackOrrinEventUserOneDayData(figures);
        TrackOrrinEventEnergyUsedOneDay();
        TrackOrrinEventGemSourceOneDay();
        TrackOrrinEventGemSpendOneDay();
    }

    /// <summary>How the player stood when he bought something.</summary>
    /// <param name="productId">As the store calls it.</param>
    public static void TrackOrrinEventAfterPurchase(string productId) => TrackItems("order_userdata",
    [
        "purchase_times", InnerMetrics.NumPurchasesMade, "purchase_id", productId, "purchase_value", InnerMetrics.TotalPurchasePrice,
        "purchase_day", LocalDB.GetLoginDayCount() - 1, .. HomeFigures(),
        "unlock_area", Game.InAHomeArea ? LocalDB.CountOpenFogs() : LocalDB.GetHomeDataBeforeEnterLevel()[4],
        "purchase_setting", Game.CurrentLevelID + Game.Place.Tag,
    ]);

    /// <summary>
    /// Doesn't check whether this is the first purchase; that is up to the caller.
    /// </summary>
    public static void TrackOrrinEventPlayerFirstPurchase()
    {
        TrackItems("first_purchase");
        TrackItems("first_purchase_level", "level", NextLevel);
        // Points are read only at home, where a current level is taken to exist; elsewhere 0 is
        // told.
        TrackItems("first_purchase_score", "score", Game.InAHomeArea ? Game.CurrentLevel!.Points : 0);
        TrackItems("first_purchase_landpiece", "piece", Board.Exists ? Board.Instance.LivingCells.Count : 0);
    }

    /// <summary>Tells what the player's pennies are worth, those on the board included.</summary>
    public static void TrackOrrinEventPlayerCoinStock() =>
        TrackItems("coin_storage_num", "num", Currencies.GetCurrencyAmount(CurrencyID.Emblems) + Tools.GetMapCoinValue());

    /// <summary>Tells which wonders stand in the camp, and how many of each.</summary>
    public static void TrackOrrinEventGardenWonder()
    {
        var wonders = Tools.GetDrawnObjectsByCategoryID(CategoryID.Wonders, OwnedOnly: true) ?? [];
        // Each kind becomes its name and its number, and the kinds are joined by slashes: two of A
        // and one of B give "A;2/B;1".
        var kinds = wonders.GroupBy(static it => it.Definition.PrefabName).Select(static kind => $"{kind.Key};{kind.Count()}").ToArray();
        if (kinds.Length > 0) TrackItems("wonder_number", "wonder", string.Join('/', kinds));
    }

    public static void TrackOrrinEventIfHasValue(string tag, int num)
    {
        // A day on which nothing happened sends no event rather than a 0.
        if (num > 0) TrackItems(tag, "num", num);
    }

    /// <summary>
    /// Adds to the key that TellLastDay later empties for Premium, Emblems and Stone.
    /// </summary>
    public static void UpdateEconSpend(CurrencyID currency, int amount) => AddTo($"{EconSpend}{currency}", amount);

    /// <summary>What is counted until somebody asks, and then from 0 on.</summary>
    internal static int TakeSum(string key)
    {
        int sum = Prefs.GetInt(key);
        // Reset at once, so a sum is handed out only once: 40 is returned now, and 0 by the next
        // call unless more was added.
        Prefs.SetInt(key, 0);
        return sum;
    }

    static void TrackOrrinEventUserOneDayData(List<object> figures)
    {
        // The figures belong to the day before, and days are told from 0: a count of 2 tells of
        // day 0, a count of 5 of day 3. With a count of 1 there is no earlier day to tell of.
        int day = LocalDB.GetLoginDayCount();
        if (day > 1)
            TrackItems("day_userdata", ["day", day - 2, .. HomeFigures(), "purchase_value", LocalDB.GetTotalPayUsdInOneDay(), .. figures]);
        // Cleared even if nothing was told, or the first day's payments would run into the next.
        LocalDB.ForgetTotalPayUsdInOneDay();
    }

    static void TrackOrrinEventEnergyUsedOneDay()
    {
        int used = LocalDB.GetEnergyUsedInOneDay();
        if (LocalDB.GetDayCountAfterFirstLogin() > 0) TrackItems("level_energy", "use", used, "energy", Currencies.GetCurrencyAmount(CurrencyID.Energy));
        // Takes off just what was read above, also when the event was left out.
        LocalDB.UpdateEnergyUsedInOneDay(-used);
    }

    static void TrackOrrinEventGemSourceOneDay()
    {
        TrackItems("gems_source",
            "source1", LocalDB.GetGemSourceInOneDay(GemSourceFrom.Billing),
            "source2", LocalDB.GetGemSourceInOneDay(GemSourceFrom.Reward),
            "source3", LocalDB.GetGemSourceInOneDay(GemSourceFrom.Map));
        // Only after the three sources were read, since this clears them together.
        LocalDB.ClearDay<GemSourceFrom>();
    }

    static void TrackOrrinEventGemSpendOneDay()
    {
        // Lays the table out flat as name, value, name, value. Each entry is sent, even at 0, and
        // a new kind of spending is told only once it has a line in Spendings.
        TrackItems("gems_consume", [.. Spendings.SelectMany(static it => (object[])[it.Name, LocalDB.GetGemSpendInOneDay(it.What)])]);
        LocalDB.ClearDay<GemSpendTo>();
    }

    /// <summary>Tells of the creatures as soon as the player is among them.</summary>
    static IEnumerator<Wait?> ElfTrackEvent()
    {
        while (!Game.InAHomeArea) yield return null;
        // Read when the player gets home, which may be long after the other figures of the day
        // were sent.
        TrackItems("elf_power", "num", DrawnObject.TotalDragonPower);
        TrackItems("elf_num", "num", Monster.Monsters.Count);
    }

    static int NextLevel => LevelManager.GetUnlockLevelData().maxCanPlayLevelIndex;

    /// <summary>The home camp as it is, or as the player has left it.</summary>
    static object[] HomeFigures()
    {
        // The places are fixed: 0 is the power, 1 the score, 2 the land and 3 the coins; 4 and 5
        // are read elsewhere in this class for open fogs and leaf map cells. Whoever fills the
        // array must keep that order.
        int[] left = LocalDB.GetHomeDataBeforeEnterLevel();
        // Asked once, so that the figures come either from the camp as it is or from the stored
        // ones. Gems, level and the coins in the purse are current in both cases.
        bool isHome = Game.InAHomeArea;
        return
        [
            "level", NextLevel,
            "elf_power", isHome ? DrawnObject.TotalDragonPower : left[0],
            "garden_score", isHome ? Level.TryGetCampHighScore() : left[1],
            "garden_land", isHome ? Level.TryGetCampHealLand() : left[2],
            "coin", Currencies.GetCurrencyAmount(CurrencyID.Emblems) + (isHome ? Tools.GetMapCoinValue() : left[3]),
            "gems", Currencies.Premium,
        ];
    }
}
