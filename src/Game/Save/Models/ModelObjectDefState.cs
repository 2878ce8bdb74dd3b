namespace Corvalis.Brambleton;

/// <summary>Brings back what the player has discovered.</summary>
public static class ModelObjectDefState
{
    public static SaveData_ObjectDefState? LoadData()
    {
        var saved = QVSaveLoad.LoadObjectStates();
        (saved ?? new()).InitObjectDefStateFromSaveData();
        return saved;
    }
}
