namespace Corvalis.Brambleton;

/// <summary>What a row has in each column.</summary>
public sealed class SqliteQueryResultRow
{
    public readonly Dictionary<SqliteField, object> fields = [];
}
