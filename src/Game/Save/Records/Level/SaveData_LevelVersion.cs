using static Corvalis.Brambleton.SyncData_LevelVersion;

namespace Corvalis.Brambleton;

public static class SyncData_LevelVersion
{
    public enum Keys
    {
        Version,
    }
}

/// <summary>The version of the map that a level was played on. In the compact form, it is how the level itself begins.</summary>
public sealed class SaveData_LevelVersion : SaveRecord<SaveData_LevelVersion>
{
    public int version;

    protected override RecordTable<SaveData_LevelVersion> Table => _table;

    static readonly RecordTable<SaveData_LevelVersion> _table = new RecordTable<SaveData_LevelVersion>(format: 5)
        .Field(Keys.Version, r => ref r.version, since: 5);
}
