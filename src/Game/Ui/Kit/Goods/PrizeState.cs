namespace Corvalis.Brambleton;

/// <summary>How near a prize is.</summary>
public enum PrizeState
{
    /// <summary>Still to come.</summary>
    Coming,

    /// <summary>Waits for a tap.</summary>
    Ready,
    Taken,

    /// <summary>Something else has to be had first.</summary>
    Locked,

    /// <summary>Its day has gone by.</summary>
    Missed,
}
