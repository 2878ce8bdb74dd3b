using System.Text;

namespace Corvalis.Brambleton.Offline;

/// <summary>Finds lines of ours in a text. Whoever has named a folder of his own may have had a file of that name there, and written into it himself.</summary>
/// <param name="isOurs">Letters beyond ASCII look odd to it.</param>
sealed class OwnLines(string path, Func<string, bool> isOurs)
{
    /// <summary>Whether there are any. Nobody misses an empty file.</summary>
    public bool Exist => File.Exists(path) && Read() is var lines && (Array.Exists(lines, new(isOurs)) || IsBlank(lines));

    /// <summary>The file goes with them, unless something else is in it. What can't be deleted can often still be emptied.</summary>
    /// <param name="share">How many of them go, the oldest first.</param>
    public void Delete(float share = 1)
    {
        if (!Exist) return;
        string[] lines = Read();
        int count = (int)(lines.Count(isOurs) * share);
        string[] others = [.. lines.Where(line => !isOurs(line) || count-- <= 0)];
        if (OperatingSystem.IsWindows()) File.SetAttributes(path, FileAttributes.Normal);
        if (!IsBlank(others) || !QVFileHandler.CanDelete(path)) File.WriteAllBytes(path, IsBlank(others) ? [] : Encoding.Latin1.GetBytes(string.Join('\n', others)));
        else File.Delete(path);
    }

    /// <summary>Each byte is a letter, so all of them come back as they were.</summary>
    string[] Read() => Encoding.Latin1.GetString(File.ReadAllBytes(path)).Split('\n');

    static bool IsBlank(string[] lines) => Array.TrueForAll(lines, string.IsNullOrWhiteSpace);
}
