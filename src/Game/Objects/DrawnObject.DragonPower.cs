namespace Corvalis.Brambleton;

/// <summary>The power of all creatures, which lifts fog.</summary>
public partial class DrawnObject
{
    /// <summary>Of the board that is open.</summary>
    public static int TotalDragonPower;

    public static DragonPowerHeadlineStyleID DragonPowerHeadlineStyle = DragonPowerHeadlineStyleID.OverallDelta;

    public bool m_dragonPowerTalliedThisLoad;

    [NotBuilt]
    public bool ShouldCountDragonPower() => false;

    [NotBuilt]
    public void TryTrackNewDragonPower() { }

    [NotBuilt]
    public void AddDragonPower(int amount, bool checkFly) { }

    [NotBuilt]
    public void ReduceDragonPower() { }

    [NotBuilt]
    public void CheckAndTrackPower() { }

    /// <summary>Of the home camp, wherever the player is.</summary>
    [NotBuilt]
    public static int GetCampDragonPower() => TotalDragonPower;

    [NotBuilt]
    public static int TryGetCampDragonPower_FromSavedHomeStats() => 0;

    public static void CheatDragonPowerTo(int power) => TotalDragonPower = power;
}
