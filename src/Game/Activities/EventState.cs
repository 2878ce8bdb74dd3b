namespace Corvalis.Brambleton;

public enum EventState
{
    /// <summary>It is still to come.</summary>
    Countdown,
    Live,
    Finished,
}
