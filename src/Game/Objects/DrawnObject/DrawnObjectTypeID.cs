namespace Corvalis.Brambleton;

/// <summary>What kind of record the island keeps of an object. Saved by number.</summary>
public enum DrawnObjectTypeID
{
    Normal,
    Build,
    Obstacle,
    Castle,
    Mine,
    Worker,
}
