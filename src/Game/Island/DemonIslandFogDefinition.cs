namespace Corvalis.Brambleton;

/// <summary>What a fog of the island asks for.</summary>
public sealed partial class DemonIslandFogDefinition
{
    [NotBuilt]
    public static void LoadDemonIslandFogConfig() { }

    public string goalID = "";
    public FogGroupID FogGroupID;
    public int reachCount;

    [NotBuilt]
    public GameActionTypeID GetActionTypeID() => GameActionTypeID.IslandPower;

    /// <summary>Gives the goal manager the goals of the island's fog.</summary>
    [NotBuilt]
    public static void AddDemonIslandFogDefToGoals() { }
}
