namespace Corvalis.Brambleton;

/// <summary>Where the things that wait at home were won. Saved by number.</summary>
public enum BringHomeFromType
{
    Level,
    DemonIsland,
}
