using Microsoft.Data.Sqlite;

namespace Corvalis.Brambleton;

/// <summary>Where databases lie, and how they are opened.</summary>
public static class SqliteUtilities
{
    const string Extension = ".db";

    static readonly string[] Companions = ["", "-journal", "-wal", "-shm"];

    public static string GetPathToDatabaseFile(string folder, string name) => Path.Combine(folder, Checked(name) + Extension);

    public static string GetConnectionString(string folder, string name) => "URI=file:" + GetPathToDatabaseFile(folder, name);

    public static string GetSqliteVersion() => SQLitePCL.raw.sqlite3_libversion().utf8_to_string();

    /// <summary>Deletes a database that nobody has open, with all that SQLite has left beside it.</summary>
    public static void DeleteDatabaseFile(string folder, string name)
    {
        var path = GetPathToDatabaseFile(folder, name);
        EngineLog.Notice((File.Exists(path) ? "[SQLITE] deleted database file: " : "[SQLITE] database file does not exist: ") + path);
        foreach (var companion in Companions) File.Delete(path + companion);
    }

    /// <summary>A connection that gives the file free when it closes, and doesn't wait long for others.</summary>
    internal static SqliteConnection ConnectionTo(string path) =>
        new(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 }.ToString());

    /// <summary>Names can't be parameters of a command, so they have to be plain.</summary>
    /// <exception cref="ArgumentException">The name has more than letters, digits and underscores.</exception>
    internal static string Checked(string name) =>
        name != "" && !char.IsAsciiDigit(name[0]) && name.All(unit => char.IsAsciiLetterOrDigit(unit) || unit == '_') ? name
        : throw new ArgumentException($"'{name}' can't be the name of a database, a table or a column.");

    internal static string NativeTypeOf(SqliteFieldType type) => type switch
    {
        SqliteFieldType.Int => "INTEGER",
        SqliteFieldType.Float => "REAL",
        SqliteFieldType.String => "TEXT",
        _ => Undefined(type, "UNDEFINED"),
    };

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
