/*
 * Owns one SQLite connection and runs every command over it. The constructor opens the file and
 * creates the tables of the schema; after that QueryTable reads and the writing methods change
 * rows, both only while the connection is open. Run and Read get their commands from Command,
 * which binds values as parameters, and dispose of them after use.
 */
using System.Data;
using Microsoft.Data.Sqlite;

namespace Corvalis.Brambleton;

/// <summary>A database file with tables of a given look. One thread at a time may use it.</summary>
public sealed partial class SqliteDatabase : IDisposable
{
    readonly string _folder;
    readonly SqliteSchema _schema;
    SqliteConnection? _connection;
    /// <summary>
    /// Outlives closing and reopening the connection, and later writes don't show in it.
    /// </summary>
    SqliteQueryResult? _queryResult;

    /// <exception cref="SqliteException">The file can't be used.</exception>
    public SqliteDatabase(string folder, SqliteSchema schema)
    {
        _folder = folder;
        // A copy, so tables or columns that the caller adds later don't change what rows are
        // checked against.
        _schema = new(schema);
        try
        {
            OpenConnection();
            CreateSchema();
        }
        catch
        {
            // A constructor that throws hands out no object, so nobody else could close the
            // connection.
            Dispose();
            throw;
        }
    }

    /// <summary>Whether rows are compared with the schema before they are written.</summary>
    public static bool EnableSchemaValidation { get; set; }

    public SqliteConnection? Connection => _connection;

    public bool IsConnectionOpen => GetConnectionState() != ConnectionState.Closed;

    public ConnectionState GetConnectionState() => _connection?.State ?? ConnectionState.Closed;

    public void OpenConnection()
    {
        CloseConnectionImmediately();
        // Stored before it is opened, so that Dispose can reach it even if Open throws.
        _connection = SqliteUtilities.ConnectionTo(SqliteUtilities.GetPathToDatabaseFile(_folder, _schema.databaseName));
        _connection.Open();
        EngineLog.Notice($"[SQLITE] opened connection to database: {SqliteUtilities.GetConnectionString(_folder, _schema.databaseName)}");
    }

    /// <returns>Whether there was anything to close.</returns>
    public bool TryCloseConnection()
    {
        bool wasOpen = IsConnectionOpen;
        CloseConnectionImmediately();
        return wasOpen;
    }

    /// <summary>
    /// May be called repeatedly, as the second call finds null and does nothing.
    /// </summary>
    public void CloseConnectionImmediately()
    {
        _connection?.Dispose();
        _connection = null;
    }

    public void Dispose() => CloseConnectionImmediately();

    /// <summary>Reads once: every later query gets the first one's result.</summary>
    /// <returns>Null if the connection is closed.</returns>
    public SqliteQueryResult? QueryTable(SqliteQuery query) => IsConnectionOpen ? _queryResult ??= Read(query) : null;

    void CreateSchema()
    {
        // The commands say IF NOT EXISTS, so a table already in the file stays as it is, even if
        // its columns differ from the schema.
        foreach (var command in _schema.GetCreateCommands()) Run(command);
    }

    SqliteQueryResult Read(SqliteQuery query)
    {
        var result = new SqliteQueryResult();
        using var command = Command(query.GetCommandText());
        using var reader = command.ExecuteReader();
        while (reader.Read())
        {
            var row = new SqliteQueryResultRow();
            // The key has a name and a type but no value. Records compare by content, so a cell is
            // found with new SqliteField(name, type), and the type must match too. An SQL NULL
            // arrives as DBNull.Value.
            for (int i = 0; i < reader.FieldCount; i++) row.fields[new(reader.GetName(i), reader.GetDataTypeName(i))] = reader.GetValue(i);
            result.rows.Add(row);
        }
        return result;
    }

    int Run(string sql, params IEnumerable<SqliteField> values)
    {
        using var command = Command(sql, values);
        return command.ExecuteNonQuery();
    }

    SqliteCommand Command(string sql, params IEnumerable<SqliteField> values)
    {
        var command = _connection!.CreateCommand();
        command.CommandText = sql;
        // The name must be the one after the @ in the text. A null reference isn't accepted as a
        // parameter's value, so DBNull.Value stands for NULL.
        foreach (var field in values) command.Parameters.AddWithValue($"@{field.name}", field.value ?? DBNull.Value);
        return command;
    }
}
