namespace Corvalis.Brambleton;

/// <summary>How a buff ends. Saved by name.</summary>
public enum BuffTimeTypeID
{
    None,
    Forever,
    TimeEnd,
    NumberOfTimes,
}
