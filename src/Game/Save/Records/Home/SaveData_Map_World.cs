using static Corvalis.Brambleton.SyncData_WorldMap;

namespace Corvalis.Brambleton;

public static class SyncData_WorldMap
{
    public enum Keys
    {
        Camera, MostRecentLevel, LevelMetadata, YawnsInBed,
    }
}

/// <summary>The map of the world as the player left it.</summary>
public sealed class SaveData_Map_World : SaveRecord<SaveData_Map_World>
{
    public SaveData_Camera? m_cameraData;
    public string? m_mostRecentLevelID;

    /// <summary>The levels whose Yawns the player has seen to bed.</summary>
    public List<string>? m_yawnsInBed;

    protected override RecordTable<SaveData_Map_World> Table => _table;

    static readonly RecordTable<SaveData_Map_World> _table = new RecordTable<SaveData_Map_World>(format: 1)
        .Field(Keys.Camera, r => ref r.m_cameraData)
        .Field(Keys.MostRecentLevel, r => ref r.m_mostRecentLevelID)
        .Marker(Keys.LevelMetadata)
        .Field(Keys.YawnsInBed, r => ref r.m_yawnsInBed, FieldForms.PlainTexts, since: TextOnly, omitNull: true);
}
