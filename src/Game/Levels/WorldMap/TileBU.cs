namespace Corvalis.Brambleton;

/// <summary>A tile that fills a gap of the world map.</summary>
/// <param name="per">How likely its neighbours are filled, too.</param>
public sealed class TileBU(int xIndex, int yIndex, float per)
{
    public string tileId { get; } = $"{xIndex * 10000 + yIndex}";

    public float randomPer { get; } = per;

    public int xIndex { get; } = xIndex;

    public int yIndex { get; } = yIndex;

    public int prefabIndex { get; set; }
}
