namespace Corvalis.Brambleton.Content;

/// <summary>What each fog of a level asks for before it lifts: "14 pluck", "60 dew", "400 leaves", or a key and its keyhole, "Hill_3 4,4".</summary>
sealed class FogPrices(ObjectBook objects)
{
    /// <summary>Fog without a price would never lift. That of the island has a sheet of its own.</summary>
    public void Read(LevelMap map, AuthoredValue file)
    {
        var prices = file["fog"];
        foreach (var (fog, price) in prices?.Entries ?? [])
            if (!map.Fogs.Any(known => $"{known}" == fog.Text)) price.Reject($"there is no fog '{fog.Text}' on the map");
        foreach (var fog in map.Fogs.Where(static fog => !DemonIslandFogDefinition.IsMainFogId(fog)))
            if (prices?[$"{fog}"] is { } price) Read(map, fog, price);
            else file.Reject($"fog {fog} has no price");
    }

    void Read(LevelMap map, FogGroupID fog, AuthoredValue price)
    {
        var words = price.Text.Split(' ');
        if (CloudDungeon.IsCloudDungeonFogId(fog) && words is [var key, var place] && place.Split(',') is [var x, var y])
            PlaceKeyhole(map, fog, key, int.Parse(x), int.Parse(y), price);
        else if (words is [var count, "pluck"])
            AddGoal(map, fog, count, fog == FogGroupID.Z3 ? GameActionTypeID.IslandStartLand : GameActionTypeID.DragonPower)["Icon Prefab"] = "LevelInfo_DragonPowerIcon";
        else if (words is [var leaves, "leaves"])
            AddGoal(map, fog, leaves, GameActionTypeID.LeafActivity);
        else if (words is [var cost, "dew"])
            AddGoal(map, fog, "1", GameActionTypeID.GemLand1)["Skip Cost"] = cost;
        else
            price.Reject($"'{price.Text}' is no price; write it as 14 pluck");
    }

    /// <summary>The object on the map is the key that is wanted there.</summary>
    void PlaceKeyhole(LevelMap map, FogGroupID fog, string key, int x, int y, AuthoredValue price)
    {
        map.Keyholes[(x, y)] = fog;
        if (objects.Find(key) is not { } entry) price.Reject($"there is no object '{key}'{objects.Suggest(key)}");
        else if (map.Place(key, x, y, entry.Width, entry.Height) is { } mistake) price.Reject(mistake);
    }

    static Dictionary<string, string> AddGoal(LevelMap map, FogGroupID fog, string count, GameActionTypeID kind)
    {
        var row = new Dictionary<string, string>
        {
            ["Level ID"] = map.Id, ["Goal ID"] = $"Fog_{fog}", ["Key - Text"] = "Goals/Title/Fog", ["Fog Group"] = $"{fog}",
            ["Count"] = count, ["Objective Type"] = $"{kind}",
        };
        map.Goals.Add(row);
        return row;
    }
}
