/*
 * Translates names between old and new through two dictionaries, one for each direction, both
 * filled from the same sheet by LoadFileNames. Until Init has run, each lookup gives back the name
 * it was asked for.
 */
namespace Corvalis.Brambleton;

/// <summary>Names that templates and levels had once, and have now. Files and sheets keep the old ones.</summary>
public sealed class UGameFileNames
{
    public const string Sheet = "FGameNameDict";
    public const string OldNameColumn = "OldName";
    public const string NewNameColumn = "NewName";

    readonly Dictionary<string, string> GameNewFileNameDict = [];
    readonly Dictionary<string, string> GameOldFileNameDict = [];

    public static UGameFileNames Instance { get; private set; } = new();

    public static void Init() => Instance.LoadFileNames();

    public void LoadFileNames()
    {
        GameNewFileNameDict.Clear();
        foreach (var row in new ExcelTextDatabase(Sheet).Rows)
        {
            var (oldName, newName) = (row[OldNameColumn].String, row[NewNameColumn].String);
            // The indexer overwrites, so of several rows with the same old name the last one
            // counts.
            GameNewFileNameDict[oldName] = newName;
            GameOldFileNameDict[newName] = oldName;
        }
    }

    public string GetOldName(string newName) => GameOldFileNameDict.GetValueOrDefault(newName, newName);

    public string GetNewName(string oldName) => GameNewFileNameDict.GetValueOrDefault(oldName, oldName);

    /// <summary>
    /// Looks at old names only: a name that stands just in the new column gives false.
    /// </summary>
    public bool ContainsName(string oldName) => GameNewFileNameDict.ContainsKey(oldName);
}
