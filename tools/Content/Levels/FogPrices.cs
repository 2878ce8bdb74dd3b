namespace Corvalis.Brambleton.Content;

/// <summary>What each fog of a level asks for before it lifts: "14 pluck", "60 dew", or so many of a thing that have to be made.</summary>
sealed class FogPrices(ObjectBook objects)
{
    /// <summary>A row of the goals' sheet for each fog. Fog without a price would never lift.</summary>
    public IEnumerable<Dictionary<string, string>> Read(LevelMap map, AuthoredValue? prices, Action<string> reject)
    {
        var known = prices?.Entries.ToDictionary(entry => entry.Key.Text, entry => entry.Value) ?? [];
        foreach (var fog in map.Fogs)
            if (!known.Remove($"{fog}", out var price)) reject($"fog {fog} has no price");
            else if (RowOf(fog, price) is { } row) yield return row;
        foreach (var (fog, price) in known) price.Reject($"there is no fog '{fog}' on the map");

        Dictionary<string, string>? RowOf(FogGroupID fog, AuthoredValue price)
        {
            if (price.Text.Split(' ') is not [var count, var what] || !int.TryParse(count, out _))
            {
                price.Reject($"'{price.Text}' is no price; write it as 14 pluck");
                return null;
            }
            var row = new Dictionary<string, string>
            {
                ["Level ID"] = map.Id, ["Goal ID"] = $"Fog_{fog}", ["Key - Text"] = "Goals/Title/Fog", ["Fog Group"] = $"{fog}", ["Count"] = count,
            };
            row["Objective Type"] = $"{KindOf(fog, what, row, price)}";
            return row;
        }
    }

    GameActionTypeID KindOf(FogGroupID fog, string what, Dictionary<string, string> row, AuthoredValue price)
    {
        if (what == "pluck") return fog == FogGroupID.Z3 ? GameActionTypeID.IslandStartLand : GameActionTypeID.DragonPower;
        if (what == "dew")
        {
            (row["Count"], row["Skip Cost"]) = ("1", row["Count"]);
            return GameActionTypeID.GemLand1;
        }
        if (objects.Find(what) is null) price.Reject($"there is no object '{what}'{objects.Suggest(what)}");
        row["Object Target Prefab Name"] = what;
        return GameActionTypeID.Create;
    }
}
