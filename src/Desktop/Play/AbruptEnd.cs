using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Corvalis.Brambleton.Desktop;

/// <summary>Ends the program as a power cut does: nothing is saved or tidied up.</summary>
static partial class AbruptEnd
{
    public static void Come()
    {
        if (OperatingSystem.IsWindows()) Process.GetCurrentProcess().Kill();
        else Exit(0);
    }

    [LibraryImport("libc", EntryPoint = "_exit")]
    private static partial void Exit(int code);
}
