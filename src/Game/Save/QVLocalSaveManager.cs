namespace Corvalis.Brambleton;

/// <summary>The saved games of before there was a database: a file for each record, in its compact form.</summary>
public sealed class QVLocalSaveManager(string saveDirectory)
{
    const string EXTENSION = ".txt";
    const string SUFFIX_TEMP = "_TEMP";
    const string SUFFIX_BACKUP = "_BACKUP";
    const string Done = "migrated";

    /// <summary>All there is, and those that were taken over long ago.</summary>
    public IEnumerable<string> Everything
    {
        get
        {
            string done = Path.Combine(saveDirectory, Done);
            return GetFiles(saveDirectory).Concat(Directory.Exists(done) ? GetFiles(done) : []);
        }
    }

    /// <summary>What there is, by the names of the records. A file that was being written counts only where there is no other.</summary>
    public Dictionary<string, byte[]> LoadAllBinaryData()
    {
        var data = new Dictionary<string, byte[]>();
        foreach (var file in GetFiles(saveDirectory).Order(StringComparer.Ordinal)) // the record itself comes before its twin
        {
            string name = Path.GetFileNameWithoutExtension(file);
            if (name.EndsWith(SUFFIX_BACKUP)) continue;
            if (name.EndsWith(SUFFIX_TEMP)) name = name[..^SUFFIX_TEMP.Length];
            if (!data.ContainsKey(name) && QVFileHandler.Read(file) is { } bytes) data[name] = bytes;
        }
        return data;
    }

    /// <summary>The player wants to lose them, those that were taken over long ago, too.</summary>
    public void DeleteAllBinaryFiles()
    {
        EngineLog.Notice("[Local Save] Deleting all saves.");
        QVFileHandler.Sweep([.. Everything], saveDirectory);
    }

    /// <summary>Takes a record's files out of the way. They are kept: the player may be glad of them one day.</summary>
    public void SetAside(string name)
    {
        var folder = Directory.CreateDirectory(Path.Combine(saveDirectory, Done)).FullName;
        foreach (var file in (string[])[PathOf(name), PathOf(name + SUFFIX_TEMP)])
            if (File.Exists(file)) File.Move(file, Path.Combine(folder, Path.GetFileName(file)), overwrite: true);
    }

    string PathOf(string name) => Path.Combine(saveDirectory, name + EXTENSION);

    /// <summary>Other things may lie there, too, such as a diary.</summary>
    static IEnumerable<string> GetFiles(string folder) => Directory.GetFiles(folder)
        .Where(static file => Path.GetExtension(file).Equals(EXTENSION, StringComparison.OrdinalIgnoreCase) && QVSaveLoad.TryMakeRecord(NameOf(file)) is not null && !IsText(file));

    /// <summary>Somebody's notes may be called like a record, but no text has a 0 in it, and every record has.</summary>
    static bool IsText(string file) => QVFileHandler.Read(file) is { Length: > 0 } bytes && !bytes.Contains((byte)0);

    static string NameOf(string file) => Path.GetFileNameWithoutExtension(file).Replace(SUFFIX_TEMP, "").Replace(SUFFIX_BACKUP, "");
}
