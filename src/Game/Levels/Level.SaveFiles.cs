namespace Corvalis.Brambleton;

/// <remarks>What is known of a level's save without playing it.</remarks>
public sealed partial class Level
{
    const int NoVersion = -1;

    public static bool Exists(string levelID) => LevelDataManager.LevelData.ContainsKey(levelID);

    public static bool LevelSaveFileExists(string levelID) => QVSaveLoad.HasGameData(levelID);

    public static int GetSaveFileMapVersion_IfSaveExists(string levelID) =>
        LevelSaveFileExists(levelID) ? QVSaveLoad.LoadLevelVersion(levelID).version : NoVersion;

    public static int GetMostCurrentMapVersionNumber(string levelID) => LevelDataManager.LevelData[levelID].MapVersion;

    /// <summary>A save of another version doesn't fit the map any more.</summary>
    public static bool IsSaveFileMapVersionCurrent(string levelID) =>
        GetSaveFileMapVersion_IfSaveExists(levelID) == LevelDataManager.LevelData.GetValueOrDefault(levelID)?.MapVersion;

    public static void DeleteSaveFileAndBackup(string levelID) => QVSaveLoad.ClearLevelData(levelID);
}
