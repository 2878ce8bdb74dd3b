/*
 * Writes and deletes rows after the same checks in the same order: an open connection, some data,
 * and a match with the schema if validation is on. Names enter the SQL text through Checked, while
 * values travel as parameters that Run binds. ReplaceRowsInTable calls ReplaceRowInTable for each
 * row inside one transaction, so the -1 of a single row is its sign to give up the whole batch.
 */
using Microsoft.Data.Sqlite;
using static Corvalis.Brambleton.SqliteUtilities;

namespace Corvalis.Brambleton;

/// <remarks>Nothing here throws: what fails is logged, and the answer is -1.</remarks>
public sealed partial class SqliteDatabase
{
    const int Failed = -1;

    /// <returns>1, the number of rows.</returns>
    public int ReplaceRowInTable(string table, IReadOnlyList<SqliteField>? row)
    {
        if (!IsConnectionOpen) return Fail($"[SQLITE] tried to replace row in table {table} but database connection is closed");
        if (row is null or []) return Fail($"[SQLITE] tried to replace row in table {table} but no data was provided");
        if (TroubleWith(table, it => it.ValidateSchema(row)) is { } trouble)
            return Fail($"[SQLITE] INSERT OR REPLACE single row failed -- validation error: {trouble}");
        // Declared outside the try so that the log can show it; it is still empty if the failure
        // comes before the text is built.
        string command = "";
        try
        {
            var names = row.Select(field => Checked(field.name)).ToList();
            command = $"INSERT OR REPLACE INTO {Checked(table)} ({string.Join(", ", names)}) VALUES (@{string.Join(", @", names)});";
            return Run(command, row);
        }
        catch (Exception e) when (e is SqliteException or ArgumentException or InvalidOperationException)
        {
            return Fail($"[SQLITE] INSERT command failed, reason={e.Message}, command={command}");
        }
    }

    /// <summary>Writes all rows or none.</summary>
    /// <returns>The number of rows.</returns>
    public int ReplaceRowsInTable(string table, IReadOnlyList<IReadOnlyList<SqliteField>>? rows)
    {
        if (!IsConnectionOpen) return Fail($"[SQLITE] tried to replace rows in table {table} but database connection is closed");
        if (rows is null or []) return Fail($"[SQLITE] tried to replace rows in table {table} but no data was provided");
        // All rows are checked before the transaction begins; the query is lazy and stops at the
        // first trouble.
        if (TroubleWith(table, it => rows.Select(it.ValidateSchema).FirstOrDefault(found => found is not null)) is { } trouble)
            return Fail($"[SQLITE] INSERT OR REPLACE multiple rows failed -- validation error: {trouble}");
        try
        {
            using var transaction = _connection!.BeginTransaction(); // rolls back unless it is committed
            // Any stops at the first row that fails, and returning before Commit disposes of the
            // transaction. The rows belong to it because CreateCommand gives each command the
            // connection's current transaction.
            if (rows.Any(row => ReplaceRowInTable(table, row) == Failed)) return Fail("[SQLITE] Transaction failed -- rolling back");
            transaction.Commit();
            return rows.Count;
        }
        catch (SqliteException e)
        {
            return Fail($"[SQLITE] INSERT OR REPLACE multiple rows failed with exception: {e.Message}");
        }
    }

    /// <returns>The number of rows that went: 0 or 1.</returns>
    public int DeleteRowInTable(string table, SqliteField key)
    {
        if (!IsConnectionOpen) return Fail($"[SQLITE] tried to delete rows in table {table} but database connection is closed");
        if (key.value is null) return Fail($"[SQLITE]  tried to delete rows in table {table} but no data was provided");
        if (TroubleWith(table, it => it.ValidatePrimaryKey(key)) is { } trouble)
            return Fail($"[SQLITE] DELETE command failed -- validation error: {trouble}");
        string command = "";
        try
        {
            command = $"DELETE FROM {Checked(table)} WHERE {Checked(key.name)} = @{key.name};";
            return Run(command, key);
        }
        catch (Exception e) when (e is SqliteException or ArgumentException or InvalidOperationException)
        {
            return Fail($"[SQLITE] DELETE command failed, reason='{e.Message}', command={command}");
        }
    }

    string? TroubleWith(string table, Func<SqliteTable, string?> validate)
    {
        // Null stands for no trouble, so with validation off even a table unknown to the schema
        // passes, and it is left to SQLite to refuse it.
        if (!EnableSchemaValidation) return null;
        return _schema.GetTable(table) is { } known ? validate(known)
            : $"[SQLITE] schema validation failed: table {table} not found in database {_schema.databaseName}";
    }

    /// <summary>
    /// Lets a caller log and leave in one return statement.
    /// </summary>
    static int Fail(string reason)
    {
        EngineLog.Error(reason);
        return Failed;
    }
}
