namespace Corvalis.Brambleton;

public sealed partial class LevelData
{
    const int MostChallengeStars = 3;

    /// <summary>A challenge gives one star for each win.</summary>
    public int ChallengeStars => Math.Min(TimesWon, MostChallengeStars);

    public int CombinedStarTotal => MaxStarsAchieved + (IsChallenge ? ChallengeStars : 0);

    /// <summary>The stars that the choice of levels shows.</summary>
    public int DisplayStars => IsChallenge ? ChallengeStars : MaxStarsAchieved;

    public bool HasEmptyStar => CombinedStarTotal < MaxStars + (IsChallenge ? MostChallengeStars : 0);
}
