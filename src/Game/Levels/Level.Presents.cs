namespace Corvalis.Brambleton;

/// <remarks>What waits for the player where he isn't.</remarks>
public sealed partial class Level
{
    [NotBuilt]
    public static void SaveIslandRewardItemList(IReadOnlyList<GoodsData> goods) { }
}
