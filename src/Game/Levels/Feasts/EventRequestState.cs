namespace Corvalis.Brambleton;

/// <summary>What has become of the question when events or festivals take place.</summary>
public enum EventRequestState
{
    None,
    InProgress,
    Success,
    Failed,
}
