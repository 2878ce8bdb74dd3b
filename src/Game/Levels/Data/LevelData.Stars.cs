namespace Corvalis.Brambleton;

public sealed partial class LevelData
{
    const int MostChallengeStars = 3;

    /// <summary>A challenge gives one star for each win.</summary>
    public int ChallengeStars => Math.Min(TimesWon, MostChallengeStars);

    /// <summary>The stars of a win that isn't counted yet.</summary>
    public int StarsOfThisWin => IsChallenge ? Math.Min(TimesWon + 1, MostChallengeStars) : GetNumStarGoalsComplete();

    public int CombinedStarTotal => MaxStarsAchieved + (IsChallenge ? ChallengeStars : 0);

    /// <summary>A level and its challenge share a place on the way, but each has stars of its own.</summary>
    public LevelData? Twin => LevelDataManager.LevelIndexInfoDict.TryGetValue(LevelIndex, out var ids)
        ? LevelDataManager.LevelData.GetValueOrDefault(IsChallenge ? ids.ActiveLevel : ids.ActiveChallenge) : null;

    /// <summary>The stars that the choice of levels shows.</summary>
    public int DisplayStars => IsChallenge ? ChallengeStars : MaxStarsAchieved;

    /// <summary>How deep its place on the map still sleeps: a win and each star wake a part of it.</summary>
    public int GetMapLocationDeadLevel()
    {
        int deepest = Component_FilledWithDeath.DeadLevels.Count, won = EverCompleted ? 1 : 0;
        if (MaxStars < 1) return deepest * (1 - won);
        return (int)((1 - (float)(won + MaxStarsAchieved) / (MaxStars + 1)) * deepest);
    }

    public bool HasEmptyStar => CombinedStarTotal < MaxStars + (IsChallenge ? MostChallengeStars : 0);
}
