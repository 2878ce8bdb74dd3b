namespace Corvalis.Brambleton;

/// <remarks>What is saved of a board goes before what the map says.</remarks>
public sealed partial class Board
{
    /// <summary>Records that no object could be made from. They go into the next save as they came.</summary>
    readonly List<SaveData_DrawnObject> _unreadObjects = [];

    /// <summary>Cells under fog are left to the map.</summary>
    public SaveData_Board GetSaveDataObject() => new()
    {
        m_cellsData = [.. AllCells.Where(cell => !cell.Fogged).Select(cell => cell.GetSaveDataObject())],
        m_fogMapData = m_fogMap.GetSaveDataObject(),
    };

    public List<SaveData_DrawnObject> GetObjectsSaveData() => [.. DrawnObject.GetSaveDataForAllDrawnObjects(), .. _unreadObjects];

    void SurveySavedCells()
    {
        CellsThatHadSaveDataWithLastLoad = [.. Enumerable.Range(0, m_widthInCells).Select(_ => new bool[m_heightInCells])];
        foreach (var cell in SaveData_Level.CurrentLoadedData?.m_boardData?.m_cellsData ?? [])
            if (InBounds(cell.m_xIndex, cell.m_yIndex)) CellsThatHadSaveDataWithLastLoad[cell.m_xIndex][cell.m_yIndex] = true;
    }

    /// <summary>Cells that today's map doesn't have are passed over.</summary>
    void LoadFromSave_DeathLayer(SaveData_Level save)
    {
        bool isHome = m_ownerLevel.IsHomeLevel();
        foreach (var saved in save.m_boardData?.m_cellsData ?? [])
        {
            var (x, y) = (saved.m_xIndex, saved.m_yIndex);
            if (!InBounds(x, y) || GetCell(x, y) is not { Fogged: false } cell)
            {
                ReportLostCell(x, y);
                continue;
            }
            var tile = m_mapData[MapTileLayerID.Death, x, y];
            cell.InitFromLoadedData(saved, isHome && LevelManager.SetNewHomeName ? tile : null);
            if (cell.DeathComponent && tile is not null) cell.DeathComponent.SetStartingDeadLevel(tile.DeadLevelValue);
        }
        if (isHome) LevelManager.SetNewHomeName = false;
        if (DEBUG.PrintSaveLoadMessages) DEBUG.Log($"Death Cell Data Loaded from: {m_ownerLevel.ID}");
    }

    /// <summary>The home camp's map grows and changes all the time.</summary>
    void ReportLostCell(int x, int y)
    {
        if (m_ownerLevel.IsHomeLevel()) return;
        EngineLog.Error("Loaded cell data has index out of bounds for the current board. Did the board size change? Or did fog get added "
            + $"after the board was saved? If so, this message can be ignored. Index: [{x}, {y}]");
    }

    /// <summary>A creature that can't be made now is still among those that the player owns. What stood in for it goes.
    /// Those of an unknown kind wait in their records until there is such a kind again.</summary>
    IEnumerable<Wait?> LoadFromSave_EntitiesLayer(SaveData_Level? save)
    {
        foreach (var saved in save?.m_drawnObjectsData ?? [])
        {
            if (!OwnedMonsterManager.Knows(saved) && !TryRestore(saved)) _unreadObjects.Add(saved);
            if (FrameLoop.IsStepLong) yield return null;
        }
        if (save is null && m_ownerLevel.IsHomeLevel()) yield break; // a level may begin anew while creatures are there
        foreach (var saved in OwnedMonsterManager.GetMonstersWithCurrentLevel(LevelOfCreatures))
        {
            if (saved.Definition is not null) TryRestore(saved);
            if (FrameLoop.IsStepLong) yield return null;
        }
        if (save is not null && DEBUG.PrintSaveLoadMessages) DEBUG.Log($"Entities Data Loaded from: {m_ownerLevel.ID}");
    }

    /// <summary>Creatures of a home camp from before there was this one live here now.</summary>
    string LevelOfCreatures => m_ownerLevel.IsHomeLevel() && Game.LastDiffHomeLevel is { Length: > 0 } old ? old : m_ownerLevel.ID;

    /// <returns>Whether it is on the board again.</returns>
    bool TryRestore(SaveData_DrawnObject saved)
    {
        try
        {
            return LoadFromSave_EntitiesLayer_SingleEntity(saved);
        }
        catch (Exception e)
        {
            EngineLog.Error("ERROR Initializing object from save data. The data loaded fine from the save file, "
                + $"but creating the object failed: {saved.m_prefabName}: {e}");
            return false;
        }
    }

    bool LoadFromSave_EntitiesLayer_SingleEntity(SaveData_DrawnObject saved)
    {
        var loaded = DrawnObject.LoadFromSave_Entity(saved);
        if (!loaded) return false;
        if (loaded.RequiresCellPlacement && loaded.m_metaCell is null) PutBack(loaded);
        if (loaded is Monster) loaded.MoveOffGridObjInBoundsIfNeeded();
        return true;
    }

    void PutBack(DrawnObject loaded)
    {
        if (FindPlaceFor(loaded) is { } block)
        {
            loaded.PutOn(block);
            return;
        }
        DEBUG.Log($"Could not get meta cell for: {loaded}. Board is too full. Putting it into a loot orb intead.");
        loaded.WrapIntoLootOrb(immediately: true);
    }

    /// <summary>Where it stood; if something else stands there now, the nearest free block, but none that sleeps for who was awake. A key that was on its way into its keyhole lies beside it.</summary>
    MetaCell? FindPlaceFor(DrawnObject loaded)
    {
        if (GetMetaCell_CenteredOn(loaded.Position2D, loaded) is not { } block) return null;
        var kind = loaded.Definition;
        return block is { Occupied: false, Anchor.IsLockedKeyhole: false } ? block : GetEmptyMetaCellNear(
            block, allowOverlapOfCenter: true, -1, kind.WidthInTiles, kind.HeightInTiles,
            CellProximitySearchTypeID.PreferCloser, CellAdjacencySearchTypeID.AllowAll, allowDeadCells: block.Anchor.Dead, allowStickyCells: true);
    }

    /// <summary>Counts the land that sleeps, that is awake, and that lies under fog.</summary>
    public void SetLandHealthStats(out int unhealedCellCount, out int healedCellCount, out int foggedCellCount)
    {
        unhealedCellCount = healedCellCount = foggedCellCount = 0;
        for (int x = 0; x < m_widthInCells; x++)
            for (int y = 0; y < m_heightInCells; y++)
                if (m_fogMap.FoggedAt(x, y))
                {
                    foggedCellCount++;
                    if (m_mapData[MapTileLayerID.Ground, x, y] is not null) unhealedCellCount++;
                }
                else if (GetCell(x, y) is { } cell)
                {
                    if (cell.Dead) unhealedCellCount++;
                    else healedCellCount++;
                }
    }

    /// <summary>How much of the land that slept at first is awake. What falls asleep later takes away from that, and what sleeps under fog counts, too.</summary>
    public (int Woken, int All) CountWoken()
    {
        int asleep = 0, all = 0;
        for (int x = 0; x < m_widthInCells; x++)
            for (int y = 0; y < m_heightInCells; y++)
            {
                bool hasSlept = m_mapData[MapTileLayerID.Death, x, y] is { DeadLevelValue: > 0 };
                if (hasSlept) all++;
                if (m_fogMap.FoggedAt(x, y) ? hasSlept : GetCell(x, y) is { Dead: true }) asleep++;
            }
        return (Math.Max(0, all - asleep), all);
    }

    public int GetHealedCellCount()
    {
        SetLandHealthStats(out _, out int healed, out _);
        return healed;
    }

    public int GetInitialHealedCellCount() => _initialHealedCellCount;

    /// <summary>Land that has to be bought doesn't count, nor what only leaves or the way to the island open: nobody can wake it when he likes.</summary>
    public bool IsAllLandHealed_ExcludingFoggedPremium() =>
        DeadCells.Count == 0 && m_fogMap.FogAreas.Values.All(static area => area.IsAnyPremiumType || area.isLeafActivityFog || area.IsIslandStartLand);

    /// <summary>Wakes the whole board, one cell in each frame.</summary>
    public void FreeHealDeadCells()
    {
        StopRoutine(healDeadCellCoroutine);
        healDeadCellCoroutine = StartRoutine(HealDeadCells());
    }

    IEnumerator<Wait?> HealDeadCells()
    {
        foreach (var cell in DeadCells.ToArray())
        {
            cell.TryInstantHeal();
            yield return null;
        }
    }
}
