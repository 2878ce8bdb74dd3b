namespace Corvalis.Brambleton;

/// <summary>How long it lasts, for the panels whose events are still to come.</summary>
static class SampleEvent
{
    public static long SecondsLeft() => 2 * 86400 + 5 * 3600;
}
