using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>What is to be had today, by the pluck that the player had when he first looked. All of it stays as it is until the next day, or the next run.</remarks>
public sealed partial class Component_Plume_VideoReward
{
    const int DaysOfLoop = 100_000;

    /// <summary>So many films open the next of the prizes for watching much.</summary>
    static readonly int[] s_filmsForTier = [3, 6, 8];

    static bool dataHasInit;

    /// <summary>The gifts, in their order.</summary>
    public static List<RewardItemSystem.VideoRewardItem?> VideoRewardItems { get; private set; } = [];

    /// <summary>What comes on top for watching much.</summary>
    public static List<RewardItemSystem.VideoRewardItem?> AccumRewardItems { get; private set; } = [];

    /// <summary>Films seen today.</summary>
    public static int AccumWatchAdTimes => Prefs.GetInt(Consts.AD_Accum_ADWatchTimes);

    /// <summary>Whether one of the prizes for watching much waits.</summary>
    public static bool HasTier
    {
        get
        {
            InitData();
            return Enumerable.Range(0, s_filmsForTier.Length).Any(static tier => StateOf(tier) == PrizeState.Ready);
        }
    }

    /// <summary>Whether there are films for which something is paid today.</summary>
    public static bool HasSomethingLeft
    {
        get
        {
            InitData();
            return AdManager.CanShowAD() && Slots.Any(static slot => slot is { IsFree: false, TimesLeft: > 0 });
        }
    }

    static IEnumerable<HomeVideoSlot> Slots => VideoRewardItems.Index().Where(static it => it.Item is not null).Select(static it => new HomeVideoSlot(it.Item!, it.Index));

    /// <summary>Midnight, and he is still here.</summary>
    internal static void EndDay() => dataHasInit = false;

    /// <summary>Looks once a day what there is. Call it at home, where the pluck is known.</summary>
    public static void InitData()
    {
        if (dataHasInit) return;
        dataHasInit = true;
        BeginDay();
        int level = Prefs.GetInt(Consts.AD_DragonPowerRecord) switch { <= 40 => 1, <= 200 => 2, <= 700 => 3, _ => 4 };
        Read(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.daily_video_shop_new, ForceRequst: true) as JsonObject, level);
        if (VideoRewardItems.Count == 0 || AccumRewardItems.Count == 0) Read(LastResort(level), level);
    }

    static void BeginDay()
    {
        bool isKnown = long.TryParse(Prefs.GetString(Consts.AD_VideoShopRecordTime), CultureInfo.InvariantCulture, out long last) && last > 0;
        if (isKnown && Globals.IsToday(DateTime.FromFileTime(last))) return;
        if (!isKnown) ForgetOldGifts();
        Prefs.SetString(Consts.AD_VideoShopRecordTime, $"{Clock.LocalDate.ToFileTime()}");
        Prefs.SetInt(Consts.AD_DragonPowerRecord, DrawnObject.TotalDragonPower);
        Prefs.SetInt(Consts.AD_Accum_ADWatchTimes, 0);
        Prefs.SetInt(Consts.AD_Accum_RewardGetBits, 0);
        Prefs.SetInt(Consts.AD_Accum_RewardLoopCount, (Prefs.GetInt(Consts.AD_Accum_RewardLoopCount) + 1) % DaysOfLoop);
    }

    /// <summary>The first versions had other gifts under the same numbers. Only the free one has stayed.</summary>
    static void ForgetOldGifts()
    {
        string[] counts = [Consts.AD_VideoRewardTimes, Consts.AD_VideoRewardUnlock, Consts.AD_VideoRewardWatched, Consts.AD_VideoRewardNewDayUpdate];
        for (int i = 1; i < 10; i++)
            foreach (string name in counts) Prefs.DeleteKey($"{name}{i}");
    }

    static void Read(JsonObject? layout, int level)
    {
        (VideoRewardItems, AccumRewardItems) = ([], []);
        RewardItemSystem.ParseData_HomeArea(layout, level, VideoRewardItems, AccumRewardItems);
    }

    /// <summary>For a publisher who has set something that nobody can use.</summary>
    static JsonObject LastResort(int level) => new()
    {
        ["accum_rewards"] = new JsonObject { ["1"] = Promise("gems,1"), ["2"] = Promise("gems,2"), ["3"] = Promise("gems,3") },
        [$"videos_{level}"] = new JsonObject
        {
            ["video1"] = new JsonObject { ["set"] = "1,3,60", ["items"] = Promise("Magic_Coin_3_Root,2") },
            ["video2"] = new JsonObject { ["set"] = "1,3,60", ["items"] = Promise("Magic_Coin_4_Root,2") },
        },
    };

    static JsonObject Promise(string reward) => new() { ["item_1"] = reward };

    static RewardItemSystem.RewardGroup? PrizeOf(int tier) =>
        AccumRewardItems.ElementAtOrDefault(tier) is { rewardGroup: { Count: > 0 } groups } ? groups[Prefs.GetInt(Consts.AD_Accum_RewardLoopCount) % groups.Count] : null;

    static PrizeState StateOf(int tier) =>
        (Prefs.GetInt(Consts.AD_Accum_RewardGetBits) & 1 << tier) != 0 ? PrizeState.Taken
        : AccumWatchAdTimes >= s_filmsForTier[tier] && PrizeOf(tier) is not null ? PrizeState.Ready : PrizeState.Coming;

    /// <summary>Each film counts, whether or not it has brought a gift.</summary>
    static void CountFilm() => Prefs.SetInt(Consts.AD_Accum_ADWatchTimes, AccumWatchAdTimes + 1);

    static void MarkTaken(int tier) => Prefs.SetInt(Consts.AD_Accum_RewardGetBits, Prefs.GetInt(Consts.AD_Accum_RewardGetBits) | 1 << tier);
}
