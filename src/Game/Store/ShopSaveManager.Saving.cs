namespace Corvalis.Brambleton;

/// <remarks>Knows what the player has bought and unlocked.</remarks>
public static partial class ShopSaveManager
{
    /// <summary>Until there is a shop, what was saved of it stays as it is.</summary>
    [NotBuilt]
    public static SaveData_Shop? GetSaveDataObject() => ModelPlayerData.localSavePlayerData?.m_shopSaveData;

    [NotBuilt]
    public static void InitFromSaveData(SaveData_Shop data) { }
}
