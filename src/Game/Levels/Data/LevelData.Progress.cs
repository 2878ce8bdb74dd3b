namespace Corvalis.Brambleton;

/// <remarks>Every few wins bring a reward: first the level's own, then two that all levels share, and then again.</remarks>
public sealed partial class LevelData
{
    const int RewardsInARound = 3;

    public static string k_levelProgressReward2 = "";
    public static string k_levelProgressReward3 = "";
    public static int k_baseWinsToReward1;
    public static int k_baseWinsToReward2;
    public static int k_baseWinsToReward3;

    /// <summary>How many more wins each further round takes.</summary>
    public static int k_winRequirementIncrement;

    public static RangeI? k_countRangePerNormalFreeItem;
    public static float k_chanceOfFreeEggChest;
    public static float k_chanceOfFreeEggVaultInsteadOfChest;
    public static float k_goodTimeMultForDefaultBestTime;

    public bool HasProgressRewards => !IsAHomeArea && LevelProgressReward1 != "";

    /// <summary>1, 2 or 3.</summary>
    public int GetCurrentProgressRewardNumber() => NumProgressRewardsCollected % RewardsInARound + 1;

    public string GetProgressRewardPrefabName() => !HasProgressRewards ? "" : GetCurrentProgressRewardNumber() switch
    {
        1 => LevelProgressReward1,
        2 => k_levelProgressReward2,
        _ => k_levelProgressReward3,
    };

    public int GetTotalWinsNeededForThisProgressReward() => !HasProgressRewards
        ? int.MaxValue
        : NumProgressRewardsCollected / RewardsInARound * k_winRequirementIncrement + GetCurrentProgressRewardNumber() switch
        {
            1 => k_baseWinsToReward1,
            2 => k_baseWinsToReward2,
            _ => k_baseWinsToReward3,
        };

    public int GetWinsNeededForNextReward() => GetTotalWinsNeededForThisProgressReward() - TimesWonSinceLastReward;

    /// <summary>How often he really has to win: the first win counts twice.</summary>
    public int WinsToNextReward => Math.Max(1, GetWinsNeededForNextReward() - (TimesWon == 0 ? 1 : 0));

    public int GetProgressToProgressReward() => TimesWonSinceLastReward;

    public float GetProgressPercentToProgressReward() => (float)TimesWonSinceLastReward / GetTotalWinsNeededForThisProgressReward();
}
