namespace Corvalis.Brambleton;

/// <summary>The pass of the island.</summary>
[Listens(nameof(Listen))]
public sealed partial class IslandBattlePassSystem : Singleton<IslandBattlePassSystem>
{
    /// <summary>Counts a deed towards the goals that name a category.</summary>
    [NotBuilt]
    public static void CategoryBasedGoalAction(GameActionTypeID actionType, DrawnObject targetObject) { }

    [NotBuilt]
    public static void LoadIslandBattlePassData() { }

    /// <summary>Whether rewards of the last season wait to be fetched.</summary>
    [NotBuilt]
    public static bool CheckReclaim() => false;

    static void Listen() => GameActionHandler.OnGain += CategoryBasedGoalAction;
}
