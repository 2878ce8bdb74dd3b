namespace Corvalis.Brambleton;

/// <summary>Brings back the player's creatures.</summary>
public static class ModelOwnedMonsters
{
    public static SaveData_OwnedMonsters? LoadData()
    {
        var saved = QVSaveLoad.LoadMonsters();
        OwnedMonsterManager.Init(saved);
        return saved;
    }
}
