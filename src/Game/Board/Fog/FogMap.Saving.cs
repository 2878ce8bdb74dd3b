namespace Corvalis.Brambleton;

public sealed partial class FogMap
{
    /// <summary>Of these, a part was gone already when the game ended.</summary>
    readonly HashSet<FogGroupID> _begun = [];

    public bool HasBegunToLift(FogGroupID group) => _begun.Contains(group);

    public SaveData_FogMap GetSaveDataObject() => new() { m_fogGroupIDMap = [.. m_fogMap.Select(column => (FogGroupID[])column.Clone())] };

    /// <summary>Fog that the player has lifted stays away. Where the save knows no cell, the map is right.</summary>
    public void InitFromSave(SaveData_FogMap saved, bool[][] savedCells)
    {
        var groups = saved.m_fogGroupIDMap;
        for (int x = 0; x < m_fogMap.Length && x < groups.Length; x++)
            for (int y = 0; y < m_fogMap[x].Length && y < groups[x].Length; y++)
                if (savedCells[x][y] && groups[x][y] == FogGroupID.NONE)
                {
                    _begun.Add(m_fogMap[x][y]);
                    m_fogMap[x][y] = FogGroupID.NONE;
                }
    }
}
