namespace Corvalis.Brambleton;

/// <summary>One of the three times that a challenge can be won.</summary>
public sealed class ChallengeLevelData(LevelData level, ChallengeLevelDifficultyID difficulty)
{
    /// <summary>Players get a little more time than the sheet says.</summary>
    const float Patience = 1.25f;

    public MatchObjectDefinition? Reward;
    public int RewardDupeCostGems;

    public ChallengeLevelDifficultyID Difficulty => difficulty;

    /// <summary>Whole seconds.</summary>
    public float TimeLimit => MathF.Round(Patience * difficulty switch
    {
        ChallengeLevelDifficultyID.Level1 => level.TimeTarget_Good,
        ChallengeLevelDifficultyID.Level2 => level.TimeTarget_Great,
        _ => level.TimeTarget_Epic,
    });
}
