namespace Corvalis.Brambleton;

/// <summary>Whoever has won the first level finds a box on his doorstep each day, a little earlier each time.</summary>
public static partial class QVDailyChestsManager
{
    /// <summary>The doorstep. It stands where the player has put it.</summary>
    public const string Daily_Chest_Prefab = MapElementsManager.Doorstep;

    static readonly TimeSpan dailyChestInterval = TimeSpan.FromHours(23);

    static DateTime _timeOfLastDailyChest = DateTime.UnixEpoch;
    static int _totalDailyFreeChestsReceived;
    static int _numOfTimesPlayerEnteredCamp;

    public static bool IsDailyChestUnlocked => LevelDataManager.WasWon(Consts.LEVEL_START_1) && GetTimeUntilDailyChestUnlocked() < TimeSpan.Zero
        && GetIdOfNextDailyChest() != "";

    /// <summary>Below zero when it is overdue.</summary>
    public static TimeSpan GetTimeUntilDailyChestUnlocked() => _timeOfLastDailyChest + dailyChestInterval - Clock.UtcDate;

    /// <summary>0 right after the last one, 1 when the next is due.</summary>
    public static float GetFractionOfTimeLeft() => 1 - (float)(GetTimeUntilDailyChestUnlocked() / dailyChestInterval);

    /// <summary>Empty when there are no boxes at all.</summary>
    public static string GetIdOfNextDailyChest() => DailyChestDefinition.GetChestDefinitionAfterDays(_totalDailyFreeChestsReceived)?.ChestId ?? "";

    public static int GetTotalChestsCollected() => _totalDailyFreeChestsReceived;

    /// <summary>Whether he knows the doorstep, so that it may shine.</summary>
    public static bool IsShowLight() => _numOfTimesPlayerEnteredCamp > 1;

    /// <summary>The next one is on its way.</summary>
    public static void ResetDailyChestTimer()
    {
        _timeOfLastDailyChest = Clock.UtcDate;
        _totalDailyFreeChestsReceived++;
    }

    /// <summary>Hands over the box that is due.</summary>
    /// <param name="give">Puts a thing of this template on the board.</param>
    public static bool TryClaimChest(Action<string> give)
    {
        string chest = GetIdOfNextDailyChest();
        if (!Deal.Claim(IsDailyChestUnlocked, give: () => give(chest), mark: ResetDailyChestTimer)) return false;
        return true;
    }

    /// <param name="hasChest">Whether the first level is won.</param>
    public static void OnEnterCamp(bool hasChest)
    {
        if (!hasChest) return;
        _numOfTimesPlayerEnteredCamp++;
        if (Acquaintance.Meets(Daily_Chest_Prefab)) SpawnChest();
    }

    /// <summary>A friend's doorstep came with his camp.</summary>
    public static void OnVisitCamp() { }

    /// <summary>Without room, it comes another time.</summary>
    public static void SpawnChest()
    {
        if (DrawnObject.GetDefObject(Daily_Chest_Prefab) is null or { Count: 0 }) MapElementsManager.LoadDailyChestPrefab();
    }

    public static void FastForwardToNextChest() => _timeOfLastDailyChest = Clock.UtcDate - dailyChestInterval;
}
