namespace Corvalis.Brambleton;

/// <summary>An event that the publisher has started from afar.</summary>
public sealed partial class QVEventDefinition
{
    public enum EventState
    {
        /// <summary>It is still to come.</summary>
        Countdown,
        Live,
        Finished,
    }

    [NotBuilt]
    public string GetLevelId() => "";

    [NotBuilt]
    public EventState GetEventState() => EventState.Finished;

    /// <summary>By which it is remembered.</summary>
    [NotBuilt]
    public string GetEventName() => "UNDEFINED";

    /// <summary>Below zero once it is over.</summary>
    [NotBuilt]
    public TimeSpan GetTimeUntilEventEnds() => TimeSpan.Zero;

    /// <summary>Its title, in the player's language.</summary>
    [NotBuilt]
    public string EventName => "";

    /// <summary>The template of what lies behind its land; empty if it brings nothing.</summary>
    [NotBuilt]
    public string GetEventBackdropSpriteName() => "";
}
