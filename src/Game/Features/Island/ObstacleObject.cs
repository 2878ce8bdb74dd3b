namespace Corvalis.Brambleton;

/// <summary>Something on the island that workers have to clear away.</summary>
public partial class ObstacleObject : DrawnObject
{
    /// <summary>It can't be moved, and the land around it sleeps as long as it is there.</summary>
    [NotBuilt]
    public bool IsNail => false;

    /// <summary>Whether nothing is left to clear.</summary>
    [NotBuilt]
    public bool ProgressEmpty => false;
}
