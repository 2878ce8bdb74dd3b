using System.Diagnostics;

namespace Corvalis.Brambleton.Tests;

/// <summary>A disk of its own that can be full. Only who may mount one has it; for others, the test is skipped.</summary>
sealed class SmallDisk : IDisposable
{
    readonly TemporaryFolder _folder = new();
    readonly string _rest;

    public SmallDisk()
    {
        _rest = _folder.File("rest");
        if (OperatingSystem.IsLinux() && Run("mount", "-t", "tmpfs", "-o", "size=32m", "tmpfs", _folder.Path)) return;
        _folder.Dispose();
        Assert.Skip("Nobody may mount a disk here.");
    }

    public string File(string name) => _folder.File(name);

    /// <param name="room">The kilobytes that are left.</param>
    public void Fill(int room) => System.IO.File.WriteAllBytes(_rest, new byte[new DriveInfo(_folder.Path).AvailableFreeSpace - room * 1024]);

    public void Clear() => System.IO.File.Delete(_rest);

    public void Dispose()
    {
        Run("umount", _folder.Path);
        _folder.Dispose();
    }

    static bool Run(string program, params string[] arguments)
    {
        using var run = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardError = true })!;
        run.StandardError.ReadToEnd();
        run.WaitForExit();
        return run.ExitCode == 0;
    }
}
