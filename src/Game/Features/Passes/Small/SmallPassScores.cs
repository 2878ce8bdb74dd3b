namespace Corvalis.Brambleton;

/// <summary>How many points a deed brings: the farther up in its chain a thing is, the more.</summary>
public static class SmallPassScores
{
    const int Least = 2, StepsOfFruit = 4;

    /// <summary>From the second step on.</summary>
    static readonly int[] Merged = [2, 4, 6, 12, 16, 20, 28, 36, 44, 54, 70, 86, 98, 130, 162, 176, 240, 304, 320, 448, 576];

    /// <summary>Pennies and suns have short chains. From the first step on.</summary>
    static readonly int[] Collected = [2, 4, 6, 12, 16, 20, 28, 36, 44, 54, 70, 88, 98, 130, 162, 176, 240, 304, 320, 448, 576];

    /// <summary>From the second step on.</summary>
    static readonly int[] Harvested = [4, 8, 14, 22, 32, 44, 58, 74, 92, 112];

    public static int Of(GameActionTypeID deed, DrawnObject thing, CategoryID wanted)
    {
        var kind = thing.Definition;
        int step = kind.ChainPosition;
        int points = deed switch
        {
            GameActionTypeID.Harvest => Find(Harvested, (thing.HasCategory(CategoryID.Fruit) ? step + StepsOfFruit : step) - 2, Least),
            GameActionTypeID.Match when wanted is CategoryID.Coins or CategoryID.LifeOrbs => step == 0 ? 0 : Find(Collected, step - 1, Least),
            _ => Find(Merged, step - 2, 0),
        };
        bool isDear = thing.IsAMonster || kind.IsEgg || thing.HasCategory(CategoryID.IntegralCategories);
        if (!isDear) return points;
        return (step == -1 ? Least : points) + kind.Rarity?.Rareness switch
        {
            RarityID.Rare => 2,
            RarityID.Epic => 4,
            RarityID.Legendary => 7,
            RarityID.Mythical => 10,
            _ => 0,
        };
    }

    static int Find(int[] scores, int index, int fallback) => index >= 0 && index < scores.Length ? scores[index] : fallback;
}
