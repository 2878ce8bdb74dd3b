using Microsoft.Data.Sqlite;

namespace Corvalis.Brambleton.Tests;

/// <summary>Another program, such as a backup, that looks at saved games until it has seen enough.</summary>
sealed class ReadingProgram : IDisposable
{
    readonly SqliteConnection _connection;

    public ReadingProgram(string path)
    {
        _connection = new($"Data Source={path};Pooling=False;Mode=ReadOnly");
        _connection.Open();
        using var command = _connection.CreateCommand();
        command.CommandText = "BEGIN; SELECT count(*) FROM preferences";
        command.ExecuteScalar();
    }

    public void Dispose() => _connection.Dispose();
}
