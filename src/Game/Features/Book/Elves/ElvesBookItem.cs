namespace Corvalis.Brambleton.ElvesBook;

/// <summary>An egg or a creature of the player's, as the book lists it.</summary>
public sealed class ElvesBookItem
{
    public enum Type
    {
        Egg,
        Dragon,
    }

    public enum MergeInfo
    {
        None,
        Merge3,
        Merge5,
    }

    /// <summary>That of the board object; 0 where only its kind is meant.</summary>
    public ulong guid { get; init; }

    public Type type { get; init; }
    public string breedId { get; init; } = "";

    /// <summary>A creature's first name, an egg's kind.</summary>
    public string name { get; set; } = "";

    public string prefab { get; init; } = "";
    public int level { get; init; }
    public int dragonPower { get; init; }

    /// <summary>What a creature can do before it has to sleep.</summary>
    public int dragonEnergy { get; init; }

    /// <summary>Its place in the chain.</summary>
    public int order { get; init; }

    /// <summary>How many of its kind could merge now.</summary>
    public MergeInfo merge { get; set; }
}
