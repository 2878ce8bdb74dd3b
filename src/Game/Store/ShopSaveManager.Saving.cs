namespace Corvalis.Brambleton;

/// <remarks>Knows what the player has bought and unlocked.</remarks>
public static partial class ShopSaveManager
{
    /// <summary>What nobody asks for yet stays in it as it came.</summary>
    static SaveData_Shop _saved = new();

    public static SaveData_Shop GetSaveDataObject() => _saved;

    /// <summary>Takes the place of all that was known.</summary>
    public static void InitFromSaveData(SaveData_Shop data) => _saved = data;
}
