namespace Corvalis.Brambleton;

/// <summary>Which sleeping cells a search is after.</summary>
public enum DeadCellSearchID
{
    Any,

    /// <summary>Not those that have had enough daylight and are just waking up.</summary>
    NeedsHealing,
}
