namespace Corvalis.Brambleton;

/// <summary>Which of the places that fit is taken.</summary>
public enum CellProximitySearchTypeID
{
    /// <summary>Any within the radius.</summary>
    RandomFromAll,

    /// <summary>Any in the nearest ring that has one.</summary>
    PreferCloser,
}
