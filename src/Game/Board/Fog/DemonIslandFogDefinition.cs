using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What a fog of the island asks for.</summary>
[Sheet(Sheet)]
public sealed partial class DemonIslandFogDefinition
{
    const string Sheet = "DemonIslandFogs";

    static Dictionary<FogGroupID, DemonIslandFogDefinition> _all = [];

    public static readonly SheetColumns<DemonIslandFogDefinition> Columns = new()
    {
        { "Fog Group", (d, cell) => d.FogGroupID = cell.Enum<FogGroupID>(), Required },
        { "Goal ID", d => ref d.goalID, Required },
        { "Count", d => ref d.reachCount, Required },
        { "Objective Type", d => ref d.objectiveType, Required },
        { "Premise", d => ref d.PremiseName, Required },
        { "Request Fog", (d, cell) => d.RequestFogGroupId = cell.Enum<FogGroupID>(), Filled },
    };

    public string goalID = "";
    public FogGroupID FogGroupID;

    /// <summary>In island power.</summary>
    public int reachCount;

    /// <summary>How land is sold. All else lifts by power.</summary>
    public string objectiveType = "";

    /// <summary>What has to be found first.</summary>
    public string PremiseName = "";

    /// <summary>The fog that has to lift first.</summary>
    public FogGroupID RequestFogGroupId;

    /// <summary>Null when it was found on the island, or when nothing is asked for.</summary>
    public MatchObjectDefinition? MissingPiece => MatchObjectDefinition.GetDefinition(PremiseName) is
        { m_islandDiscoveryState: not (DiscoveryItemStateID.JustDiscoveredAndUnlockable or DiscoveryItemStateID.Discovered) } piece ? piece : null;

    public static bool IsMainFogId(FogGroupID fog) => fog is >= FogGroupID.DI1 and <= FogGroupID.DIP2;

    public static DemonIslandFogDefinition? TryGetDefinition(FogGroupID fog) => _all.GetValueOrDefault(fog);

    public static void LoadDemonIslandFogConfig()
    {
        _all = Columns.ReadAll(Sheet).ToDictionary(static it => it.FogGroupID);
        AddDemonIslandFogDefToGoals();
    }

    public GameActionTypeID GetActionTypeID() => objectiveType switch
    {
        "PremiumLand1" => GameActionTypeID.IslandPremiumLand1,
        "PremiumLand2" => GameActionTypeID.IslandPremiumLand2,
        "GemLand1" => GameActionTypeID.IslandGemLand1,
        "GemLand2" => GameActionTypeID.IslandGemLand2,
        _ => GameActionTypeID.IslandPower,
    };

    /// <summary>Gives the goal manager the goals of the island's fog.</summary>
    public static void AddDemonIslandFogDefToGoals()
    {
        foreach (var fog in _all.Values) GoalManager.AddGoals(fog);
    }
}
