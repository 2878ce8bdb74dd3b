namespace Corvalis.Brambleton.Offline;

/// <summary>Writes files that are never half written, whatever happens meanwhile.</summary>
static class WholeFile
{
    public static void Write(string path, string text)
    {
        string unfinished = path + ".new";
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(unfinished, text);
        File.Move(unfinished, path, overwrite: true);
    }
}
