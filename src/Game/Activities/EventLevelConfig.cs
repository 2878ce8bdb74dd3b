namespace Corvalis.Brambleton;

/// <summary>When levels of events are open, and for whom.</summary>
public static partial class EventLevelConfig
{
    [NotBuilt]
    public static bool CheckEventOpened() => false;

    [NotBuilt]
    public static void RequestConfig() { }
}
