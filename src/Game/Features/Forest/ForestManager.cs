using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>The tall tree, which can be climbed for some days each month: once a day for nothing, and again for dew.</summary>
public static partial class ForestManager
{
    /// <summary>What another climb costs on the same day.</summary>
    public const int PriceOfClimb = 10;

    internal const string Key = "ForestSaveKey_";

    const string PlaysKey = $"{Key}PlayTimesToday", FilmsKey = $"{Key}VideoReviveTimesToday", DayKey = $"{Key}LastRefreshDateTime";

    static int RemotePowerLimit = 25, RemoteVideoReviveTimesOneday = 3;
    static bool RemoteEventOpen, requestRemoteSwitch;

    /// <summary>The climb that he is on; null while he is on none. It waits for him, however he has left it.</summary>
    public static ForestRun? Run { get; private set; }

    /// <summary>Whether the next climb costs nothing.</summary>
    public static bool IsFree => PlayTimesToday == 0;

    public static bool IsFirstPlayToday => PlayTimesToday == 1;

    /// <summary>Whether he can go on where he was.</summary>
    public static bool IsContinue => Run is { } run && run.Forest.Is(CurForestEvent);

    /// <summary>Whether a film would keep him awake today.</summary>
    public static bool CanVideoRevive => VideoReviveTimesToday < RemoteVideoReviveTimesOneday;

    static int PlayTimesToday
    {
        get => Prefs.GetInt(PlaysKey);
        set => Prefs.SetInt(PlaysKey, value);
    }

    static int VideoReviveTimesToday
    {
        get => Prefs.GetInt(FilmsKey);
        set => Prefs.SetInt(FilmsKey, value);
    }

    /// <summary>Whether the player has come far enough for it. It may have no days just now.</summary>
    public static bool CheckForestOpen()
    {
        RequestRemoteSwitch();
        return RemoteEventOpen && UIPanel_MainPanel.HomePower >= RemotePowerLimit && LevelDataManager.WasWon(Consts.LEVEL_START_1);
    }

    /// <summary>Tells those who are on their way there how much pluck it takes.</summary>
    public static void SayWhatItAsksFor()
    {
        if (RemoteEventOpen) UIManager.ShowUIFloatingText(WhatItAsksFor, picture: "1f525");
    }

    public static string WhatItAsksFor => Terms.Say("UI/Forest/Asks", RemotePowerLimit);

    /// <summary>Whether it is only pluck that the player lacks.</summary>
    public static bool LacksPluck => RemoteEventOpen && UIPanel_MainPanel.HomePower < RemotePowerLimit;

    /// <summary>Begins with what an earlier run has left.</summary>
    public static void InitSystem()
    {
        Run = ForestRun.Find();
        LastRewardDic = ReadLastRewards();
        CheckIsNewDayAndRefresh();
    }

    /// <returns>Whether a new day has begun.</returns>
    public static bool CheckIsNewDayAndRefresh()
    {
        var today = LocalDB.GetServerSecTimeByZone();
        if (DateForm.Day.Past(DayKey, today)?.Date == today.Date) return false;
        DateForm.Day.Store(DayKey, today);
        PlayTimesToday = VideoReviveTimesToday = 0;
        return true;
    }

    /// <summary>A new climb, if there is a forest and he isn't on his way already. The first of a day is free.</summary>
    /// <returns>False if nothing has begun. If he can't pay, he is still to be told.</returns>
    public static bool StarGame()
    {
        if (CurForestEvent is null || IsContinue) return false;
        if (IsFree)
        {
            Begin();
            Prefs.Save();
            return true;
        }
        if (!Deal.Buy(CurrencyID.Premium, PriceOfClimb, EnumEconSpendType.PLAY_LEVEL, Begin)) return false;
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.ForestGem, PriceOfClimb);
        return true;

        static void Begin()
        {
            Run = ForestRun.Begin(CurForestEvent!);
            PlayTimesToday++;
            Run.Keep();
        }
    }

    public static void ContinueGame()
    {
        Run?.Resume();
        Keep();
    }

    /// <summary>He opens a suitcase. A second one in a cottage has its price, and comes only if he can pay.</summary>
    /// <returns>Null if nothing has happened.</returns>
    public static ForestPick? CompleteCurLevel(bool second, int place)
    {
        if (Run is not { } run) return null;
        ForestPick? pick = null;
        int price = second ? run.CurLevelData.extraRewardPrice : 0;
        if (price == 0)
        {
            Pick();
            Prefs.Save();
        }
        else if (Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.BUY_ITEM, Pick)) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.ForestGem, price);
        return pick;

        void Pick()
        {
            run.RecordOpenBoxGemCost(price);
            pick = run.CompleteCurLevel(second, place);
            run.Keep();
        }
    }

    public static void GotoNextLevel()
    {
        Run?.GotoNextLevel();
        Keep();
    }

    /// <summary>He stays awake, for dew.</summary>
    /// <returns>False if he can't pay.</returns>
    public static bool Revive()
    {
        if (Run is not { Stage: ForestStage.Yawn, GetReviveCost: var cost } run || !Deal.Buy(CurrencyID.Premium, cost, EnumEconSpendType.WAKE_UP, StayAwake)) return false;
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.ForestGem, cost);
        return true;

        void StayAwake()
        {
            run.RecordReviveGemCost(cost);
            run.Revive();
            run.Keep();
        }
    }

    /// <summary>He stays awake because he has seen a film, or because he is taught how.</summary>
    public static void ReviveForFree(bool video)
    {
        if (Run is not { Stage: ForestStage.Yawn } run) return;
        if (video) VideoReviveTimesToday++;
        run.Revive();
        Keep();
    }

    /// <summary>The climb is over. Whoever was caught by a Yawn goes without his bag; for all others it goes home, together with what waits at the top.</summary>
    /// <returns>What he has got.</returns>
    public static IReadOnlyDictionary<string, int> Finish()
    {
        if (Run is not { } run) return new Dictionary<string, int>();
        bool isLost = run.Stage == ForestStage.Yawn;
        bool isOver = Deal.Close(() =>
        {
            if (run.IsFinalLevel) run.AddTopPrizes();
            if (!isLost) SendHome(run.RewardDic);
            ClearLevelData();
        });
        if (!isOver) return new Dictionary<string, int>();
        int opened = Enumerable.Range(1, 9).Select(it => run.GetOpenIndexByLevel(it * 5).Count).TakeWhile(static count => count > 0).Sum();
        Track($"quit_level,{run.CurForestLevel},revival,{run.ReviveTimes},gem_revival,{run.ReviveGemCost},open_box,{opened},gem_box,{run.OpenedBoxGemCost},devil,{run.ReviveTimes + (isLost ? 1 : 0)}");
        return isLost ? new Dictionary<string, int>() : run.RewardDic;
    }

    /// <summary>For developers.</summary>
    internal static void OpenNow()
    {
        const int Days = 5;
        long now = LocalDB.GetServerSecTimeNow();
        CurForestEvent = new(ForestType.ForestBaking, now, now, now + Days * 24 * 60 * 60);
    }

    /// <summary>For developers: begins anew on any floor.</summary>
    internal static void BeginAnywhere(int floor)
    {
        if (CurForestEvent is null) OpenNow();
        Run = ForestRun.Begin(CurForestEvent!);
        while (Run.CurForestLevel < Math.Min(floor, ForestRun.Top)) Run.GotoNextLevel();
        Keep();
    }

    /// <summary>For developers: climbs until a Yawn sits in a suitcase.</summary>
    internal static void ClimbUntilYawn()
    {
        do
        {
            if (Run is not { Stage: ForestStage.Floor or ForestStage.Cottage }) BeginAnywhere(1);
            else if (Run.CompleteCurLevel(second: false) != ForestPick.Yawn) Run.GotoNextLevel();
        }
        while (Run!.Stage != ForestStage.Yawn);
        Keep();
    }

    internal static void Track(string what) => VantorSdk.TrackEvent("forest", $"{what},{QVAnalyticsHelper.premiumUser}");

    static void ClearLevelData()
    {
        Run = null;
        ForestRun.Forget();
    }

    /// <summary>The disk knows of each step before the player sees it.</summary>
    static void Keep()
    {
        Run?.Keep();
        Prefs.Save();
    }

    /// <summary>What is switched from afar counts from the next start on.</summary>
    static void RequestRemoteSwitch()
    {
        if (requestRemoteSwitch) return;
        requestRemoteSwitch = true;
        if (RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.forest) is not JsonObject values) return;
        RemoteEventOpen = bool.TryParse($"{values["show"]}", out bool isOpen) && isOpen;
        (RemotePowerLimit, RemoteVideoReviveTimesOneday) = (Number("open_power"), Number("video_time"));

        int Number(string key) => int.TryParse($"{values[key]}", CultureInfo.InvariantCulture, out int number) ? number : 0;
    }
}
