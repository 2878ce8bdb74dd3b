namespace Corvalis.Brambleton;

/// <summary>How many points a deed on the island brings.</summary>
public static class IslandPassScores
{
    /// <summary>Each piece that digging takes.</summary>
    public const int OfEnergy = 2;

    const int Castle = 2500;

    /// <summary>By its stars.</summary>
    static readonly int[] Mines = [10, 55, 400];

    /// <summary>From the third step on.</summary>
    static readonly int[] Built = [3, 5, 25, 70, 250, 400, 600, 850, 1000, 2500];

    /// <summary>Buildings begin one step later than other things.</summary>
    static readonly int[] Merged = [3, 10, 30, 85, 130, 195, 275, 380, 505, 650, 825];

    /// <summary>From the second step on.</summary>
    static readonly int[] MergedChests = [3, 6];

    public static int Of(GameActionTypeID deed, DrawnObject thing, CategoryID wanted)
    {
        int step = thing.Definition.ChainPosition;
        return deed switch
        {
            GameActionTypeID.IslandBuild => thing.HasCategory(CategoryID.castle) ? Castle : Find(Built, step - 3),
            GameActionTypeID.Match when wanted == CategoryID.IntegralCategories => Find(MergedChests, step - 2),
            GameActionTypeID.Match => Find(Merged, (step < 0 ? thing.Definition.ItemLevel : step) - (thing.HasCategory(CategoryID.building) ? 2 : 1)),
            _ => 0,
        };
    }

    public static int OfMine(int stars) => Find(Mines, stars - 1);

    static int Find(int[] scores, int index) => index >= 0 && index < scores.Length ? scores[index] : 0;
}
