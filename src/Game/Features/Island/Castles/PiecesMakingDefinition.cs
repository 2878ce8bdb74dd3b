using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What a castle of the island gives at one of its levels, and how long it rests then.</summary>
[Sheet(Sheet)]
public sealed partial class PiecesMakingDefinition
{
    const string Sheet = "piecesMaking";
    const int MostPieces = 11;

    static Dictionary<string, PiecesMakingDefinition> _all = [];

    readonly WeightedList<string> _pieces = new();

    public static readonly SheetColumns<PiecesMakingDefinition> Columns = new()
    {
        { "Uid", d => ref d.Uid, Required },
        { "Index", d => ref d.Index, Required },
        { "Delay", d => ref d.Delay, Required },
        { "Price", (d, cell) => d.Price = PrefabItem.Read(cell), Required },
        { "PieceAmount", d => ref d.PieceAmount, Required },
        { "Piece", MostPieces, static d => d._pieces },
        { "Eggs1Amount", d => ref d.PieceEggCount1, Filled },
        { "Eggs2Amount", d => ref d.PieceEggCount2, Filled },
        { "EggsPiece1", (d, cell) => d.PieceEggType1 = cell.Enum<CategoryID>(), Filled },
        { "EggsPiece2", (d, cell) => d.PieceEggType2 = cell.Enum<CategoryID>(), Filled },
    };

    /// <summary>The family of the castle.</summary>
    public string Uid = "";

    /// <summary>Its level.</summary>
    public int Index;

    /// <summary>Seconds.</summary>
    public int Delay;

    public PrefabItem? Price;
    public int PieceAmount;
    public WeightedList<string> PieceWeights => DemonIslandManager.WithoutIdleHorns(_pieces);
    public int PieceEggCount1, PieceEggCount2;

    /// <summary>What kind of egg it is; the castle's region says which one.</summary>
    public CategoryID PieceEggType1 = CategoryID.DIEgg1, PieceEggType2 = CategoryID.DIEgg2;

    public string ID => $"{Uid}{Index}";

    public static PiecesMakingDefinition? TryGetDefinition(string id) => _all.GetValueOrDefault(id);

    public static void LoadPiecesMakingConfig() => _all = Columns.ReadAll(Sheet).ToDictionary(static it => it.ID);

    /// <summary>What has gathered in the castle: some draws, and its eggs.</summary>
    public List<string> CollectDrop(MatchObjectDefinition castle)
    {
        var drop = ComplexDefinition.Draw(PieceWeights, PieceAmount, castle);
        foreach (var (kind, count) in new[] { (PieceEggType1, PieceEggCount1), (PieceEggType2, PieceEggCount2) })
            if (GetEggPrefabName(castle, kind) is { } egg) drop.AddRange(Enumerable.Repeat(egg, count));
        return drop;
    }

    /// <returns>The egg of the castle's region; null if it has none of that kind.</returns>
    public static string? GetEggPrefabName(MatchObjectDefinition castle, CategoryID kind) => ComplexDefinition.RegionOf(castle) is { } region
        ? MatchObjectDefinition.Definitions.Values.FirstOrDefault(it => it.HasCategory(kind) && it.HasCategory(region))?.PrefabName
        : null;
}
