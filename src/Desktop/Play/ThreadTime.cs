using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Corvalis.Brambleton.Desktop;

/// <summary>Work of this thread alone, so that neither other programs nor a drawing processor count. Only Linux tells; elsewhere it is the time on the wall.</summary>
static partial class ThreadTime
{
    const int ThreadClock = 3;

    /// <returns>Milliseconds.</returns>
    public static double Of(Action work)
    {
        double start = Now;
        work();
        return Now - start;
    }

    static double Now => OperatingSystem.IsLinux() && GetTime(ThreadClock, out var now) == 0
        ? now.Seconds * 1e3 + now.Nanoseconds / 1e6
        : Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency;

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out Time time);

    struct Time
    {
        public long Seconds;
        public long Nanoseconds;
    }
}
