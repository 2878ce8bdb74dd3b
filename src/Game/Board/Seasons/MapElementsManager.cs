namespace Corvalis.Brambleton;

/// <summary>Changes the look of the home camp with the season. The one that holds when the game starts stays until it ends.</summary>
public static class MapElementsManager
{
    const string Ship = PrefabDB.kPrefabName_DailyQuest_Ship;
    internal const string AdBalloon = "Fly_AD_Root", Doorstep = "DailyChestPlinth_Root";

    /// <summary>Where several hold on a day, the first does.</summary>
    public static List<MapElementsData> MapElementsDatas =
    [
        new((12, 1), (3, 1))
        {
            Light = "snow",
            Air = Snowfall.Path,
            Cells = new Dictionary<string, string> // in the maple corner it stays autumn
            {
                ["Cell_Grass_Light"] = "Cell_Snow_Light",
                ["Cell_Grass_Dark"] = "Cell_Snow_Dark",
                ["Cell_Dirt_LightBrown"] = "Cell_Snow_Light",
                ["Cell_Dirt_MottledBrown"] = "Cell_Snow_Dark",
            },
        },
        new((1, 1), (1, 1)),
    ];

    static MapElementsData? _current;

    public static MapElementsData MapElementsData => _current ??= GetItemBySystemTime(MapElementsDatas) ?? MapElementsDatas[0];

    public static string? UI_MapleLeaf => MapElementsData.MapleTree;

    /// <summary>The template of the ship of daily quests that has come last.</summary>
    public static string DailyQuestPrefabName { get; private set; } = Ship;

    public static MapElementsData? GetItemBySystemTime(IEnumerable<MapElementsData> seasons)
    {
        var today = Clock.LocalDate;
        var found = seasons.FirstOrDefault(season => season.Contains(today));
        if (found is null) EngineLog.Error("GetItemBySystemTime No Item Matching ! Return NULL");
        return found;
    }

    public static string LoadLandCellPrefabName(string oldName) => MapElementsData.Cells.GetValueOrDefault(oldName, oldName);

    /// <summary>What lies behind the land of a home camp.</summary>
    public static SceneObject? LoadHomeLandPrefab(SceneObject parent) => Templates.Find(MapElementsData.MapPrefab)?.Copy(parent);

    /// <summary>Whatever the season's doorstep looks like, it does the same.</summary>
    /// <returns>Null where it finds no room.</returns>
    public static DrawnObject? LoadDailyChestPrefab()
    {
        string season = MapElementsData.DailyChestPrefab;
        var place = Callers.FindRoom(GuiManager.GetScreenCenterInWorldSpace().AsVector2(), Callers.Doorstep)?.Center;
        if (season == Doorstep || !Templates.Exists(season)) return DrawnObject.CreateInFreeCell(Doorstep, allowLootOrb: false, searchCenter: place);
        var doorstep = DrawnObject.CreateInFreeCell(season, allowLootOrb: false, searchCenter: place);
        if (doorstep && MatchObjectDefinition.GetDefinition(Doorstep) is { } definition) doorstep.SetDefinition(definition);
        return doorstep;
    }

    public static DrawnObject? LoadFlyingADPrefab() => LoadObject(MapElementsData.FlyingADPrefab, AdBalloon, nameof(LoadFlyingADPrefab));

    /// <summary>Whatever the season's ship looks like, it does the same.</summary>
    public static DrawnObject? LoadDailyQuestPrefab()
    {
        var ship = LoadObject(MapElementsData.DailyQuestPrefab, Ship, nameof(LoadDailyQuestPrefab));
        if (!ship) return null;
        DailyQuestPrefabName = ship.Name;
        if (MatchObjectDefinition.GetDefinition(Ship) is { } definition) ship.SetDefinition(definition);
        return ship;
    }

    static DrawnObject? LoadObject(string season, string always, string operation)
    {
        if (Templates.Exists(season)) return DrawnObject.Create(season);
        EngineLog.Error($"{operation} No FlyingAD Asset !");
        return DrawnObject.Create(always);
    }
}
