namespace Corvalis.Brambleton;

/// <summary>Which cells lie under which fog.</summary>
public sealed partial class FogMap
{
    /// <summary>The banks of fog that are left.</summary>
    public readonly OrderedDictionary<FogGroupID, Component_FogArea> FogAreas = [];

    readonly FogGroupID[][] m_fogMap;

    public FogMap(MapData map) => m_fogMap = [.. Enumerable.Range(0, map.m_widthInCells).Select(x =>
        Enumerable.Range(0, map.m_heightInCells).Select(y => map[MapTileLayerID.Fog, x, y]?.FogGroup ?? FogGroupID.NONE).ToArray())];

    public FogGroupID GetFogGroupId(int x, int y) => m_fogMap[x][y];

    public bool FoggedAt(int xIndex, int yIndex) => !IsClearAt(xIndex, yIndex);

    public bool IsClearAt(int xIndex, int yIndex) => !VerifyIndex(xIndex, yIndex) || m_fogMap[xIndex][yIndex] == FogGroupID.NONE;

    public void Set(int xIndex, int yIndex, FogGroupID fogGroup)
    {
        if (VerifyIndex(xIndex, yIndex)) m_fogMap[xIndex][yIndex] = fogGroup;
    }

    bool VerifyIndex(int xIndex, int yIndex)
    {
        bool isValidX = xIndex >= 0 && xIndex < m_fogMap.Length, isValidY = isValidX && yIndex >= 0 && yIndex < m_fogMap[xIndex].Length;
        if (!isValidX) GuiManager.ErrorMessage($"Fog Map x index out of bounds: {xIndex}");
        else if (!isValidY) GuiManager.ErrorMessage($"Fog Map y index out of bounds: {yIndex}");
        return isValidY;
    }
}
