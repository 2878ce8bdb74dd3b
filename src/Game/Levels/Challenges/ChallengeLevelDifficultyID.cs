namespace Corvalis.Brambleton;

/// <summary>A challenge gets harder with each win.</summary>
public enum ChallengeLevelDifficultyID
{
    Level1,
    Level2,
    Level3,
}
