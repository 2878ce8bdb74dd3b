namespace Corvalis.Brambleton;

/// <summary>What an advert pays.</summary>
public enum ADRewardType
{
    None,
    WaitForSet,
    Energy,
    SleeperTime,
    LevelTime,
    ReduceOpenChestCost,
}
