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
    public static bool Delete(string path) => Try(() =>
    {
        if (OperatingSystem.IsWindows() && Exists(path)) File.SetAttributes(path, FileAttributes.Normal); // it deletes nothing that is read-only
        File.Delete(path);
    });

    /// <summary>Whether a file can be deleted. On Windows, it can't while another program has it open; elsewhere, whoever may move it may delete it.</summary>
    public static bool CanDelete(string path)
    {
        try
        {
            if (OperatingSystem.IsWindows())
            {
                File.Open(path, FileMode.Open, FileAccess.Read, FileShare.None).Dispose();
                return true;
            }
            string aside = $"{path}.{Guid.NewGuid():N}";
            File.Move(path, aside, overwrite: true); // else it would copy what can't be moved
            File.Move(aside, path, overwrite: true);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Notice($"This can't be deleted: {Path.GetFileName(path)}");
            return !Exists(path);
        }
    }

    /// <summary>Deletes files, and the folders in which nothing else lies. One that can't go is empty, and tells nobody anything.</summary>
    /// <param name="roots">The folders that stay.</param>
    public static void Sweep(string[] files, params string[] roots)
    {
        foreach (string file in files) Delete(file);
        foreach (string folder in files.Select(static file => Path.GetDirectoryName(file)!).Distinct())
            for (string it = folder; Array.Exists(roots, root => it.StartsWith(Path.TrimEndingDirectorySeparator(root) + Path.DirectorySeparatorChar, StringComparison.Ordinal)) && TryDeleteEmpty(it);)
                it = Path.GetDirectoryName(it)!;
    }

    static bool TryDeleteEmpty(string folder)
    {
        try
        {
            Directory.Delete(folder);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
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
