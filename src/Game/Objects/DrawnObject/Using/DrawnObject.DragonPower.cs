namespace Corvalis.Brambleton;

/// <summary>The power of all creatures, which lifts fog.</summary>
public partial class DrawnObject
{
    /// <summary>Of the board that is open.</summary>
    public static int TotalDragonPower;

    public static DragonPowerHeadlineStyleID DragonPowerHeadlineStyle = DragonPowerHeadlineStyleID.OverallDelta;

    /// <summary>It counts once in its life.</summary>
    bool m_dragonPowerTalliedThisLoad;

    /// <summary>What those had who have merged into it: only what it has more is a gain.</summary>
    int m_mergedDragonPower;

    public bool ShouldCountDragonPower() =>
        Definition.HasDragonPower && _matchState is not (MatchStateID.Icon or MatchStateID.DrawOnly);

    public void TryTrackNewDragonPower()
    {
        if (m_dragonPowerTalliedThisLoad) return;
        m_dragonPowerTalliedThisLoad = true;
        if (!ShouldCountDragonPower()) return;
        AddDragonPower(Definition.DragonPower, checkFly: !initFromSave && !IsLeftoverFromMatch);
        GameActionHandler.RegisterCount(GameActionTypeID.DragonPower, Definition.DragonPower);
        if (Game.InAHomeArea && !LoadedFromSave) CheckAndTrackPower();
    }

    /// <param name="checkFly">A creature may set out to lift fog that the new power opens.</param>
    public void AddDragonPower(int amount, bool checkFly)
    {
        TotalDragonPower += amount;
        int gain = amount - m_mergedDragonPower;
        if (gain > 0 && checkFly && Game.InAHomeArea)
            Game.CheckToUnfogInHomeAreaAfterAddDragonPower(DroppedFromInstanceLoot ? DroppedFromInstanceLootStartPos : m_root.Position, gain);
        GoalManager.DragonPowerChanged();
    }

    public void ReduceDragonPower()
    {
        if (m_dragonPowerTalliedThisLoad && ShouldCountDragonPower()) AddDragonPower(-Definition.DragonPower, checkFly: false);
    }

    /// <summary>Of the home camp, wherever the player is.</summary>
    public static int GetCampDragonPower() =>
        Game.InAHomeArea && Game.GameState != GameStateID.LoadingLevel && TotalDragonPower > 0
            ? TotalDragonPower
            : TryGetCampDragonPower_FromSavedHomeStats();

    public static int TryGetCampDragonPower_FromSavedHomeStats()
    {
        if (LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_HOME, out var home)) return home.HomeStats?.m_dragonPower ?? 0;
        EngineLog.Error("Could not find level with ID: Level_Home");
        return 0;
    }

    public static void CheatDragonPowerTo(int power)
    {
        TotalDragonPower = power;
        GoalManager.DragonPowerChanged();
    }

    /// <summary>Tells the publisher, once for each mark, of the highest that the power has reached.</summary>
    static void CheckAndTrackPower()
    {
        (int Power, string Event, string Key)[] marks =
        [
            (200, "user_elfpower_200", Consts.TrackEvent_ElfPower200),
            (100, "user_elfpower_100", Consts.TrackEvent_ElfPower100),
            (50, "user_elfpower_50", Consts.TrackEvent_ElfPower50),
            (20, "user_elfpower_20", Consts.TrackEvent_ElfPower20),
            (10, "user_elfpower_10", Consts.TrackEvent_ElfPower10),
        ];
        var reached = Array.Find(marks, static mark => TotalDragonPower >= mark.Power);
        if (reached.Key is null || Prefs.GetInt(reached.Key) != 0) return;
        Prefs.SetInt(reached.Key, 1);
        QVAnalyticsHelper.FirebaseTrackEvent(reached.Event);
    }
}
