namespace Corvalis.Brambleton;

/// <summary>A site on which creatures build.</summary>
public sealed partial class Component_Constructible : Component
{
    [NotBuilt]
    public SaveData_Constructible GetSaveDataObject() => new();

    [NotBuilt]
    public void InitFromSaveData(SaveData_Constructible data) { }
}
