namespace Corvalis.Brambleton;

/// <summary>Which blocks are reported as a fault when they don't lie on the board.</summary>
public enum OOBErrorTypeID
{
    SuppressErrors,
    ShowIfLowerLeftAnchorIsOOB,
    ShowIfAnyOOB,
    ShowIfOverNullCell,
}
