namespace Corvalis.Brambleton;

/// <summary>What a friend may get. The chances needn't make one.</summary>
public sealed record QVGiftVO(string rewardId, float chance);

/// <summary>Draws the gifts that friends send each other.</summary>
public static class QVGiftManager
{
    public static readonly IReadOnlyList<QVGiftVO> GiftData =
    [
        new("Vuzozuzazed_3", .0033f), new("Vuzozuzazed_2", .015f), new("Magic_Coin_1_Root", .285f), new("Life_Orb_1_Root", .285f), new("Vuzozuzazed_1", .02f),
        new("Green_Tree_1", .02f), new("Green_Tree_2", .0033f), new("Elder_Tree_1", .0033f), new("Autumn_Tree_Leaf", .02f), new("Grass_1", 0),
        new("Unearthed Skeleton", 0), new("Dragon_Friend_0", .03f), new("Dragon_Friend_0_Fragment", .1f),
    ];

    /// <summary>In place of what this world doesn't know, there is a penny: nobody shall get nothing.</summary>
    public static QVGiftVO GetRandomGift()
    {
        var gift = GetGift(Globals.Random(0f, 1f));
        return MatchObjectDefinition.ContainsKey(gift.rewardId) ? gift : GiftData[2];
    }

    /// <param name="chance">From 0 to 1.</param>
    public static QVGiftVO GetGift(float chance)
    {
        float wanted = GiftData.Aggregate(0f, static (total, gift) => total + gift.chance) * chance, sum = 0;
        return GiftData.FirstOrDefault(gift => (sum += gift.chance) > wanted) ?? GiftData[0];
    }
}
