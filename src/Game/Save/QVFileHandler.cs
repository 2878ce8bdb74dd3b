namespace Corvalis.Brambleton;

/// <summary>Files for those who can do without them: what fails is logged, and the answer is false or null.</summary>
public static class QVFileHandler
{
    /// <summary>Where the player's files lie; empty while nothing is kept.</summary>
    public static string PersistentPath { get; set; } = "";

    /// <summary>What came from a server lies there, and can be fetched again.</summary>
    public static string Downloads => Path.Combine(PersistentPath, "Downloads");

    public static bool Exists(string path) => File.Exists(path);

    public static bool ExistsFolder(string folder) => Directory.Exists(folder);

    /// <summary>Makes all folders on the way, too.</summary>
    public static void CreateFolder(string folder) => Directory.CreateDirectory(folder);

    public static byte[]? Read(string path)
    {
        byte[]? bytes = null;
        Try(() => bytes = File.ReadAllBytes(path));
        return bytes;
    }

    public static bool Write(string path, byte[] bytes) => Try(() => File.WriteAllBytes(path, bytes));

    /// <returns>True also if there was no such file.</returns>
    public static bool Delete(string path) => Try(() => File.Delete(path));

    /// <summary>Whether no other program has a file open, or one in a folder. Some systems delete nothing that is.</summary>
    public static bool IsFree(string path)
    {
        try
        {
            string[] files = ExistsFolder(path) ? Directory.GetFiles(path, "*", SearchOption.AllDirectories) : Exists(path) ? [path] : [];
            foreach (string file in files) File.Open(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None).Dispose();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Notice($"Another program has something of this open: {Path.GetFileName(path)}");
            return false;
        }
    }

    /// <summary>Deletes it with all that is in it.</summary>
    public static void DeleteFolder(string folder) => Try(() =>
    {
        if (ExistsFolder(folder)) Directory.Delete(folder, recursive: true);
    });

    public static void ForgetDownloads()
    {
        if (PersistentPath != "") DeleteFolder(Downloads);
    }

    static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error(e.ToString());
            return false;
        }
    }
}
