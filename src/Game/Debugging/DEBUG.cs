namespace Corvalis.Brambleton;

/// <summary>Lines for developers, and the switches that turn them on.</summary>
public static partial class DEBUG
{
    [NotBuilt]
    public static void Log(string message) { }

    [NotBuilt]
    public static void LogWarning(string message) { }

    public static void LogError(string message) => EngineLog.Error(message);
}
