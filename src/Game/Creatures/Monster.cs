namespace Corvalis.Brambleton;

/// <summary>A creature of the player's.</summary>
public partial class Monster : Being
{
    /// <summary>Where it lives; empty for one that belongs to its level.</summary>
    public string m_homeLevelID = "";

    public string m_currentLevelID = "";

    [NotBuilt]
    public SaveData_Monster GetMonsterSaveDataObject() => new() { m_homeLevelID = m_homeLevelID, m_currentLevelID = m_currentLevelID };

    [NotBuilt]
    public void InitMonsterFromSaveData(SaveData_Monster data) =>
        (m_homeLevelID, m_currentLevelID) = (data.m_homeLevelID ?? "", data.m_currentLevelID ?? "");
}
