namespace Corvalis.Brambleton;

/// <summary>Alarm clocks shorten the sleep of all creatures. Stars bring them to the home camp, where each can be had for a while.</summary>
public static partial class QVAlarmClockManager
{
    const string Offer = "Alarm_Bonus_0", Bought = "Alarm_Bonus_1", Impact = "ParticleRoot_EarthImpact";
    public const int SleepReduction = 15;

    const int SleepReductionOfAll = 50;

    /// <summary>The last stars that bring a clock to whoever comes home with them already.</summary>
    const int LateGoals = 3;

    static readonly int[] starGoals = [10, 15, 22, 40, 55, 70, 125, 135, 145];

    static List<QVAlarmClock> alarmClocks =
    [
        new("alarm_bonus_1", timeout: 1800, discount: 75), new("alarm_bonus_2", timeout: 7200, discount: 25), new("alarm_bonus_3", timeout: 86400, discount: 0),
    ];

    static HashSet<string> purchasedAlarmIds = [];
    static HashSet<int> spawnedStarGoals = [];

    /// <summary>Percent of their sleep that creatures don't need any more.</summary>
    public static int totalSleepReduction
    {
        get => Component_MonsterHome.SleepReduction;
        private set => Component_MonsterHome.SleepReduction = value;
    }

    static IEnumerable<Component_AlarmBonus> AlarmBonusesOnBoard =>
        DrawnObject.GetDefObject(Offer)?.Select(static it => it.SceneObject.Get<Component_AlarmBonus>()).OfType<Component_AlarmBonus>().Where(static it => it.isOnCell) ?? [];

    static int AlarmBonusCountOnBoard => AlarmBonusesOnBoard.Count()
        + DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs).Count(static orb => orb.CustomLootBundle.GetAllListPrefabNames().FirstOrDefault() == Offer);

    static bool CanSpawnAlarm =>
        purchasedAlarmIds.Count < alarmClocks.Count && spawnedStarGoals.Count < starGoals.Length && AlarmBonusCountOnBoard < alarmClocks.Count;

    /// <summary>The next offer that he hasn't taken, and that doesn't stand on the board yet.</summary>
    public static QVAlarmClock? GetNextAlarmClock()
    {
        var standing = AlarmBonusesOnBoard.Select(static it => it.alarmClock).ToList();
        return alarmClocks.Find(it => !purchasedAlarmIds.Contains(it.id) && !standing.Contains(it));
    }

    public static QVAlarmClock? GetAlarmClockWithId(string id) => alarmClocks.Find(it => it.id == id);

    /// <summary>The store knows them by the same names.</summary>
    public static QVAlarmClock? GetAlarmClockWithStoreId(string storeId) => GetAlarmClockWithId(storeId);

    public static void OnStarCountUpdated()
    {
        if (BrambletonAppConfig.ALARM_BONUSES_ENABLED && Game.InAHomeArea && CanSpawnAlarm) SpawnForStars();
    }

    /// <summary>Whoever comes home with stars isn't buried in clocks: only the last goals still bring theirs.</summary>
    public static void OnEnterHome()
    {
        if (!BrambletonAppConfig.ALARM_BONUSES_ENABLED || !CanSpawnAlarm) return;
        spawnedStarGoals.UnionWith(starGoals[..^LateGoals].Where(static goal => goal <= StarCount));
        SpawnForStars();
    }

    public static void OnPurchaseAlarm(string storeId)
    {
        if (GetAlarmClockWithStoreId(storeId) is not { } clock) return;
        Deal.Close(() =>
        {
            purchasedAlarmIds.Add(clock.id);
            totalSleepReduction = SleepReduction * purchasedAlarmIds.Count;
            if (!Game.InAHomeArea) return;
            foreach (var offer in AlarmBonusesOnBoard.Where(it => it.alarmClock == clock).ToList()) offer.SceneObject.Get<DrawnObject>()!.DestroyDrawnObject();
            DrawnObject.CreateInFreeCell(Bought, Impact);
        });
        Modal_TimedBonus.Event_PurchaseSuccess(clock);
    }

    /// <summary>All clocks have become one, which saves half of all sleep.</summary>
    public static void OnAlarmsMerge()
    {
        totalSleepReduction = SleepReductionOfAll;
        QVSaveLoad.SavePlayerData();
    }

    static int StarCount => Game.CurrentLevel?.Data.GoalsCompleteInAllChains ?? 0;

    static void SpawnForStars()
    {
        int room = Math.Clamp(alarmClocks.Count - AlarmBonusCountOnBoard - purchasedAlarmIds.Count, 0, alarmClocks.Count);
        foreach (int goal in starGoals.Where(static goal => goal <= StarCount && !spawnedStarGoals.Contains(goal)).Take(room).ToList())
        {
            spawnedStarGoals.Add(goal);
            DrawnObject.CreateInFreeCell(Offer, Impact);
            Sounds.Play(static it => it.SFX_StarImpact);
        }
    }
}

/// <summary>An alarm clock that can be had for a while.</summary>
/// <param name="timeout">Seconds.</param>
/// <param name="discount">Percent.</param>
public sealed class QVAlarmClock(string name, int timeout, int discount)
{
    public string id { get; } = name;

    public int timeout { get; } = timeout;

    public int discount { get; } = discount;

    public string attachedDrawnObjectGuid = "";
}
