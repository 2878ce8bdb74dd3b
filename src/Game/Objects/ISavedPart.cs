namespace Corvalis.Brambleton;

/// <summary>A component of a board object, or the object's own class, that has something to save. Its part of the object's record is its own affair.</summary>
public interface ISavedPart
{
    void SaveTo(SaveData_DrawnObject record);

    /// <summary>Runs before the object is initialised.</summary>
    void RestoreFrom(SaveData_DrawnObject record);
}
