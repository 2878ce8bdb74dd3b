namespace Corvalis.Brambleton;

/// <summary>The levels that share one button; empty where there is none. Players of the B test get the B levels.</summary>
public sealed record LevelIndexInfo(string Level, string Challenge, string LevelB, string ChallengeB)
{
    public string ActiveLevel => LevelManager.Level_BTest && LevelB != "" ? LevelB : Level;
}
