namespace Corvalis.Brambleton;

/// <summary>Lines for developers, and the switches that turn them on. Players see none of it.</summary>
public static partial class DEBUG
{
    /// <summary>Whether this program was built for developers.</summary>
    public static bool IsDevelopmentBuild { get; set; } =
#if DEBUG
        true;
#else
        false;
#endif

    /// <summary>For what is worth a line only while somebody looks for a mistake.</summary>
    public static void Log(string message)
    {
        if (IsDevelopmentBuild && PrintDebugLogMessages) EngineLog.Notice(message);
    }

    public static void LogWarning(string message) => Log(message);

    public static void LogError(string message)
    {
        if (IsDevelopmentBuild) EngineLog.Error(message);
    }

    public static void LogFormat(string format, params object?[] args)
    {
        if (IsDevelopmentBuild) EngineLog.Notice(string.Format(format, args));
    }

    /// <summary>Takes trace lines that nobody wants to see any more.</summary>
    public static void LogX(string message) { }
}
