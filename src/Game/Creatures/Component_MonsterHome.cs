namespace Corvalis.Brambleton;

/// <summary>A house that creatures sleep in.</summary>
public sealed partial class Component_MonsterHome : Component, ISavedPart
{
    /// <summary>The house whose sleepers can be sent to bed and called out.</summary>
    public static Component_MonsterHome? FocusedHome;

    SaveData_MonsterHome _saved = new();

    /// <summary>The game was paused: whoever sleeps in a house has slept on.</summary>
    [NotBuilt]
    public static void Application_UnSuspended() { }

    [NotBuilt]
    public void SpedUp_WakeAllDragons() { }

    /// <summary>Sends everybody out, rested or not.</summary>
    [NotBuilt]
    public void EjectAllMonstersWithoutRest() { }

    /// <summary>Until creatures use it, who was in it goes into the next save as it came.</summary>
    [NotBuilt]
    public SaveData_MonsterHome GetSaveDataObject() => _saved;

    [NotBuilt]
    public void InitFromSaveData(SaveData_MonsterHome data) => _saved = data;

    public void SaveTo(SaveData_DrawnObject record) => record.m_monsterHomeComponent = GetSaveDataObject();

    public void RestoreFrom(SaveData_DrawnObject record)
    {
        if (record.m_monsterHomeComponent is { } home) InitFromSaveData(home);
    }
}
