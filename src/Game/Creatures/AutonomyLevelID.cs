namespace Corvalis.Brambleton;

/// <summary>Whose idea it is what a creature does.</summary>
public enum AutonomyLevelID
{
    Autonomous,
    UserDirected,
}
