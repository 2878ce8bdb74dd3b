namespace Corvalis.Brambleton;

/// <summary>Changes the look of the home camp with the season. The one that holds when the game starts stays until it ends.</summary>
public static class MapElementsManager
{
    const string Ship = "Duzo_Ship";
    const string AdBalloon = "Fly_AD_Root";

    /// <summary>Where several hold on a day, the first does.</summary>
    public static List<MapElementsData> MapElementsDatas = [new((1, 1), (1, 1))];

    static MapElementsData? _current;

    public static MapElementsData MapElementsData => _current ??= GetItemBySystemTime(MapElementsDatas) ?? MapElementsDatas[0];

    /// <summary>The template of the ship of daily quests that has come last.</summary>
    public static string DailyQuestPrefabName { get; private set; } = Ship;

    public static MapElementsData? GetItemBySystemTime(IEnumerable<MapElementsData> seasons)
    {
        var today = Clock.LocalDate;
        return seasons.FirstOrDefault(season => season.Contains(today));
    }

    public static string LoadLandCellPrefabName(string oldName) => MapElementsData.Cells.GetValueOrDefault(oldName, oldName);

    public static SceneObject? LoadDailyChestPrefab() => Templates.Find(MapElementsData.DailyChestPrefab)?.Copy();

    public static DrawnObject? LoadFlyingADPrefab() => LoadObject(MapElementsData.FlyingADPrefab, AdBalloon);

    public static DrawnObject? LoadDailyQuestPrefab()
    {
        var ship = LoadObject(MapElementsData.DailyQuestPrefab, Ship);
        if (ship) DailyQuestPrefabName = ship.Name;
        return ship;
    }

    static DrawnObject? LoadObject(string season, string always) => DrawnObject.Create(Templates.Exists(season) ? season : always);
}
