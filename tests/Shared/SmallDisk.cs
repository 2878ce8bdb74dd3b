using System.Diagnostics;

namespace Corvalis.Brambleton.Tests;

/// <summary>A disk of its own that can be full. Only who may mount one has it; for others, the test is skipped.</summary>
sealed class SmallDisk : IDisposable
{
    readonly string _path, _rest;

    /// <param name="path">The folder in which it is found; null for one that nobody else uses.</param>
    public SmallDisk(string? path = null)
    {
        _path = path is null ? Directory.CreateTempSubdirectory("brambleton-").FullName : Directory.CreateDirectory(path).FullName;
        _rest = File("rest");
        if (OperatingSystem.IsLinux() && Run("mount", "-t", "tmpfs", "-o", "size=32m", "tmpfs", _path)) return;
        Directory.Delete(_path);
        Assert.Skip("Nobody may mount a disk here.");
    }

    public string File(string name) => Path.Combine(_path, name);

    /// <param name="room">The kilobytes that are left.</param>
    public void Fill(int room) => System.IO.File.WriteAllBytes(_rest, new byte[new DriveInfo(_path).AvailableFreeSpace - room * 1024]);

    public void Clear() => System.IO.File.Delete(_rest);

    public void Dispose()
    {
        Run("umount", _path);
        Directory.Delete(_path, recursive: true);
    }

    static bool Run(string program, params string[] arguments)
    {
        using var run = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardError = true })!;
        run.StandardError.ReadToEnd();
        run.WaitForExit();
        return run.ExitCode == 0;
    }
}
