namespace Corvalis.Brambleton;

/// <summary>A friend's garden, as a friends' service brings it: its map, what stands there, and who lives there.</summary>
public sealed class QVFriendCamp(SaveData_Level campSaveData, SaveData_OwnedMonsters monsterSaveData)
{
    const string Creatures = "_ownedMonsters", ThirdLand = "Level_Home - Add PL3";

    /// <summary>The squares of the third land that can be bought; null until somebody has looked for them.</summary>
    public static HashSet<QVIndex>? pl3Indices { get; set; }

    public MapData? map { get; } = LoadCampMapData();

    public SaveData_Level level => campSaveData;

    public SaveData_OwnedMonsters monsters => monsterSaveData;

    public static MapData? LoadCampMapData() => MapData.Load(Consts.LEVEL_HOME);

    /// <returns>Null if this home has no such land.</returns>
    public static HashSet<QVIndex>? LoadPremiumLand3Indices()
    {
        if (!Resources.Has($"Levels/{ThirdLand}") || MapData.Load(ThirdLand) is not { } land) return null;
        return [.. QVIndex.Enumerate(QVIndex.zero, new(land.m_widthInCells, land.m_heightInCells))
            .Where(square => land[MapTileLayerID.Fog, square.x, square.y] is { FogGroup: not FogGroupID.NONE })];
    }

    /// <summary>Fetches somebody's garden from the back end, and goes there.</summary>
    /// <param name="id">Under which it knows him.</param>
    public static void Visit(QVUserModel user, string id, Action? success, Action? error) => GameBackend.KHSocialModule?.Ask(new GetPlayerCampDataRequest(id, answer =>
    {
        if (ProcessFriendCamp(answer.PlayerHomeSaveData, answer.PlayerMonstersSaveData) is not { } camp)
        {
            error?.Invoke();
            return;
        }
        Game.LoadFriendCamp(user, camp);
        success?.Invoke();
    }, _ => error?.Invoke()));

    /// <summary>Two packed documents as a back end sends them.</summary>
    /// <returns>Null if they are no garden.</returns>
    public static QVFriendCamp? ProcessFriendCamp(string? camp, string? creatures)
    {
        try
        {
            var files = QVCloudSaveManager.SplitMigratedData(new Dictionary<string, string> { [Consts.LEVEL_HOME] = camp ?? "", [Creatures] = creatures ?? "" });
            if (files.GetValueOrDefault(Consts.LEVEL_HOME) is { } home && files.GetValueOrDefault(Creatures) is { } owned)
                return new(SaveData_Level.From(home), SaveData_OwnedMonsters.From(owned));
            EngineLog.Error("Failed to load friend camp: data is invalid");
        }
        catch (Exception exception)
        {
            EngineLog.Error($"Failed to load friend camp: {exception}");
        }
        return null;
    }

    /// <summary>Whether anything is known of that land.</summary>
    public bool HasItemOverPremiumLand3() => level.m_boardData?.m_cellsData?.Exists(static cell => pl3Indices?.Contains(new(cell.m_xIndex, cell.m_yIndex)) == true) == true;
}
