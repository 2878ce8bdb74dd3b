namespace Corvalis.Brambleton.Tests;

/// <summary>Files that somebody else has open. Windows shows them only to those who let him go on writing.</summary>
static class OpenFile
{
    public static byte[] Read(string path)
    {
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        return bytes;
    }
}
