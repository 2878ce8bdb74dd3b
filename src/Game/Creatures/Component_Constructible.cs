namespace Corvalis.Brambleton;

/// <summary>A site on which creatures build.</summary>
public sealed partial class Component_Constructible : Component
{
    SaveData_Constructible _saved = new();

    /// <summary>Until things can be built, what was begun goes into the next save as it came.</summary>
    [NotBuilt]
    public SaveData_Constructible GetSaveDataObject() => _saved;

    [NotBuilt]
    public void InitFromSaveData(SaveData_Constructible data) => _saved = data;
}
