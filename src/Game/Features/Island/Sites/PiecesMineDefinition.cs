using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What a mine of the island gives at one of its levels.</summary>
[Sheet(Sheet)]
public sealed partial class PiecesMineDefinition
{
    const string Sheet = "piecesMine";
    const int MostPieces = 5;

    static Dictionary<string, PiecesMineDefinition> _all = [];

    readonly WeightedList<string> _rewards = new();

    public static readonly SheetColumns<PiecesMineDefinition> Columns = new()
    {
        { "Uid", d => ref d.Uid, Required },
        { "Index", d => ref d.Index, Required },
        { "Delay", d => ref d.Delay, Required },
        { "Loop", d => ref d.Loop, Required },
        { "Size", d => ref d.Size, Required },
        { "Price", (d, cell) => d.Price = PrefabItem.Read(cell), Required },
        { "StepPiecesRange", d => ref d.StepPiecesRange, Required },
        { "StepPiecesRewards", MostPieces, static d => d._rewards },
    };

    /// <summary>The family of the mine.</summary>
    public string Uid = "";

    /// <summary>Its level.</summary>
    public int Index;

    /// <summary>Seconds that it takes to build it anew after a round.</summary>
    public int Delay;

    /// <summary>Rounds until it becomes another mine.</summary>
    public int Loop;

    /// <summary>Digs in a round.</summary>
    public int Size;

    /// <summary>Of a dig.</summary>
    public PrefabItem? Price;

    public RangeI StepPiecesRange = new(0, 0);
    public WeightedList<string> StepPiecesRewards => DemonIslandManager.WithoutIdleHorns(_rewards);

    public string ID => $"{Uid}{Index}";

    public static PiecesMineDefinition? TryGetDefinition(string id) => _all.GetValueOrDefault(id);

    public static void LoadPiecesMinesConfig() => _all = Columns.ReadAll(Sheet).ToDictionary(static it => it.ID);

    /// <summary>What a dig brings.</summary>
    public List<string> CollectStepPiecesRewards(MatchObjectDefinition mine) => ComplexDefinition.Draw(StepPiecesRewards, StepPiecesRange.Random(), mine);
}
