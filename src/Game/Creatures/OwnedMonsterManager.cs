namespace Corvalis.Brambleton;

/// <summary>Knows every creature that lives in the home camp, wherever it is just now.</summary>
public static partial class OwnedMonsterManager
{
    static SaveData_OwnedMonsters? _loadedMonstersData;

    public static void Init(SaveData_OwnedMonsters? data)
    {
        _loadedMonstersData = data ?? new();
        _loadedMonstersData.firebaseId = LocalDB.firebaseID;
    }

    public static SaveData_OwnedMonsters GetSaveData() => _loadedMonstersData ??= new();

    public static int GetOwnedMonstersCount() => _loadedMonstersData?.OwnedMonsters.Count ?? 0;

    public static List<SaveData_DrawnObject> GetMonstersWithCurrentLevel(string levelID) =>
        [.. GetSaveData().OwnedMonsters.Values.Where(it => it.m_monsterData?.m_currentLevelID == levelID)];

    /// <summary>Takes over how the creatures of this level are now.</summary>
    [NotBuilt]
    public static void UpdateAllOwnedMonsterDataFromCurrentLevel() { }

    /// <summary>Whether a creature belongs to the level rather than to the home camp.</summary>
    [NotBuilt]
    public static bool ShouldSaveMonsterToNormalLevelFile(Monster creature) => true;
}
