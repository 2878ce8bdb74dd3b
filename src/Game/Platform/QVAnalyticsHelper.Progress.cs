namespace Corvalis.Brambleton;

/// <remarks>How far players have got.</remarks>
public static partial class QVAnalyticsHelper
{
    /// <summary>Some fog begins to lift.</summary>
    [NotBuilt]
    public static void TrackOrrinEventUnlockFogArea() { }

    [NotBuilt]
    public static void TrackOrrinEventUnlockLevel(int index) { }
}
