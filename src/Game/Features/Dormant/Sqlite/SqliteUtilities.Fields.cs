/*
 * Translates between field types and SQLite's type names, and deletes a database along with its
 * side files. The two translations mirror each other and must be changed together.
 */
namespace Corvalis.Brambleton;

/// <remarks>What fields hold, and what belongs to a database.</remarks>
public static partial class SqliteUtilities
{
    /// <summary>
    /// Endings of SQLite's rollback journal, write-ahead log and shared-memory index. A journal
    /// left behind could be applied to a new database of the same name.
    /// </summary>
    static readonly string[] Companions = ["", "-journal", "-wal", "-shm"];

    public static string GetConnectionString(string folder, string name) => "URI=file:" + GetPathToDatabaseFile(folder, name);

    public static string GetSqliteVersion() => SQLitePCL.raw.sqlite3_libversion().utf8_to_string();

    /// <summary>Deletes a database that nobody has open, with all that SQLite has left beside it.</summary>
    public static void DeleteDatabaseFile(string folder, string name)
    {
        var path = GetPathToDatabaseFile(folder, name);
        EngineLog.Notice((File.Exists(path) ? "[SQLITE] deleted database file: " : "[SQLITE] database file does not exist: ") + path);
        // File.Delete passes over a file that doesn't exist, so side files needn't be looked for
        // first.
        foreach (var companion in Companions) File.Delete(path + companion);
    }

    internal static string NativeTypeOf(SqliteFieldType type) => type switch
    {
        SqliteFieldType.Int => "INTEGER",
        SqliteFieldType.Float => "REAL",
        SqliteFieldType.String => "TEXT",
        _ => Undefined(type, "UNDEFINED"),
    };

    /// <summary>
    /// Compares exactly, so "integer" in small letters is logged and becomes Undefined.
    /// </summary>
    internal static SqliteFieldType FieldTypeOf(string nativeType) => nativeType switch
    {
        "INTEGER" => SqliteFieldType.Int,
        "REAL" => SqliteFieldType.Float,
        "TEXT" => SqliteFieldType.String,
        _ => Undefined(nativeType, SqliteFieldType.Undefined),
    };

    static T Undefined<T>(object type, T answer)
    {
        EngineLog.Error($"[SQLITE] Tried to get undefined SQLite field type={type}");
        return answer;
    }
}
