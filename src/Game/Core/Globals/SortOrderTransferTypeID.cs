namespace Corvalis.Brambleton;

/// <summary>What becomes of an object's drawing orders when it moves to another layer.</summary>
public enum SortOrderTransferTypeID
{
    LeaveAlone,
    RemapTo1AsMinimum,
    CollapseToZ,
}
