namespace Corvalis.Brambleton.Engine;

/// <summary>Says which files the game consists of. With a hole in it, it would start all the same, and fail later and in many places.</summary>
public static class ResourceList
{
    public static string FileOf(string folder) => Path.Combine(folder, "files.txt");

    /// <summary>To be called when all resources are made.</summary>
    public static void Write(string folder)
    {
        File.Delete(FileOf(folder));
        var files = new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories).Select(file =>
            $"{file.Length} {Path.GetRelativePath(folder, file.FullName).Replace('\\', '/')}");
        string[] lines = [.. files.Order(StringComparer.Ordinal)]; // all of them before there is a list
        File.WriteAllLines(FileOf(folder), lines);
    }

    /// <exception cref="IOException">A file is missing, or has not the size that it was made with.</exception>
    public static void Check(string folder)
    {
        string list = FileOf(folder);
        if (!File.Exists(list)) throw new IOException($"The game's files are missing: they should lie in {folder}.");
        foreach (string line in File.ReadLines(list))
        {
            if (line.Split(' ', 2) is not [var length, var name]) throw new IOException($"The list of the game's files is damaged: {list}.");
            var file = new FileInfo(Path.Combine(folder, name));
            if (!file.Exists) throw new IOException($"A file of the game is missing: {file}.");
            if ($"{file.Length}" != length) throw new IOException($"A file of the game is damaged: {file}.");
        }
    }
}
