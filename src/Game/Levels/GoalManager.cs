namespace Corvalis.Brambleton;

/// <summary>Keeps the goals of the level that is played.</summary>
public sealed partial class GoalManager : Singleton<GoalManager>;
