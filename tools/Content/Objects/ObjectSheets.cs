/*
 * Maps each sheet name to the columns of its kind of object, so that a column can be looked up by
 * sheet.
 */
namespace Corvalis.Brambleton.Content;

/// <summary>The sheets that kinds of objects are written to, each with its columns.</summary>
static class ObjectSheets
{
    /// <summary>
    /// ToDictionary throws on a repeated key, so no two kinds may share a sheet name.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, IEnumerable<string>> All =
        Set(MatchObjectDefinition.k_DataResourceFileNames, MatchObjectDefinition.Columns)
            .Concat(Set(MonsterDefinition.k_DataResourceFileNames, MonsterDefinition.Columns))
            .Concat(Set(EnemyDefinition.k_DataResourceFileNames, EnemyDefinition.Columns))
            .ToDictionary();

    /// <summary>
    /// A sheet that isn't listed here counts as having the column.
    /// </summary>
    public static bool HaveColumn(string sheet, string column) => !All.TryGetValue(sheet, out var columns) || columns.Contains(column);

    static IEnumerable<KeyValuePair<string, IEnumerable<string>>> Set(string[] sheets, IEnumerable<string> columns) =>
        sheets.Select(sheet => KeyValuePair.Create(sheet, columns));
}
