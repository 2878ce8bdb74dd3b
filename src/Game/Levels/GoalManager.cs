namespace Corvalis.Brambleton;

/// <summary>Keeps the goals of the level that is played.</summary>
public sealed partial class GoalManager : Singleton<GoalManager>
{
    [NotBuilt]
    public static void DragonPowerChanged() { }

    /// <summary>Some goals ask for things that are there, however they came.</summary>
    [NotBuilt]
    public static void HaveObjects(DrawnObject obj) { }

    /// <summary>There is one more of the kind that may win the level.</summary>
    [NotBuilt]
    public static void CheckForLevelCompletion(MatchObjectDefinition kind) { }
}
