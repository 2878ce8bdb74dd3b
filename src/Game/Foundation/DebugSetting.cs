namespace Corvalis.Brambleton;

/// <summary>What developers set for a whole run. Players' builds have none, so everything reads as off there.</summary>
public sealed class DebugSetting : Component
{
    const int MostFrames = 3;

    /// <summary>The runtime writes it where it knows no line.</summary>
    const string UnknownPlace = "[0x00000] in <00000000000000000000000000000000>";

    public DebugSetting() => Instance = this;

    public static DebugSetting? Instance { get; private set; }

    public bool DebugGuideFlag { get; set; }
    public bool DebugShowFPS
    {
        get => FPSCounterMB.IsShown;
        set
        {
            if (value != DebugShowFPS) FPSCounterMB.Toggle();
        }
    }

    public bool DebugTestGUide { get; set; }
    public bool DebugPayAllPass { get; set; } = true;

    /// <summary>Whether something is set; without settings, nothing is.</summary>
    public static bool Has(Func<DebugSetting, bool> setting) => Instance && setting(Instance);

    public static void LogError(string message) => EngineLog.Error(message);

    /// <summary>Reports what was caught, to the publisher, too.</summary>
    public static void LogError(Exception exception, string message)
    {
        string stack = string.Concat((exception.StackTrace ?? "").Split(UnknownPlace, StringSplitOptions.RemoveEmptyEntries).Take(MostFrames));
        string line = $"message:{message} uid:unkonw e:{exception.Message} stack:{stack}";
        EngineLog.Error(line);
        VantorSdk.LogError(line);
    }
}
