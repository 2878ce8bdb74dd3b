namespace Corvalis.Brambleton;

/// <remarks>Ships outlive the run.</remarks>
public sealed partial class GoodsShipManager
{
    /// <summary>Until ships sail, those of the save stay in it.</summary>
    [NotBuilt]
    public static List<SaveData_GoodsShip>? GetSaveDataGoodsShipList() => ModelPlayerData.localSavePlayerData?.goodsShipList;

    [NotBuilt]
    public static void InitFromSavedData(List<SaveData_GoodsShip>? shipListData) { }
}
