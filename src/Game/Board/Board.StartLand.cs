namespace Corvalis.Brambleton;

/// <summary>An islet of the home camp sails away with the lesson that leads to the island.</summary>
public sealed partial class Board
{
    public void RemoveIslandStartLandCell()
    {
        foreach (var (x, y) in StartLand())
        {
            RemoveFromMap(x, y);
            if (GetCell(x, y) is not { } cell) continue;
            foreach (var list in new[] { AllCells, EmptyCells, EmptyLivingCells, LivingCells }) list.Remove(cell);
            m_cells[x][y] = null;
            CellChanged?.Invoke(x, y);
        }
    }

    void LeaveOutGoneStartLand()
    {
        if (!m_ownerLevel.IsHomeLevel() || UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland2)) return;
        foreach (var (x, y) in StartLand()) RemoveFromMap(x, y);
    }

    /// <summary>On the map it keeps its fog for ever.</summary>
    public List<(int X, int Y)> StartLand() =>
        [.. from x in Enumerable.Range(0, m_widthInCells) from y in Enumerable.Range(0, m_heightInCells)
            where m_mapData[MapTileLayerID.Fog, x, y]?.FogGroup == FogGroupID.Z3 select (x, y)];

    void RemoveFromMap(int x, int y)
    {
        foreach (var layer in Enum.GetValues<MapTileLayerID>()) m_mapData[layer, x, y] = null;
    }
}
