namespace Corvalis.Brambleton;

/// <summary>A site on which creatures build.</summary>
public sealed partial class Component_Constructible : Component, ISavedPart
{
    SaveData_Constructible _saved = new();

    /// <summary>Until things can be built, what was begun goes into the next save as it came.</summary>
    [NotBuilt]
    public SaveData_Constructible GetSaveDataObject() => _saved;

    [NotBuilt]
    public void InitFromSaveData(SaveData_Constructible data) => _saved = data;

    public void SaveTo(SaveData_DrawnObject record) => record.m_constructibleData = GetSaveDataObject();

    public void RestoreFrom(SaveData_DrawnObject record)
    {
        if (record.m_constructibleData is { } site) InitFromSaveData(site);
    }
}
