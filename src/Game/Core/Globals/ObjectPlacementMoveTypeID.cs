namespace Corvalis.Brambleton;

/// <summary>How an object gets to its place.</summary>
public enum ObjectPlacementMoveTypeID
{
    /// <summary>It flies.</summary>
    Swoop,

    /// <summary>It is there at once.</summary>
    Jump,
}
