using System.Runtime.InteropServices;

namespace Corvalis.Brambleton;

/// <summary>Files of which there may be only one, whoever brings it first.</summary>
static partial class NewFile
{
    /// <exception cref="IOException">There is one already.</exception>
    public static void Place(string file, string path)
    {
        // Only Windows looks and moves in one step; elsewhere, File.Move would replace what has come in between. A disk without links has to live with that.
        if (OperatingSystem.IsWindows() || Link(file, path) != 0) File.Move(file, path);
        else File.Delete(file);
    }

    [LibraryImport("libc", EntryPoint = "link", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Link(string file, string path);
}
