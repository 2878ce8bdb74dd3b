/*
 * Holds the loot table of the island's chests, one row for each template and level.
 * LoadChestConfig has to run first, as lookups find nothing before it. Opening a chest and listing
 * its chances both find their row through RowOf, and ComplexDefinition turns the values into
 * things of the chest's region.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What a chest of the island holds.</summary>
[Sheet(Sheet)]
public sealed partial class ChestDefinition
{
    const string Sheet = "chests";
    const int MostPieces = 10;

    static Dictionary<(string Template, int Index), ChestDefinition> _all = [];

    public static readonly SheetColumns<ChestDefinition> Columns = new()
    {
        { "Uid", d => ref d.templateId, Required },
        { "Index", d => ref d.index, Required },
        { "PieceAmount", d => ref d.PieceAmount, Required },
        { "PieceWeights", MostPieces, static d => d.PieceWeights },
    };

    /// <summary>The family of the chest.</summary>
    public string templateId = "";

    /// <summary>Its level.</summary>
    public int index;

    public int PieceAmount;
    public readonly WeightedList<string> PieceWeights = new();

    public static ChestDefinition? TryGetDefinition(string templateId, int index) => _all.GetValueOrDefault((templateId, index));

    /// <summary>
    /// Replaces the whole table at once. Two rows with the same Uid and Index make ToDictionary
    /// throw.
    /// </summary>
    public static void LoadChestConfig() => _all = Columns.ReadAll(Sheet).ToDictionary(static it => (it.templateId, it.index));

    /// <summary>Fills a chest that is just being opened.</summary>
    public static void OpenChestByTap(DrawnObject chest)
    {
        // A chest without a row gets nothing added. Draw skips what the region lacks, so fewer
        // than PieceAmount may come out.
        if (RowOf(chest.Definition) is { } row) chest.CustomLootBundle.AddPrefabLoots(ComplexDefinition.Draw(row.PieceWeights, row.PieceAmount, chest.Definition));
    }

    /// <summary>All that may lie in it.</summary>
    public static List<string> GetChestObjectChancePrefabs(MatchObjectDefinition chest) => RowOf(chest) is { } row
        ? [.. row.PieceWeights.Elements.Select(it => ComplexDefinition.TryGetParsePrefabName(it.Element, chest)).OfType<string>()]
        : [];

    static ChestDefinition? RowOf(MatchObjectDefinition chest) => TryGetDefinition(chest.Template, chest.ItemLevel);
}
