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

    /// <summary>Its title, in the player's language.</summary>
    [NotBuilt]
    public string EventName => "";

    /// <summary>The template of what lies behind its land; empty if it brings nothing.</summary>
    [NotBuilt]
    public string GetEventBackdropSpriteName() => "";
}
