namespace Corvalis.Brambleton;

/// <summary>An event that the publisher has started from afar.</summary>
public sealed partial class QVEventDefinition
{
    [NotBuilt]
    public string GetLevelId() => "";

    [NotBuilt]
    public EventState GetEventState() => EventState.Finished;
}
