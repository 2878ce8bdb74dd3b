using static Corvalis.Brambleton.SqliteUtilities;

namespace Corvalis.Brambleton;

/// <summary>Which rows of a table are wanted, and in which order.</summary>
public sealed class SqliteQuery(string table)
{
    public string tableName = table;
    public string orderByFieldName = "";
    public SqliteOrderType orderType;

    /// <summary>The most rows; 0 for all.</summary>
    public int limit;

    /// <summary>Goes into the command as it stands, so it may hold nothing from outside the program.</summary>
    public string? condition;

    public string GetCommandText()
    {
        var where = string.IsNullOrEmpty(condition) ? "" : $" WHERE {condition}";
        var order = orderByFieldName == "" ? "" : $" ORDER BY {Checked(orderByFieldName)} {(orderType == SqliteOrderType.Descending ? "DESC" : "ASC")}";
        return $"SELECT * FROM {Checked(tableName)}{where}{order}{(limit > 0 ? $" LIMIT {limit}" : "")};";
    }
}
