namespace Corvalis.Brambleton;

/// <summary>A ship, and what it brings to which level. The one on the board and the one that the player owns are the same if they have the same guid.</summary>
public sealed class GoodsShipData
{
    public const int NoPlace = -1;

    public string guid = $"{Guid.NewGuid()}";
    public RewardFromType itemFromType;

    /// <summary>The player has chosen it in the shop, so it goes ashore by itself.</summary>
    public bool IsBought => itemFromType == RewardFromType.UberShop;

    /// <summary>Its place among the ships of the board.</summary>
    public int sortOrderIdx = NoPlace;

    public List<OwnedLevel> ownedLevelList = [];
    public GoodsShipType shipType = GoodsShipType.World;

    public bool HasOwnedLevelData => ownedLevelList.Count > 0;

    public OwnedLevel? GetOwnedLevel(string levelId) => levelId == "" ? null : ownedLevelList.Find(level => level?.levelId == levelId);

    /// <summary>Whether it has something for this place on board.</summary>
    public bool HasLevelCollectedData(string levelId) => GetOwnedLevel(levelId) is { HasData: true };

    public ShipCollectData? PopFirstData(string levelId) => GetOwnedLevel(levelId)?.PopFirstData();

    public ShipCollectData? GetFirstData(string levelId) => GetOwnedLevel(levelId)?.GetFirstData();

    /// <summary>Takes things on board for the level that is to get them. Some panels send them home, and some to both places.</summary>
    public void CollectData(GoodsShipSetting shipSetting, List<ShipCollectData> dataList, RewardFromType iFromType)
    {
        string here = Game.CurrentLevelID is { Length: > 0 } id ? id : Consts.LEVEL_HOME;
        if (shipSetting.extraHomeShip && !IsForEvent(iFromType) && !shipSetting.onlyHomeShip)
        {
            CollectToOwnedLevel(Consts.LEVEL_HOME, dataList);
            if (here != Consts.LEVEL_HOME) CollectToOwnedLevel(here, dataList);
            return;
        }
        CollectToOwnedLevel(iFromType switch
        {
            RewardFromType.DemonIsland => Consts.LEVEL_ISLAND,
            RewardFromType.FestivalEvent => $"Level_Event_{LocalDB.curFestivalLevelId}",
            RewardFromType.CommonEvent => $"Level_Event_{LocalDB.curEventLevelId}",
            _ when shipSetting.onlyHomeShip => Consts.LEVEL_HOME,
            _ when shipSetting.billingToHomeShip => iFromType is RewardFromType.Billing or RewardFromType.Subscription ? Consts.LEVEL_HOME : here,
            _ when shipSetting.onlyIslandShip => Consts.LEVEL_ISLAND,
            _ => here,
        }, dataList);
    }

    /// <summary>What is added to a ship that lies there already lets it come again.</summary>
    public void CollectToOwnedLevel(string levelId, List<ShipCollectData> dataList)
    {
        var level = GetOwnedLevel(levelId);
        if (level is null) ownedLevelList.Add(level = new() { levelId = levelId });
        level.generated = false;
        level.dataList.AddRange(dataList);
    }

    public SaveData_GoodsShip GetSaveDataObject() => new()
    {
        guid = guid,
        itemFromType = itemFromType,
        sortOrderIdx = sortOrderIdx,
        ownedLevelList = ownedLevelList,
        shipType = shipType,
    };

    public void InitFromSaveData(SaveData_GoodsShip data)
    {
        (guid, itemFromType, sortOrderIdx, shipType) = (data.guid ?? guid, data.itemFromType, data.sortOrderIdx, data.shipType);
        ownedLevelList = data.ownedLevelList ?? [];
    }

    static bool IsForEvent(RewardFromType from) => from is RewardFromType.DemonIsland or RewardFromType.FestivalEvent or RewardFromType.CommonEvent;
}
