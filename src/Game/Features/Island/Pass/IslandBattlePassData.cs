namespace Corvalis.Brambleton;

/// <summary>What the island's passes are about.</summary>
public sealed class IslandBattlePassData
{
    public List<BattlePassDataGroup> IslandBattlePassDataGroups = [];

    /// <summary>Those of the first half of a week.</summary>
    public List<BattlePassDataGroup> IslandBattlePassPlusDataGroups = [];

    /// <summary>Prizes that follow what the player has found on the island, by the names that stand for them.</summary>
    public Dictionary<string, List<IslandBattlePassDataCustomRewardItem>> IslandBattlePassDataCustomRewards = [];
}

/// <param name="ProgressPrefabName">Whoever has found this …</param>
/// <param name="RewardPrefabName">… gets that. The last one is for everybody else.</param>
public sealed record IslandBattlePassDataCustomRewardItem(string ProgressPrefabName, string RewardPrefabName);
