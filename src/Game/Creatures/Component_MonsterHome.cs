namespace Corvalis.Brambleton;

/// <summary>A house that creatures sleep in.</summary>
public sealed partial class Component_MonsterHome : Component
{
    [NotBuilt]
    public SaveData_MonsterHome GetSaveDataObject() => new();

    [NotBuilt]
    public void InitFromSaveData(SaveData_MonsterHome data) { }
}
