namespace Corvalis.Brambleton;

/// <summary>Tells the publisher what players do.</summary>
public static partial class QVAnalyticsHelper
{
    [NotBuilt]
    public static void FirebaseTrackEvent(string eventName, Dictionary<string, object>? values = null) { }
}
