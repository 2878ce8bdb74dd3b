namespace Corvalis.Brambleton;

/// <remarks>A challenge can be won three times, each time against a harder clock.</remarks>
public sealed partial class LevelData
{
    const float DefaultTimeLimit = 600;

    /// <summary>Seconds that one purchase adds to the clock.</summary>
    public float ChallengeTimeLimitSecondsPurchase = 60;

    ChallengeLevelData[] ChallengeData => field ??= [.. Enum.GetValues<ChallengeLevelDifficultyID>().Select(difficulty => new ChallengeLevelData(this, difficulty))];

    ChallengeLevelData ChallengeData_Version1 => field ??= new(this, ChallengeLevelDifficultyID.Level1, isOldForm: true);

    /// <returns>What the next win is about; null once there is nothing left to win.</returns>
    public ChallengeLevelData? GetChallengeV2Data() => !BrambletonAppConfig.CHALLENGE_LEVEL_VERSION_2_ACTIVE ? ChallengeData_Version1
        : TimesWon < ChallengeData.Length ? ChallengeData[TimesWon] : null;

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
