namespace Corvalis.Brambleton;

/// <summary>What may be in the boxes of a visit.</summary>
public sealed class ElfShopData
{
    /// <summary>In place of the favourite.</summary>
    public string unluckyReward = "";

    /// <summary>From the smallest box on.</summary>
    public List<List<ElfBoxDraw>> Pools = [];
}

/// <summary>Something that a box may hold.</summary>
public sealed class ElfBoxDraw
{
    public string Reward = "";

    public float Weight;
}
