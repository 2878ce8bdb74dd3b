/*
 * Turns a running level into save data and back. Loading takes two steps with the board between
 * them: LoadSaveFileIntoMemoryIfExists puts the save into the static
 * SaveData_Level.CurrentLoadedData, and once the board is built InitWithSaveFileData takes over
 * points, times, camera, enemies and goals. GetSaveDataObject gathers the same things again from
 * level, board, camera and controllers. The stats of home and island are a smaller summary, kept
 * in Data.HomeStats.
 */
namespace Corvalis.Brambleton;

public sealed partial class Level
{
    /// <summary>After so many seconds, the home camp goes by its new name everywhere.</summary>
    const float SecondsToForgetOldHome = 5;

    /// <summary>Whether the player has ever been in a home camp.</summary>
    public static bool UnlockedAnyCamps { get; set; }

    /// <summary>How long the level was played; it counts up.</summary>
    readonly Timer m_playerTime = new(0);

    public SaveData_Level GetSaveDataObject()
    {
        // Only logs; the object is built and returned all the same.
        if (!Data.Saves) EngineLog.Error($"Requesting Save Data Object for level that does not save: {ID}");
        // Goals from three lists go into one, and RestoreGoals gets them back as one. The enemy
        // director is written as a flag and its data, and loading wants both.
        return new()
        {
            m_mapVersion = Data.MapVersion,
            m_currentPoints = Points,
            m_boardData = Board.Instance.GetSaveDataObject(),
            m_drawnObjectsData = Board.Instance.GetObjectsSaveData(),
            m_cameraData = CameraManager.Instance.GetSaveDataObject(),
            m_goals = [.. Data.AllStarGoals.Concat(Data.ActiveStarGoals).Concat(Data.BoughtLand).Select(goal => goal.GetSaveDataObject())],
            m_playTimeData = m_playerTime.GetSaveDataObject(),
            m_enemyDirector_exists = Data.HasEnemyScenario,
            m_enemyDirector = Data.HasEnemyScenario ? EnemyDirector.GetSaveDataObject() : null,
            m_rewardsSavedToFile = RewardsSavedToFile,
            m_levelComplete = LevelComplete,
            m_timeRemaining = ChallengeLevelController.TimeLeftInSeconds,
            m_numTimePurchases = ChallengeLevelController.NumPurchasesMade,
            curLeafPoints = LeafPoints,
            firebaseId = LocalDB.firebaseID,
        };
    }

    /// <summary>Reads what the player has left here, so that board and level can take it over. A level whose map has changed begins anew.</summary>
    public IEnumerable<Wait?> LoadSaveFileIntoMemoryIfExists()
    {
        string id = ID;
        // Only the reading uses the old name; ID stays as it is. The old name is kept for some
        // seconds more, so that whatever asks for it meanwhile still finds it.
        if (IsHomeLevel() && Game.LastDiffHomeLevel is { } oldName)
        {
            id = oldName;
            DelayInvoke.DelayDo(static () => Game.LastDiffHomeLevel = null, SecondsToForgetOldHome);
        }
        SaveData_Level? save = null;
        foreach (var pause in FrameLoop.DoElsewhere(() => save = QVSaveLoad.LoadLevelData(id))) yield return pause;
        // Must follow the loop, since save is filled in by the work done there. A save of version
        // 2 on a map of version 3 is dropped, unless the place lasts. Null is assigned too, so
        // nothing of the place before remains.
        SaveData_Level.CurrentLoadedData = Data.Place.Lasts || save?.m_mapVersion == Data.MapVersion ? save : null;
    }

    /// <summary>Takes over what the board hasn't.</summary>
    public void InitWithSaveFileData()
    {
        // Without a save only goals and challenge are set back; points and play time keep what the
        // new level began with.
        if (SaveData_Level.CurrentLoadedData is not { } save)
        {
            GoalManager.ResetCurrentGoals();
            ChallengeLevelController.SetSavedData(timeLeft: -1, numPurchases: 0);
            return;
        }
        // From here on the local save is read, as the static one is given up.
        SaveData_Level.DisposeLoadedData();
        (Points, LeafPoints) = (save.m_currentPoints, save.curLeafPoints);
        if (!Data.IsAHomeArea) (RewardsSavedToFile, LevelComplete) = (save.m_rewardsSavedToFile, save.m_levelComplete); // nobody is done with his home
        ChallengeLevelController.SetSavedData(save.m_timeRemaining, save.m_numTimePurchases);
        if (save.m_cameraData is { } camera) CameraManager.Instance.InitFromSaveData(camera);
        // Comes after the saved camera is restored, because it judges that position, and needs the
        // board's cells to do so.
        if (Data.IsAHomeArea && !IsGardenAt(CameraManager.Instance.Position2D)) CameraManager.Instance.Position2D = PlaceAtHome;
        if (save.m_playTimeData is { } playTime) m_playerTime.InitFromSaveData(playTime);
        if (save is { m_enemyDirector_exists: true, m_enemyDirector: { } director }) EnemyDirector.InitFromSaveData(director);
        if (save.m_goals is not { } goals) return;
        // Has to come before RestoreGoals, as it marks old finished goals as received in the very
        // list that is restored.
        MigrateFinishedGoals(goals);
        Data.RestoreGoals(goals);
    }

    /// <summary>Nobody wants to come home to fog and sleeping land.</summary>
    static bool IsGardenAt(Vector2 place)
    {
        const float Near = 4;
        var around = Board.Instance.AllCells.Where(cell => Vector2.Distance(cell.Center, place) < Near).ToList();
        // More than half must be awake and free of fog: of 10 cells, 6 are enough and 5 are not.
        // With no cells near, 0 > 0 is false and the camera goes to PlaceAtHome.
        return around.Count(static cell => cell is { Dead: false, Fogged: false }) * 2 > around.Count;
    }

    /// <returns>Null elsewhere than in a home camp.</returns>
    public SaveData_HomeStats? GetHomeStatsSaveDataObject()
    {
        if (!Data.IsAHomeArea) return RefuseStats();
        var stats = GetLandStats();
        stats.m_dragonPower = DrawnObject.TotalDragonPower;
        Monster.SetBestDragons(out stats.m_bestDragon1, out stats.m_bestDragon2, out stats.m_bestDragon3);
        return stats;
    }

    /// <returns>Null elsewhere than on the island.</returns>
    public SaveData_HomeStats? GetIslandStatsSaveDataObject() => Data.IsDemonIsland ? GetLandStats() : RefuseStats();

    static SaveData_HomeStats? RefuseStats()
    {
        EngineLog.Error("Trying to save Home Stats, but this isn't a home level.");
        return null;
    }

    SaveData_HomeStats GetLandStats()
    {
        // Created once and then updated in place, so callers get the very object that Data holds,
        // not a copy.
        var stats = Data.HomeStats ??= new();
        Board.Instance.SetLandHealthStats(out stats.m_unhealedLand, out stats.m_healedLand, out stats.m_fogTilesLeft);
        stats.m_runningScore = Points;
        stats.m_starsEarned = Data.GoalsCompleteInAllChains;
        return stats;
    }
}
