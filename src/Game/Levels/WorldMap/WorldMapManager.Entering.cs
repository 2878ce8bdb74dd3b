namespace Corvalis.Brambleton;

/// <remarks>From the map into a level, and what is kept of the map.</remarks>
public sealed partial class WorldMapManager
{
    /// <summary>Takes the player into a level, which costs tea.</summary>
    /// <param name="hidePanel">Called if the level has begun anew meanwhile: what was told about it isn't true any more.</param>
    /// <returns>Whether he is on his way.</returns>
    public static bool TryEnterLevelAndChargeProperEnergyCost(string levelID, Action? hidePanel = null)
    {
        bool wasBegun = Level.LevelSaveFileExists(levelID);
        bool isOnHisWay = LevelManager.EnterLevelAndChargeEnergy(levelID);
        if (isOnHisWay) Remember(levelID);
        else if (wasBegun && !Level.LevelSaveFileExists(levelID))
        {
            hidePanel?.Invoke();
            var location = Exists ? Instance.GetLocationForLevelID(levelID) : null;
            if (location) location.UpdateElementVisibility();
        }
        return isOnHisWay;
    }

    public SaveData_Map_World GetSaveDataObject() => _saved;

    public void InitFromSaveData(SaveData_Map_World? saved) => _saved = saved ?? new();

    void Save() => QVSaveLoad.SaveWorldMap(GetSaveDataObject());

    static void Remember(string levelID)
    {
        if (!Exists) return;
        Instance._saved.m_mostRecentLevelID = levelID;
        Instance.Save();
    }
}
