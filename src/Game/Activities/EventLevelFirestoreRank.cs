namespace Corvalis.Brambleton;

/// <summary>The player's place among all who play an event.</summary>
public static partial class EventLevelFirestoreRank
{
    /// <summary>Sends a new high score, and invites those who have just enough points for a place.</summary>
    [NotBuilt]
    public static void ScoreUpdated(Level level, bool isHighScore) { }
}
