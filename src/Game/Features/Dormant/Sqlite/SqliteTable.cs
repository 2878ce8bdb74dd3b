/*
 * Describes one table, turns that into its CREATE command, and checks rows and keys against it.
 * The key stands both in primaryKey and as the first of fields, and the copying and the command
 * rely on that.
 */
using static Corvalis.Brambleton.SqliteUtilities;

namespace Corvalis.Brambleton;

/// <summary>How a table looks: its columns, and first among them the primary key.</summary>
public sealed class SqliteTable(string tableName, string keyName, SqliteFieldType keyType)
{
    public readonly string name = tableName;
    public readonly SqliteField primaryKey = new(keyName, keyType);
    public readonly List<SqliteField> fields = [new(keyName, keyType)];

    /// <summary>
    /// The chained constructor has already put the key into fields, so the first one is skipped
    /// lest it appear twice.
    /// </summary>
    public SqliteTable(SqliteTable other) : this(other.name, other.primaryKey.name, other.primaryKey.type) =>
        fields.AddRange(other.fields.Skip(1));

    public void AddField(string column, SqliteFieldType type) => fields.Add(new(column, type));

    public SqliteField? GetField(string column) => fields.Find(field => field.name == column);

    public string GetCreateCommand()
    {
        // Key id of type Int and field score of type Float give ('id' INTEGER PRIMARY KEY, 'score'
        // REAL NOT NULL). The key is left out here because the line below writes it.
        var others = fields.Where(field => field.name != primaryKey.name).Select(field => $", '{Checked(field.name)}' {NativeTypeOf(field.type)} NOT NULL");
        return $"CREATE TABLE IF NOT EXISTS '{Checked(name)}' ('{Checked(primaryKey.name)}' {NativeTypeOf(primaryKey.type)} PRIMARY KEY{string.Concat(others)});";
    }

    /// <returns>What is wrong with a row; null if nothing is.</returns>
    public string? ValidateSchema(IEnumerable<SqliteField?> row) => row.Select(TroubleWith).FirstOrDefault(trouble => trouble is not null);

    /// <returns>What is wrong with a key; null if nothing is.</returns>
    public string? ValidatePrimaryKey(SqliteField key)
    {
        if (key.name != primaryKey.name)
            return $"[SQLITE] schema validation failed in table {name}: index {key.name} does not match primary key {primaryKey.name}";
        return key.type == primaryKey.type ? null
            : $"[SQLITE] schema validation failed in table {name}: index type {key.type} does not match primary key type {primaryKey.type}";
    }

    /// <summary>
    /// Checks one field by its exact name and its type. Columns that a row lacks go unnoticed,
    /// since only the given fields are looked at.
    /// </summary>
    string? TroubleWith(SqliteField? field)
    {
        if (field is null) return $"[SQLITE] schema validation failed in table {name}";
        if (GetField(field.name) is not { } column) return $"[SQLITE] schema validation failed in table {name}: field {field.name} not found";
        return field.type == column.type ? null
            : $"[SQLITE] type {field.type} for field {field.name} in table {name} does not match expected type {column.type}";
    }
}
