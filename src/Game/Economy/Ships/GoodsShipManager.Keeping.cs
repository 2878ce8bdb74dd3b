namespace Corvalis.Brambleton;

/// <remarks>Which ships there are, and which of them lie in this level.</remarks>
public static partial class GoodsShipManager
{
    const int MaxShipSortOrderCount = 1000;

    /// <summary>All that still owe something to a level. They are saved with the player.</summary>
    public static List<GoodsShipData> AllShipDataList { get; private set; } = [];

    /// <summary>Those that were shown, or found empty, since the player came here.</summary>
    static List<GoodsShipData> currentLevelShipDataList = [];

    static List<WorldGoodsShip> allWorldShipList = [];

    /// <summary>Ships on the board lie in the order of their places: the next one lies over all others.</summary>
    public static int GetShipObjFreeSortOrderIdx()
    {
        var taken = AllShipDataList.Concat(currentLevelShipDataList).Select(static ship => ship.sortOrderIdx).ToHashSet();
        int next = taken.DefaultIfEmpty(GoodsShipData.NoPlace).Max() + 1;
        return next < MaxShipSortOrderCount ? next : Enumerable.Range(0, MaxShipSortOrderCount).FirstOrDefault(place => !taken.Contains(place));
    }

    public static void AddGoodsShipData(GoodsShipData shipData)
    {
        if (shipData.HasOwnedLevelData && !CheckHasShipData(AllShipDataList, shipData.guid)) AllShipDataList.Add(shipData);
    }

    /// <summary>It waits at home, wherever the player is. Called within a <see cref="Deal"/>.</summary>
    public static void SendHome(IReadOnlyList<GoodsData> goods, RewardFromType from, GoodsShipType kind)
    {
        if (goods.Count == 0) return;
        if (!Game.GoodsShipOn)
        {
            foreach (var good in goods) RewardItem.AddItemToSaveHomeRewardList(new(good.goodsName ?? "", good.goodsCount, from));
            return;
        }
        var ship = CreateShipData(from, kind, generateSortOrderIdx: true);
        ship.CollectToOwnedLevel(Consts.LEVEL_HOME, [.. goods.SelectMany(static good => ShipCollectData.Many(good.goodsName ?? "", good.goodsCount))]);
        AddGoodsShipData(ship);
    }

    public static GoodsShipData? GetShipDataByGuid(List<GoodsShipData> list, string guid) => guid == "" ? null : list.Find(ship => ship.guid == guid);

    public static bool CheckHasShipData(List<GoodsShipData> list, string guid) => GetShipDataByGuid(list, guid) is not null;

    public static void RemoveShipDataByGUID(GoodsShipData? shipData)
    {
        if (shipData is null) return;
        AllShipDataList.RemoveAll(ship => ship.guid == shipData.guid);
        currentLevelShipDataList.RemoveAll(ship => ship.guid == shipData.guid);
    }

    /// <summary>A ship has come back with its board, or is new on it. From now on, what is taken off it is taken off the player's, too.</summary>
    public static void CurrentLevelWorldGoodsShipLoaded(GoodsShipData? shipData)
    {
        if (shipData?.GetOwnedLevel(Game.CurrentLevelID) is not { } cargo) return;
        cargo.generated = true;
        CorrectOwnedLevelData(GetShipDataByGuid(AllShipDataList, shipData.guid), shipData);
        CorrectOwnedLevelData(GetShipDataByGuid(currentLevelShipDataList, shipData.guid), shipData);
        if (!currentLevelShipDataList.Contains(shipData)) currentLevelShipDataList.Add(shipData);
    }

    public static void CorrectOwnedLevelData(GoodsShipData? needCorrectShipData, GoodsShipData worldShipData)
    {
        int index = needCorrectShipData?.ownedLevelList.FindIndex(static level => level?.levelId == Game.CurrentLevelID) ?? -1;
        if (index >= 0) needCorrectShipData!.ownedLevelList[index] = worldShipData.GetOwnedLevel(Game.CurrentLevelID)!;
    }

    /// <summary>Nothing is left on board for this level.</summary>
    public static void WorldShipClaimFinished(GoodsShipData? shipData)
    {
        if (shipData is null) return;
        if (!shipData.HasOwnedLevelData) EngineLog.Error("Ship OwnedLevel Data Error, at GoodsShipManager.WorldShipClaimFinished");
        foreach (var ship in new[] { shipData, GetShipDataByGuid(AllShipDataList, shipData.guid) }.OfType<GoodsShipData>())
        {
            ship.ownedLevelList.RemoveAll(static level => level is null || level.levelId == Game.CurrentLevelID);
            if (!ship.HasOwnedLevelData) RemoveShipDataByGUID(ship);
        }
    }

    /// <summary>A level is over, and its board goes. What was still on board there comes when it is played again.</summary>
    public static void TakeBack(string levelId)
    {
        foreach (var ship in AllShipDataList)
            if (ship.GetOwnedLevel(levelId) is { HasData: true } cargo) cargo.generated = false;
    }

    /// <summary>It is won: all that was still on board there goes home with the player. A ship that lies there already keeps its own cargo: what comes now has another.</summary>
    public static void TakeHome(string levelId)
    {
        foreach (var ship in AllShipDataList.ToArray())
        {
            if (ship.GetOwnedLevel(levelId) is not { } cargo) continue;
            ship.ownedLevelList.Remove(cargo);
            if (!cargo.HasData) continue;
            var carrier = ship;
            if (ship.GetOwnedLevel(Consts.LEVEL_HOME) is not null) AllShipDataList.Add(carrier = CreateShipData(ship.itemFromType, ship.shipType, generateSortOrderIdx: true));
            carrier.CollectToOwnedLevel(Consts.LEVEL_HOME, cargo.dataList);
        }
        AllShipDataList.RemoveAll(static ship => !ship.HasOwnedLevelData);
    }

    /// <summary>An event has begun anew: what was meant for the last one is gone.</summary>
    public static void ClearLevelAllShipData(string levelId)
    {
        foreach (var ship in AllShipDataList.ToArray())
        {
            if (!ship.HasOwnedLevelData) EngineLog.Error("Ship Owned Data Error");
            if (ship.GetOwnedLevel(levelId) is { } level)
            {
                level.generated = true;
                ship.ownedLevelList.Remove(level);
            }
            if (!ship.HasOwnedLevelData) RemoveShipDataByGUID(ship);
        }
    }

    /// <returns>How many there were.</returns>
    public static int RemoveItemFromAllGoodsShip(string removePrefabName) => Remove(removePrefabName, static _ => true);

    public static int RemoveItemFromHomeGoodsShip(string removePrefabName) => Remove(removePrefabName, static level => level.levelId == Consts.LEVEL_HOME);

    /// <summary>All things that wait for this level, each as often as it is there.</summary>
    public static List<string> GetPerfabNameFromGoodsShip() =>
        [.. AllShipDataList.SelectMany(static ship => ship.GetOwnedLevel(Game.CurrentLevelID)?.dataList ?? []).Select(static it => it.prefabName ?? "")];

    /// <summary>The player leaves: each ship may be shown in the next place.</summary>
    public static void PreChangeLevelClearData()
    {
        currentLevelShipDataList.Clear();
        s_shipOfPoints = null;
        Component_Plume_ModalLevelOptions.ExtraHomeShipData = null;
    }

    public static bool HasShipOnBoard => allWorldShipList.Count > 0;

    /// <summary>Whether there is something for this place that isn't ashore yet, even if its ship is still to come.</summary>
    public static bool HasPostHere => AllShipDataList.Exists(static ship => ship.GetOwnedLevel(Here) is { HasData: true });

    public static void AddWorldShip(WorldGoodsShip ship)
    {
        if (!allWorldShipList.Contains(ship)) allWorldShipList.Add(ship);
    }

    public static void RemoveWorldShip(WorldGoodsShip ship) => allWorldShipList.Remove(ship);

    /// <summary>Whether a ship lies over a sign on the board, which would seem to be written on the ship.</summary>
    public static bool HasShipOver(SceneObject sign) => allWorldShipList.Count > 0 && HasShipOver(sign.Position.AsVector2());

    /// <summary>Whether one lies over a point of the board, in units.</summary>
    public static bool HasShipOver(Vector2 point)
    {
        foreach (var ship in allWorldShipList)
            if (ship && ship.Hides(point)) return true;
        return false;
    }

    public static void ClearAllShips() => allWorldShipList.Clear();

    /// <summary>Lessons hold the ships back until it is their turn.</summary>
    public static void EnableddAllShipsCollider(bool isEnable)
    {
        foreach (var ship in allWorldShipList)
            if (ship) ship.TakesTaps = isEnable;
    }

    public static List<SaveData_GoodsShip>? GetSaveDataGoodsShipList() => AllShipDataList.Count == 0
        ? null
        : [.. AllShipDataList.Where(static ship => ship.HasOwnedLevelData).Select(static ship => ship.GetSaveDataObject())];

    /// <summary>Ships of another save don't sail on into this one. Those that only wait until nothing else shows have nothing on board by then.</summary>
    public static void InitFromSavedData(List<SaveData_GoodsShip>? shipListData)
    {
        foreach (var ship in AllShipDataList) ship.ownedLevelList = [];
        AllShipDataList.Clear();
        ResetCurrentShipData();
        foreach (var record in shipListData ?? [])
        {
            if (record is not { HasOwnedLevelData: true }) continue;
            var ship = new GoodsShipData();
            ship.InitFromSaveData(record);
            AllShipDataList.RemoveAll(it => it.guid == ship.guid);
            AllShipDataList.Add(ship);
        }
    }

    static int Remove(string prefabName, Func<OwnedLevel, bool> isMeant) => AllShipDataList
        .SelectMany(static ship => ship.ownedLevelList).Where(level => level is not null && isMeant(level))
        .Sum(level => level.dataList.RemoveAll(it => it.prefabName == prefabName));
}
