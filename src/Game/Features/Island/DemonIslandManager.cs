namespace Corvalis.Brambleton;

/// <summary>Knows whether the island is open, and what it asks of the home camp.</summary>
[Listens(nameof(Listen))]
public static partial class DemonIslandManager
{
    /// <summary>A merge at home may bring a horn to light.</summary>
    [NotBuilt]
    public static void CreateHornAtGardenMatch(DrawnObject merged) { }

    /// <summary>Shows newcomers what they could merge.</summary>
    [NotBuilt]
    public static void AddFlashToBuildTeach(List<DrawnObject> alike) { }

    /// <summary>Keeps when a castle can be emptied again.</summary>
    [NotBuilt]
    public static void UpdateCastleTime(CastleObject castle) { }

    /// <summary>A wreck lies off the home camp, unless it is there already.</summary>
    [NotBuilt]
    public static void StartBrokenShip() { }

    /// <summary>Keeps how much land is awake, for as long as the player is away.</summary>
    [NotBuilt]
    public static void GetLivingCellCountBeforeExit() { }

    /// <summary>The fog that is cleared next.</summary>
    [NotBuilt]
    public static void SetCurrentFog(FogGroupID fog) { }

    /// <summary>The player is at home, where the ship may wait.</summary>
    [NotBuilt]
    public static void OnEnterCampHome(bool forceSpawn) { }

    /// <summary>The player is on the island.</summary>
    [NotBuilt]
    public static void OnEnterCampIsland(bool forceSpawn) { }

    /// <summary>The lesson about building will be held there.</summary>
    [NotBuilt]
    public static void UpdateFogArea_Building(FogGroupID fogGroup) { }

    /// <summary>These offer tea for the island, each once a day at most.</summary>
    [NotBuilt]
    public static void TryShowDailyEnergyBillingPanel() { }

    [NotBuilt]
    public static void TryShowWeekendEnergyBillingPanel() { }

    [NotBuilt]
    public static void TryShowWorkdayEnergyBillingPanel() { }

    [NotBuilt]
    public static void TryShowQuickEnergyBillingPanel() { }

    static void Listen() => GameActionHandler.OnAction += static (deed, thing) => { if (deed == GameActionTypeID.Match && thing) CreateHornAtGardenMatch(thing); };
}
