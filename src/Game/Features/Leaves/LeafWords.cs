namespace Corvalis.Brambleton;

/// <summary>The chests of the leaves are others in each season.</summary>
sealed class LeafWords : RewardWord
{
    protected override string StandsFor(string word, bool isFestival) => LeafChestConfig.GetLeafChestPrefabName(LeafActivityManager.CurActivityType, word);
}
