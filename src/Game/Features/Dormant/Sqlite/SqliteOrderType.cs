/*
 * Decides between ASC and DESC in SqliteQuery.GetCommandText; Ascending is the default.
 */
namespace Corvalis.Brambleton;

public enum SqliteOrderType
{
    Ascending, Descending,
}
