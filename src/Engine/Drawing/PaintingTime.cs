using System.Diagnostics;

namespace Corvalis.Brambleton.Engine;

/// <summary>What is new on the screen has to be painted first, and that takes long. Where somebody plays, some of it comes a frame later, so that none waits for all.</summary>
public static class PaintingTime
{
    /// <summary>The game's own step counts, too.</summary>
    const double MostInFrame = 8;

    /// <summary>However long that was, the board and the interface get on a little, each from the first that asks.</summary>
    const double LeastForEach = 1;

    static long _frame;
    static long? _start;

    /// <summary>Off for pictures that have to be whole.</summary>
    public static bool IsShort { get; set; }

    /// <summary>Whether this frame has painted long enough.</summary>
    public static bool IsOver => IsShort && MillisecondsSince(_frame) > MostInFrame && MillisecondsSince(_start ??= Stopwatch.GetTimestamp()) > LeastForEach;

    internal static void BeginFrame() => _frame = Stopwatch.GetTimestamp();

    internal static void Begin() => _start = null;

    static double MillisecondsSince(long start) => Stopwatch.GetElapsedTime(start).TotalMilliseconds;
}
