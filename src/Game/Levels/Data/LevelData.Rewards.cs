namespace Corvalis.Brambleton;

/// <summary>What a won level gives.</summary>
public sealed partial class LevelData
{
    const string DefaultFirstDrop = "Vuzozuzazed_1";

    public string LevelLootPrefix = "";

    /// <summary>The star that a goal drops if it names no reward of its own.</summary>
    public string GoalRewardPrefab = "";

    public MatchObjectDefinition? FreeRewardEgg;
    public MatchObjectDefinition? RareRewardEgg;
    public MatchObjectDefinition? FreeCoin1;
    public RangeI? FreeCoin_CountRange;
    public MatchObjectDefinition? FreeReward_Chance1;
    public MatchObjectDefinition? FreeReward_Chance2;
    public MatchObjectDefinition? PremiumReward;
    public float PremiumRewardChance;
    public MatchObjectDefinition? EliteReward_Nest;
    public MatchObjectDefinition? ExaltedReward_Nest;
    public int MaxFreeLoot;

    public MatchObjectDefinition? FirstDropReward = FindObject(DefaultFirstDrop);
    public int FirstDropRewardCount = 1;

    public string[]? TimedChests_BasicSize;
    public string[]? TimedChests_BigSize;

    /// <summary>Comes after the first wins; the next two are the same for all levels.</summary>
    public string LevelProgressReward1 = "";

    /// <summary>What the latest win has brought on top; empty if nothing.</summary>
    public string RewardPrefabNameEarned = "";

    /// <summary>One of its eggs.</summary>
    public MatchObjectDefinition? GetRandomEggRewardDef() =>
        FreeRewardEgg is null || (RareRewardEgg is not null && !Globals.CoinFlip()) ? RareRewardEgg : FreeRewardEgg;

    public Template? GetRandomEggReward() => GetRandomEggRewardDef() is { } egg ? PrefabDB.GetPrefab(egg.PrefabName) : null;

    public bool HasTimedChests => TimedChests_BasicSize is not null;

    public bool HasFreeRewards => FreeRewardEgg is not null;

    public bool HasPickAndChooseRewards => FreeReward_Chance1 is not null && FreeRewardEgg is not null;

    static MatchObjectDefinition? FindObject(string prefabName) => MatchObjectDefinition.Definitions[prefabName];
}
