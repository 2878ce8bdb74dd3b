using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>When there is a forest, and what becomes of a bag whose forest has closed.</remarks>
public static partial class ForestManager
{
    const string ForestLevelDocKey = "forest_config", LastRewardsKey = $"{Key}LastRewards";
    const float SecondsUntilGivenUp = 10;

    /// <summary>The forest of these days; null while none is known.</summary>
    public static ForestEventInfo? CurForestEvent { get; private set; }

    /// <summary>When the next one opens, in the server's seconds; 0 while that isn't known.</summary>
    public static long NextOpening { get; private set; }

    public static EventRequestState RequestState { get; private set; }

    /// <summary>What the player has found in forests that closed before he came back, and how many of each.</summary>
    public static Dictionary<string, int> LastRewardDic { get; private set; } = [];

    public static bool IsOpenNow => CurForestEvent is { } it && IsNow(it.startSecTime, it.endSecTime);

    static bool IsNow(long start, long end) => LocalDB.GetServerSecTimeNow() is var now && now >= start && now < end;

    static bool ShouldRequestForestConfig =>
        RequestState is EventRequestState.None or EventRequestState.Failed || CurForestEvent is null || LocalDB.GetServerSecTimeNow() >= CurForestEvent.endSecTime;

    /// <summary>Asks when it is open, unless that is known.</summary>
    public static void RequestForestConfigs()
    {
        if (!ShouldRequestForestConfig) return;
        RequestState = EventRequestState.InProgress;
        if (LocalDB.serverTimeRequestedBefore)
        {
            ReadSchedule();
            return;
        }
        LocalDB.RequestServerPDTTime(static () =>
        {
            if (LocalDB.serverTimeRequested) ReadSchedule();
            else RequestState = EventRequestState.None;
        });
        DelayInvoke.DelayDo(static () =>
        {
            if (RequestState == EventRequestState.InProgress) RequestState = EventRequestState.Failed;
        }, SecondsUntilGivenUp, ignoreTimeScale: true);
    }

    /// <param name="answer">The document's name, a bar, and what it says.</param>
    public static void OnRequestForestConfigSuccess(string answer)
    {
        if (EventLevelInfo.ReadEntries(answer) is not { Count: > 0 } entries)
        {
            RequestState = EventRequestState.Failed;
            return;
        }
        int version = LocalDB.GetCurrentVersionCode(update: false);
        long now = LocalDB.GetServerSecTimeNow();
        ForestEventInfo[] forests = [.. entries.Select(ForestEventInfo.Read).OfType<ForestEventInfo>().Where(it => it.openVerionCode <= version)];
        CurForestEvent = forests.FirstOrDefault(it => it.noticeSecTime <= now && now < it.endSecTime) ?? CurForestEvent;
        NextOpening = forests.Select(static it => it.startSecTime).Where(start => start > now).DefaultIfEmpty().Min();
        RequestState = EventRequestState.Success;
        CheckLastRewards();
        UI_EventPullData_Btn.Refresh();
    }

    /// <summary>Hands over what was left behind. It is his once.</summary>
    /// <returns>What he has got.</returns>
    public static IReadOnlyDictionary<string, int> ClaimLastRewards()
    {
        var rewards = LastRewardDic;
        bool isHis = Deal.Claim(rewards.Count > 0, give: () => SendHome(rewards), mark: static () =>
        {
            LastRewardDic = [];
            Prefs.SetString(LastRewardsKey, "");
        });
        return isHis ? rewards : new Dictionary<string, int>();
    }

    /// <summary>A climb whose forest has closed is over. Its bag waits at home, whatever sat in the last suitcase. Nobody is thrown out while he climbs.</summary>
    static void CheckLastRewards()
    {
        if (Run is not { } run || IsOpenNow && run.Forest.Is(CurForestEvent) || UIManager.GetUIByPrefabName(UIPanel_Forest_Activity.Path)) return;
        foreach (var (thing, count) in run.RewardDic) LastRewardDic[thing] = LastRewardDic.GetValueOrDefault(thing) + count;
        Prefs.SetString(LastRewardsKey, JsonSerializer.Serialize(LastRewardDic));
        ClearLevelData();
        Prefs.Save();
    }

    static Dictionary<string, int> ReadLastRewards() =>
        Prefs.GetString(LastRewardsKey) is { Length: > 0 } text && QVJson.Deserialize<Dictionary<string, int>>(text) is { } rewards ? rewards : [];

    /// <summary>By ship, the rarest first.</summary>
    static void SendHome(IReadOnlyDictionary<string, int> bag) => GoodsShipManager.SendHome(
        [.. ForestBag.Sort(bag, creaturesFirst: false).Select(static it => new GoodsData(GoodsType.Item, it.Key, it.Value))], RewardFromType.ForestReward, GoodsShipType.FullScreen);

    static void ReadSchedule() => QVSaveLoad.RequestFirestoreConfigData(ForestLevelDocKey, static (isThere, text) =>
    {
        if (isThere) OnRequestForestConfigSuccess(text);
        else RequestState = EventRequestState.Failed;
    });
}
