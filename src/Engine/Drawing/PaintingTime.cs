using System.Diagnostics;

namespace Corvalis.Brambleton.Engine;

/// <summary>What is new on the screen has to be painted first, and that takes long. Where somebody plays, some of it comes a frame later, so that none waits for all.</summary>
public static class PaintingTime
{
    const double MostMilliseconds = 6;

    static long _start;

    /// <summary>Off for pictures that have to be whole.</summary>
    public static bool IsShort { get; set; }

    /// <summary>Whether this frame has painted long enough.</summary>
    public static bool IsOver => IsShort && Stopwatch.GetElapsedTime(_start).TotalMilliseconds > MostMilliseconds;

    internal static void Begin() => _start = Stopwatch.GetTimestamp();
}
