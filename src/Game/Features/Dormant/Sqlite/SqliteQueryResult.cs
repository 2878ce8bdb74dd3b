/*
 * Holds the rows of a query in the order the reader gave them.
 */
namespace Corvalis.Brambleton;

public sealed class SqliteQueryResult
{
    public readonly List<SqliteQueryResultRow> rows = [];
}
