namespace Corvalis.Brambleton;

public sealed partial class Level
{
    /// <summary>Whether the player has ever been in a home camp.</summary>
    public static bool UnlockedAnyCamps { get; set; }

    /// <summary>How long the level was played; it counts up.</summary>
    readonly Timer m_playerTime = new(0);

    public SaveData_Level GetSaveDataObject() => new()
    {
        m_mapVersion = Data.MapVersion,
        m_currentPoints = Points,
        m_boardData = Board.Instance.GetSaveDataObject(),
        m_drawnObjectsData = Board.Instance.GetObjectsSaveData(),
        m_cameraData = CameraManager.Instance.GetSaveDataObject(),
        m_goals = [.. Data.AllStarGoals.Concat(Data.ActiveStarGoals).Concat(Data.BoughtLand).Select(goal => goal.GetSaveDataObject())],
        m_playTimeData = m_playerTime.GetSaveDataObject(),
        m_rewardsSavedToFile = RewardsSavedToFile,
        m_levelComplete = LevelComplete,
        curLeafPoints = LeafPoints,
        firebaseId = LocalDB.firebaseID,
    };

    /// <summary>Reads what the player has left here, so that board and level can take it over. A level whose map has changed begins anew.</summary>
    public void LoadSaveFileIntoMemoryIfExists()
    {
        var save = QVSaveLoad.LoadLevelData(ID);
        SaveData_Level.CurrentLoadedData = Data.IsAHomeArea || save?.m_mapVersion == Data.MapVersion ? save : null;
    }

    /// <summary>Takes over what the board hasn't.</summary>
    public void InitWithSaveFileData()
    {
        if (SaveData_Level.CurrentLoadedData is not { } save)
        {
            GoalManager.ResetCurrentGoals();
            return;
        }
        SaveData_Level.DisposeLoadedData();
        (Points, LeafPoints) = (save.m_currentPoints, save.curLeafPoints);
        (RewardsSavedToFile, LevelComplete) = (save.m_rewardsSavedToFile, save.m_levelComplete);
        if (save.m_cameraData is { } camera) CameraManager.Instance.InitFromSaveData(camera);
        if (save.m_playTimeData is { } playTime) m_playerTime.InitFromSaveData(playTime);
        foreach (var goal in save.m_goals ?? [])
            if (goal.m_localID is { } id && Data.AllGoalsIDMap.TryGetValue(id, out var known)) known.InitFromSaveData(goal);
    }

    /// <returns>Null elsewhere than in a home camp.</returns>
    public SaveData_HomeStats? GetHomeStatsSaveDataObject()
    {
        if (!Data.IsAHomeArea) return null;
        var stats = GetLandStats();
        stats.m_dragonPower = DrawnObject.TotalDragonPower;
        return stats;
    }

    /// <returns>Null elsewhere than on the island.</returns>
    public SaveData_HomeStats? GetIslandStatsSaveDataObject() => Data.IsDemonIsland ? GetLandStats() : null;

    SaveData_HomeStats GetLandStats()
    {
        var stats = Data.HomeStats ??= new();
        Board.Instance.SetLandHealthStats(out stats.m_unhealedLand, out stats.m_healedLand, out stats.m_fogTilesLeft);
        stats.m_runningScore = Points;
        stats.m_starsEarned = Data.GoalsCompleteInAllChains;
        return stats;
    }
}
