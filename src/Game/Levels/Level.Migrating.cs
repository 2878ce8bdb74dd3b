namespace Corvalis.Brambleton;

/// <remarks>The home camp was smaller once: new land was added on the side where y begins.</remarks>
public sealed partial class Level
{
    const int HeightOfOldHome = 25;

    /// <summary>From this version on, a finished goal at home waits until its reward is claimed.</summary>
    const int LastVersionWithoutClaims = 13;

    /// <summary>Moves all that is saved of a small home to its place on today's map.</summary>
    void MigrateCampForPremiumLand()
    {
        var save = SaveData_Level.CurrentLoadedData;
        int added = mapData.m_heightInCells - HeightOfOldHome;
        if (!IsHomeLevel() || added <= 0 || save?.m_boardData is not { m_fogMapData.m_fogGroupIDMap: [{ Length: HeightOfOldHome }, ..] fog } land) return;

        for (int x = 0; x < fog.Length; x++)
            fog[x] = [.. Enumerable.Range(0, added).Select(y => mapData[MapTileLayerID.Fog, x, y]?.FogGroup ?? FogGroupID.NONE), .. fog[x]];
        foreach (var cell in land.m_cellsData ?? []) cell.m_yIndex += added;
        var way = Board.MapGridToWorld(0, added) - Board.MapGridToWorld(0, 0);
        foreach (var it in save.m_drawnObjectsData ?? []) it.m_position += new Vector3(way, 0);
        EngineLog.Notice("Migrated old camp data for premium land");
    }

    /// <summary>What was finished before there were claims was paid for then.</summary>
    void MigrateFinishedGoals(List<SaveData_Goal> goals)
    {
        if (!Data.IsAHomeArea || LocalDB.GetLastVersionCode() is < 1 or > LastVersionWithoutClaims) return;
        foreach (var goal in goals) goal.m_received |= goal.m_completed;
    }
}
