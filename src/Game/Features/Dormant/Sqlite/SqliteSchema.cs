/*
 * Names a database and lists its tables, from which SqliteDatabase takes its CREATE commands and
 * its checks.
 */
namespace Corvalis.Brambleton;

/// <summary>The tables that a database is to have.</summary>
public sealed class SqliteSchema(string name = "", params IEnumerable<SqliteTable> firstTables)
{
    public readonly string databaseName = name;
    public readonly List<SqliteTable> tables = [.. firstTables];

    /// <summary>
    /// Copies each table too, so that adding fields to the original leaves the copy alone.
    /// </summary>
    public SqliteSchema(SqliteSchema other) : this(other.databaseName, other.tables.Select(table => new SqliteTable(table))) { }

    public void AddTable(SqliteTable table) => tables.Add(table);

    public SqliteTable? GetTable(string name) => tables.Find(table => table.name == name);

    public IEnumerable<string> GetCreateCommands() => tables.Select(table => table.GetCreateCommand());
}
