using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>Loot of the island may depend on who gives it: "Main_A3" is the third building of the giver's region.</summary>
public static class ComplexDefinition
{
    const string CastleChest = "CH_GN";

    static readonly (string Prefix, CategoryID Kind)[] Complexs =
    [
        ("Main_A", CategoryID.building), ("Chest_A", CategoryID.chest), ("Dynamic_A", CategoryID.building), ("Holder_A", CategoryID.holder),
        ("config_object_CH", CategoryID.chest), ("building", CategoryID.building),
    ];

    /// <param name="giver">What a castle has brought gives what the next castle needs.</param>
    /// <returns>A template; null if the region has no such thing.</returns>
    public static string? TryGetParsePrefabName(string value, MatchObjectDefinition? giver)
    {
        if (MatchObjectDefinition.GetDefinition(value) is { } known) return known.PrefabName;
        if (giver?.Template == CastleChest) giver = Globals.GetCastleChestDef();
        if (RegionOf(giver) is not { } region) return null;
        var (prefix, wanted) = Array.Find(Complexs, it => value.StartsWith(it.Prefix, StringComparison.Ordinal));
        if (prefix is null) return null;
        int position = new ExcelCell(value[prefix.Length..], value).Int32;
        return MatchObjectDefinition.Definitions.Values
            .FirstOrDefault(it => it.ChainPosition == position && it.HasCategory(region) && it.HasCategory(wanted))?.PrefabName;
    }

    /// <summary>Draws so many, and leaves out what the region hasn't got.</summary>
    public static List<string> Draw(WeightedList<string> pieces, int count, MatchObjectDefinition giver)
    {
        List<string> drawn = [];
        for (int i = 0; i < count; i++)
            if (pieces.GetRandomElementWeighted() is { } value && TryGetParsePrefabName(value, giver) is { } name) drawn.Add(name);
        return drawn;
    }

    /// <summary>The second category says it, after one for the island the third.</summary>
    public static CategoryID? RegionOf(MatchObjectDefinition? thing) => thing?.Categories switch
    {
        [CategoryID.DemonIsland, _, var region, ..] => region,
        [_, var region, ..] => region,
        _ => null,
    };
}
