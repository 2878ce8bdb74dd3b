using static Corvalis.Brambleton.ChallengeLevelDifficultyID;
using static Corvalis.Brambleton.ChallengeLevelV2VariantID;

namespace Corvalis.Brambleton;

/// <summary>One of the three times that a challenge can be won.</summary>
/// <param name="isOldForm">Whether it is the one and only win that a challenge had at first.</param>
public sealed class ChallengeLevelData(LevelData level, ChallengeLevelDifficultyID difficulty, bool isOldForm = false)
{
    const float Patience = 1.25f;

    public MatchObjectDefinition? Reward;
    public int RewardDupeCostGems;

    public ChallengeLevelDifficultyID Difficulty => difficulty;

    /// <summary>Seconds.</summary>
    public float TimeLimit => GetTimeLimit(BrambletonAppConfig.CHALLENGE_LEVEL_VARIANT);

    /// <summary>As the sheet has it.</summary>
    float m_timeLimit => difficulty switch
    {
        _ when isOldForm => level.TimeTarget_V1,
        Level1 => level.TimeTarget_Good,
        Level2 => level.TimeTarget_Great,
        _ => level.TimeTarget_Epic,
    };

    public float GetTimeLimit(ChallengeLevelV2VariantID variant) => (variant, difficulty) switch
    {
        (Variant1_Easier, _) or (Variant4_EasierFirstPartOnly, Level1) => MathF.Round(Patience * m_timeLimit),
        (Variant3_Harder, Level1) => MathF.Round(.75f * m_timeLimit),
        (Variant3_Harder, Level2) => MathF.Round(.85f * m_timeLimit),
        (Variant3_Harder, _) => MathF.Round(.9f * m_timeLimit),
        (Variant5_V1TimesPlus2Levels, Level1) => level.TimeTarget_V1,
        _ => m_timeLimit,
    };
}
