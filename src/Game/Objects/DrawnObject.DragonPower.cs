namespace Corvalis.Brambleton;

/// <summary>The power of all creatures, which lifts fog.</summary>
public partial class DrawnObject
{
    /// <summary>Of the board that is open.</summary>
    public static int TotalDragonPower;

    public static DragonPowerHeadlineStyleID DragonPowerHeadlineStyle = DragonPowerHeadlineStyleID.OverallDelta;

    /// <summary>It counts once in its life.</summary>
    bool m_dragonPowerTalliedThisLoad;

    public bool ShouldCountDragonPower() =>
        Definition.HasDragonPower && _matchState is not (MatchStateID.Icon or MatchStateID.DrawOnly);

    public void TryTrackNewDragonPower()
    {
        if (m_dragonPowerTalliedThisLoad) return;
        m_dragonPowerTalliedThisLoad = true;
        if (!ShouldCountDragonPower()) return;
        AddDragonPower(Definition.DragonPower, checkFly: !initFromSave);
        if (!LoadedFromSave && Game.InAHomeArea) CheckAndTrackPower();
    }

    /// <param name="checkFly">A creature may set out to lift fog that the new power opens.</param>
    public void AddDragonPower(int amount, bool checkFly)
    {
        TotalDragonPower += amount;
        if (amount > 0 && checkFly && Game.InAHomeArea)
            Game.CheckToUnfogInHomeAreaAfterAddDragonPower(DroppedFromInstanceLoot ? DroppedFromInstanceLootStartPos : m_root.Position, amount);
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
        GuiManager.ErrorMessage("Could not find level with ID: Level_Home");
        return 0;
    }

    public static void CheatDragonPowerTo(int power)
    {
        TotalDragonPower = power;
        GoalManager.DragonPowerChanged();
    }

    /// <summary>Tells the publisher, once for each mark that the power has reached.</summary>
    [NotBuilt]
    void CheckAndTrackPower() { }
}
