using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>When levels of events are open, and for whom.</summary>
public static partial class EventLevelConfig
{
    /// <summary>With so many points, the player gets a place on the ranks.</summary>
    public const int RankOpenScoreLimit = 10;

    const int NewcomersPluck = 20;

    /// <summary>What the last look has found; null before the first one of a run.</summary>
    static bool? s_qualifies;

    /// <summary>What can be taken at an event. Counted by number.</summary>
    public enum RemiansBeing
    {
        GoalComplete,
        ScoreReward1, ScoreReward2, ScoreReward3, ScoreReward4, ScoreReward5, ScoreReward6, ScoreReward7, ScoreReward8, ScoreReward9, ScoreReward10,
        DoubleScoreReward1, DoubleScoreReward2, DoubleScoreReward3, DoubleScoreReward4, DoubleScoreReward5,
        DoubleScoreReward6, DoubleScoreReward7, DoubleScoreReward8, DoubleScoreReward9, DoubleScoreReward10,
        FogUnlock, GemLuckyWheel, GemDiamondPack, GemShop, GemDoubleScoreReward, GemReclaim,
    }

    /// <summary>Whether the publisher shows events at all.</summary>
    public static bool eventOpened { get; private set; }

    /// <summary>Whether there are ranks at all.</summary>
    public static bool rankOpend { get; set; }

    /// <summary>The pluck that events ask for.</summary>
    public static int dragonPowerLimit => LocalDB.UnlockEventPower;

    /// <summary>Whether events are open now. A newcomer's first ones begin here.</summary>
    public static bool CheckEventOpened()
    {
        bool hasWon = LevelDataManager.WasWon(Consts.LEVEL_START_1), qualifies = hasWon && UIPanel_MainPanel.HomePower >= NewcomersPluck;
        if (qualifies) NewcomerEvent.BeginNext(isNew: s_qualifies == false && Feast.Event is { Current: < (EventLevelID)1, Last: < (EventLevelID)1 });
        s_qualifies = qualifies;
        if (NewcomerEvent.Running is not null) return true;
        return hasWon && UIPanel_MainPanel.HomePower >= dragonPowerLimit && eventOpened && !UI_TutorManager.IsTutoring;
    }

    /// <summary>Whether the player is far enough for scheduled events.</summary>
    public static bool CheckEventReady() => eventOpened && UIPanel_MainPanel.HomePower >= dragonPowerLimit && LevelDataManager.WasWon(Consts.LEVEL_START_1);

    /// <summary>Reads how the publisher wants it. What he doesn't say stays as it is.</summary>
    public static void RequestConfig()
    {
        if (RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.remains_show) is not { } settings) return;
        if (settings["show"] is { } show) eventOpened = bool.TryParse($"{show}", out bool isShown) && isShown;
        if (settings["open_power"] is { } power) LocalDB.UnlockEventPower = int.TryParse($"{power}", CultureInfo.InvariantCulture, out int pluck) ? pluck : 0;
        if (settings["rank"] is { } rank && bool.TryParse($"{rank}", out bool hasRanks)) rankOpend = hasRanks;
    }
}
