namespace Corvalis.Brambleton;

/// <summary>The map of the hill while it is open: the levels on it, where the player's picture stands, and where one looks.</summary>
public sealed partial class WorldMapManager : Singleton<WorldMapManager>
{
    const float k_newLevelSlideOutAndPawnMoveSeconds = .75f, k_DOUBLE_CLICK_TIME = .6f;

    readonly List<WorldMapLocation> worldMapLocations = [];
    readonly Dictionary<string, WorldMapLocation> worldMapLocationById = [];
    double lastClickTime;

    SaveData_Map_World _saved = new();
    bool _wasTold;

    /// <summary>What tells about a level, once something did.</summary>
    Component_Plume_LevelInfoPanel? _infoPanel;

    public WorldMapManager()
    {
        foreach (var (index, ids) in LevelDataManager.LevelIndexInfoDict.OrderBy(static level => level.Key))
            if (LevelDataManager.LevelData.TryGetValue(ids.ActiveLevel, out var level))
                worldMapLocations.Add(worldMapLocationById[level.LevelID] = new(index, level, LevelClicked));
        Land = new(worldMapLocations, [.. worldMapLocations.Where(static place => place.RegularLevel.HasDevodavTower).Select(place => new Component_DevodavTower(place, OnDevodavTowerTap))]);
    }

    /// <summary>What the panel shows.</summary>
    public HillLand Land { get; }

    // ---- Finding ----

    /// <summary>The place of a level, in whichever form it is played.</summary>
    public WorldMapLocation? GetLocationForLevelID(string levelID)
    {
        if (worldMapLocationById.TryGetValue(levelID, out var location)) return location;
        int index = LevelDataManager.LevelData.GetValueOrDefault(levelID)?.LevelIndex ?? -1;
        return worldMapLocations.Find(place => place.RegularLevel.LevelIndex == index);
    }

    /// <summary>The farthest one that the player may enter.</summary>
    public WorldMapLocation? GetHighestUnlockedLevel() => worldMapLocations.FindLast(static place => place.IsAwake);

    /// <summary>Whether he has come to the end of the way.</summary>
    public bool HasCompletedLevelPath => worldMapLocations.Count > 0 && worldMapLocations[^1].WasWon;

    bool HasWonAll => worldMapLocations.Count > 0 && worldMapLocations.TrueForAll(static location => location.WasWon);

    // ---- Moving ----

    public void MovePawnTo(WorldMapLocation location) => Land.MovePawn(location, k_newLevelSlideOutAndPawnMoveSeconds);

    public void TeleportPawnTo(WorldMapLocation location) => Land.MovePawn(location, 0);

    public bool IsPawnAtLocation(WorldMapLocation location) => Land.PawnAt == location;

    /// <summary>It waits at the level that he has begun, else at the next one.</summary>
    public void PositionMarkerPawnAtMostRecentLevel()
    {
        var place = GetLocationForLevelID(_saved.m_mostRecentLevelID ?? "");
        if (!place || place.WasWon) place = GetHighestUnlockedLevel();
        if (place) TeleportPawnTo(place);
    }

    /// <summary>Shows the place beside what is told about it.</summary>
    public void MoveCameraTo(WorldMapLocation location) => Land.LookAt(location, middle: .5f - Component_Plume_LevelInfoPanel.ShiftBesideMap / Screen.Width);

    /// <summary>Leads to the level that comes next, and tells about it.</summary>
    public void JumpToHighestUnlockedLevel()
    {
        var highest = GetHighestUnlockedLevel();
        if (highest) GoTo(highest);
    }

    // ---- Choosing ----

    /// <summary>A tap tells about the level, and a second one right after it plays it.</summary>
    public void LevelClicked(WorldMapLocation location)
    {
        if (!location.IsAwake)
        {
            if (!location.IsHeldBack) UIManager.ShowUIFloatingText(Terms.Find("UI/Level/Asleep"));
            Guide.SetExpression(QVZezoHud.Expression.Surprised, .5f);
            return;
        }
        var panel = _infoPanel;
        if (panel && panel.IsShowingFor(location.ActiveLevelID))
        {
            if (Clock.Uptime - lastClickTime <= k_DOUBLE_CLICK_TIME) panel.PlayLevelButtonClicked();
            return;
        }
        lastClickTime = Clock.Uptime;
        GoTo(location);
    }

    /// <summary>Home has a card like each level.</summary>
    public void TellOfHome()
    {
        var panel = _infoPanel;
        if (panel && panel.IsShowingFor(Consts.LEVEL_HOME)) return;
        if (Game.InAHomeArea) Game.CurrentLevel!.GetHomeStatsSaveDataObject(); // as it is now
        TellOf(LevelDataManager.LevelData[Consts.LEVEL_HOME]);
    }

    void GoTo(WorldMapLocation location)
    {
        MovePawnTo(location);
        MoveCameraTo(location);
        TellOf(location.ActiveLevelData);
    }

    void TellOf(LevelData level)
    {
        var panel = _infoPanel;
        if (panel && panel.isShowUI)
        {
            AudioManager.PlayDialogOpenedSound();
            panel.ShowForLevel(level);
        }
        else _infoPanel = (Component_Plume_LevelInfoPanel?)UIManager.Instance.OpenUIPanel(new LevelInfoModalDialogDefinition(level, isBesideMap: true), UILayer.PopupNear, hideOpenUI: false);
    }

    /// <summary>When nothing is told any more, the whole hill is seen again.</summary>
    protected override void OnUpdate()
    {
        var panel = _infoPanel;
        bool isTold = panel && panel.isShowUI;
        if (_wasTold == isTold) return;
        _wasTold = isTold;
        WorldMap_UIEventHandler.Instance.MakeRoom(isTold);
        if (!isTold) Land.LookAt(null);
    }
}
