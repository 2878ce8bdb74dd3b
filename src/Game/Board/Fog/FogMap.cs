namespace Corvalis.Brambleton;

/// <summary>Which squares lie under which fog, and the areas in which it lifts.</summary>
public sealed partial class FogMap
{
    /// <summary>The areas that are left.</summary>
    public readonly OrderedDictionary<FogGroupID, Component_FogArea> FogAreas = [];

    readonly FogGroupID[][] m_fogMap;

    /// <summary>One shows more of what lies below it, or less.</summary>
    public event Action? HasThinned;

    public FogMap(MapData map) => m_fogMap = [.. Enumerable.Range(0, map.m_widthInCells).Select(x =>
        Enumerable.Range(0, map.m_heightInCells).Select(y => map[MapTileLayerID.Fog, x, y]?.FogGroup ?? FogGroupID.NONE).ToArray())];

    /// <summary>Makes the areas. Fog over water belongs to none, and fog without a price never lifts. Things ask for them while they are restored.</summary>
    public void FinishInitialization(Board board)
    {
        for (int x = 0; x < m_fogMap.Length; x++)
            for (int y = 0; y < m_fogMap[x].Length; y++)
                if (m_fogMap[x][y] != FogGroupID.NONE && board.m_mapData[MapTileLayerID.Ground, x, y] is not null) AddToFogAreas(board, x, y);
        foreach (var area in FogAreas.Values) area.LockInFinalPosition();
    }

    public void TellThatOneHasThinned() => HasThinned?.Invoke();

    public bool Has(int x, int y) => x >= 0 && y >= 0 && x < m_fogMap.Length && y < m_fogMap[x].Length;

    public FogGroupID GetFogGroupId(int x, int y) => m_fogMap[x][y];

    public bool FoggedAt(int xIndex, int yIndex) => !IsClearAt(xIndex, yIndex);

    public bool IsClearAt(int xIndex, int yIndex) => !VerifyIndex(xIndex, yIndex) || m_fogMap[xIndex][yIndex] == FogGroupID.NONE;

    public void Set(int xIndex, int yIndex, FogGroupID fogGroup)
    {
        if (VerifyIndex(xIndex, yIndex)) m_fogMap[xIndex][yIndex] = fogGroup;
    }

    /// <summary>Decides anew which areas offer themselves.</summary>
    public void SetVisibilityOfFogUI()
    {
        foreach (var area in FogAreas.Values.ToArray()) area.OpenIfKeyWasUsed();
        foreach (var area in FogAreas.Values) area.SetVisibilityBasedOnChainFog();
    }

    void AddToFogAreas(Board board, int x, int y)
    {
        var group = m_fogMap[x][y];
        if (!FogAreas.TryGetValue(group, out var area))
        {
            var goal = board.m_ownerLevel.Data.FogGoals.GetValueOrDefault(group);
            if (goal is null && !CloudDungeon.IsCloudDungeonFogId(group))
            {
                EngineLog.Error($"No Find FogGroup:::{group}");
                return;
            }
            if (!Board.LoadedFromSave) goal?.Reset();
            FogAreas[group] = area = Component_FogArea.Create(board, group, goal);
        }
        area.Fog.Add((x, y));
    }

    bool VerifyIndex(int xIndex, int yIndex)
    {
        bool isValidX = xIndex >= 0 && xIndex < m_fogMap.Length, isValidY = isValidX && yIndex >= 0 && yIndex < m_fogMap[xIndex].Length;
        if (!isValidX) EngineLog.Error($"Fog Map x index out of bounds: {xIndex}");
        else if (!isValidY) EngineLog.Error($"Fog Map y index out of bounds: {yIndex}");
        return isValidY;
    }
}
