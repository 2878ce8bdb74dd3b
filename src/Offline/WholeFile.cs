using System.Text;

namespace Corvalis.Brambleton.Offline;

/// <summary>Writes files that are never half written, whatever happens meanwhile.</summary>
static class WholeFile
{
    /// <param name="isPrecious">It is on the disk when this returns, which takes longer than a frame has.</param>
    public static void Write(string path, string text, bool isPrecious = false)
    {
        string unfinished = $"{path}.{Guid.NewGuid():N}"; // another machine may write the same one
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        try
        {
            using (var file = new FileStream(unfinished, FileMode.Create))
            {
                file.Write(Encoding.UTF8.GetBytes(text));
                file.Flush(isPrecious);
            }
            File.Move(unfinished, path, overwrite: true);
        }
        catch
        {
            File.Delete(unfinished); // a full disk has no room for crumbs
            throw;
        }
    }
}
