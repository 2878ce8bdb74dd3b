namespace Corvalis.Brambleton;

/// <remarks>A challenge can be won three times, each time against a harder clock.</remarks>
public sealed partial class LevelData
{
    /// <summary>Preference: how many prizes of a challenge the player has. The win itself is only counted once he has seen it all,
    /// and may be won again on another machine before.</summary>
    public const string PrizesKey = "ChallengePrizes_";

    const float DefaultTimeLimit = 600;

    /// <summary>Seconds that one purchase adds to the clock.</summary>
    public float ChallengeTimeLimitSecondsPurchase = 60;

    ChallengeLevelData[] ChallengeData => field ??= [.. Enum.GetValues<ChallengeLevelDifficultyID>().Select(difficulty => new ChallengeLevelData(this, difficulty))];

    ChallengeLevelData ChallengeData_Version1 => field ??= new(this, ChallengeLevelDifficultyID.Level1, isOldForm: true);

    public int PrizesTaken
    {
        get => Math.Max(TimesWon, Prefs.GetInt(PrizesKey + LevelID));
        set => Prefs.SetInt(PrizesKey + LevelID, value);
    }

    /// <returns>What the next win is about; null once there is nothing left to win.</returns>
    public ChallengeLevelData? GetChallengeV2Data() => !BrambletonAppConfig.CHALLENGE_LEVEL_VERSION_2_ACTIVE ? ChallengeData_Version1
        : PrizesTaken < ChallengeData.Length ? ChallengeData[PrizesTaken] : null;

    /// <returns>Seconds.</returns>
    public float GetChallengeTimeLimit(int index) => Find(index)?.TimeLimit ?? DefaultTimeLimit;

    public MatchObjectDefinition? GetChallengeReward(int index) => Find(index)?.Reward;

    ChallengeLevelData? Find(int index)
    {
        if (!IsChallenge) EngineLog.Error("Requesting data about a challenge, but ChallengeData is null.");
        else if (index >= 0 && index < ChallengeData.Length) return ChallengeData[index];
        else EngineLog.Error($"ERROR >> Challenge Index {index} is out of bounds. Indices of 0, 1, or 2 should be valid, where 0 is the first challenge, 1 is second, 2 is the 3rd and last.");
        return null;
    }
}
