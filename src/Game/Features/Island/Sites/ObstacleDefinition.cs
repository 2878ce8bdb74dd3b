using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What it takes to clear something away on the island, stage by stage.</summary>
[Sheet(Sheet)]
public sealed partial class ObstacleDefinition
{
    const string Sheet = "obstacles";
    const int MostPieces = 6;

    static ILookup<string, ObstacleDefinition> _all = NoneYet;

    public static readonly SheetColumns<ObstacleDefinition> Columns = new()
    {
        { "Uid", d => ref d.templateId, Required },
        { "Index", d => ref d.index, Required },
        { "Price", (d, cell) => d.Price = PrefabItem.Read(cell), Required },
        { "HoldersAmount", (d, cell) => d.HoldersAmount = cell.RangeI, Required },
        { "Delay", d => ref d.Delay, Required },
        { "ChestId", d => ref d.ChestId, Required },
        { "PieceAmount", d => ref d.PieceAmount, Required },
        { "Piece", MostPieces, static d => d.PieceWeights },
    };

    /// <summary>The family of the obstacle.</summary>
    public string templateId = "";

    /// <summary>The stage, from 1.</summary>
    public int index;

    public PrefabItem? Price;
    public RangeI? HoldersAmount;

    /// <summary>Seconds that it takes if it is the last stage.</summary>
    public int Delay;

    /// <summary>What is under it in the end.</summary>
    public string ChestId = "";

    public int PieceAmount;
    public readonly WeightedList<string> PieceWeights = new();

    static ILookup<string, ObstacleDefinition> NoneYet => Array.Empty<ObstacleDefinition>().ToLookup(static it => it.templateId);

    public static bool HasKey(string templateId) => _all.Contains(templateId);

    public static ObstacleDefinition? TryGetDefinition(string templateId, int index) => _all[templateId].FirstOrDefault(it => it.index == index);

    public static void LoadObstaclesConfig() => _all = Columns.ReadAll(Sheet).ToLookup(static it => it.templateId);

    /// <summary>What this step brings to light: a few holders of the region, and some draws.</summary>
    public List<string> GetLoot(MatchObjectDefinition obstacle) =>
        [.. GetHoldersAmountRewards(obstacle), .. ComplexDefinition.Draw(PieceWeights, PieceAmount, obstacle)];

    /// <summary>What is under it in the end. Of a holder, that is the next one of its chain, too.</summary>
    public static List<string> GetLastLoot(MatchObjectDefinition obstacle)
    {
        var next = obstacle.HasCategory(CategoryID.holder) ? DiscoveryChain.GetNextAfter(obstacle)?.PrefabName : null;
        string chest = TryGetDefinition(obstacle.Template, obstacle.ItemLevel)?.ChestId ?? "";
        return [.. new[] { next, chest == "" ? null : ComplexDefinition.TryGetParsePrefabName(chest, obstacle) }.OfType<string>()];
    }

    /// <summary>The last step takes as long as the table says. Only the largest of the common piles takes longer: it says so by having nothing above it in its region.</summary>
    public int GetLastDelay(MatchObjectDefinition obstacle)
    {
        const string CommonPile = "OB_A";
        const int HighestCommon = 11, SecondsOfLargest = 2400;

        if (obstacle.Template != CommonPile || obstacle.ItemLevel > HighestCommon) return Delay;
        var kin = obstacle.Categories.Where(static category => category != CategoryID.obstacle)
            .Select(static category => MatchObjectDefinition.Definitions.Values.Where(it => it.HasCategory(category)))
            .FirstOrDefault(static all => all.Any());
        return kin is null || (Delay > 0 && kin.Any(it => it.ItemLevel > obstacle.ItemLevel)) ? Delay : SecondsOfLargest;
    }

    IEnumerable<string> GetHoldersAmountRewards(MatchObjectDefinition obstacle) =>
        HoldersAmount is { Max: > 0 } range && ComplexDefinition.RegionOf(obstacle) is { } region
            ? MatchObjectDefinition.Definitions.Values
                .Where(it => it.ChainPosition == 1 && it.HasCategory(region) && it.HasCategory(CategoryID.holder)).Take(range.Random()).Select(static it => it.PrefabName)
            : [];
}
