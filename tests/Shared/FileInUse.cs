using System.Diagnostics;

namespace Corvalis.Brambleton.Tests;

/// <summary>Another program has a file open, so nobody deletes or changes it. Where others may do that all the same, the file is locked, for which one needs the right; without it, the test is skipped.</summary>
sealed class FileInUse : IDisposable
{
    readonly string _path;
    readonly FileStream? _open;

    public FileInUse(string path)
    {
        _path = path;
        if (OperatingSystem.IsWindows()) _open = new(path, FileMode.Open, FileAccess.Read, FileShare.Read);
        else if (!OperatingSystem.IsLinux() || !Lock("+i")) Assert.Skip("Nobody may lock a file here.");
    }

    public void Dispose()
    {
        _open?.Dispose();
        if (OperatingSystem.IsLinux()) Lock("-i");
    }

    bool Lock(string change)
    {
        using var run = Process.Start(new ProcessStartInfo("chattr", [change, _path]) { RedirectStandardError = true })!;
        run.StandardError.ReadToEnd();
        run.WaitForExit();
        return run.ExitCode == 0;
    }
}
