namespace Corvalis.Brambleton;

/// <remarks>What would have been in the suitcases that stay closed. Nobody gets any of it.</remarks>
public sealed partial class ForestRun
{
    static readonly string[] FromTheTop = ["Element_SoulEgg_5", "ForestElf2_6", "Premium_4_Root", "ForestElf1_Nest", GreatPrize];

    /// <summary>What is worth the climb. The nest comes twice.</summary>
    public static readonly IReadOnlyList<string> Prizes = ["ForestElf1_3", "ForestElf2_3", "ForestElf1_Nest", "ForestElf2_0", "ForestElf1_0", .. FromTheTop];

    /// <summary>The last pick was lucky.</summary>
    bool HasGetLuckyReward { get; set; }

    /// <param name="closed">How many are still closed.</param>
    /// <returns>A thing for each, in the order in which they open; empty for a Yawn.</returns>
    public IReadOnlyList<string> GetShowRewards(int closed)
    {
        bool hasYawn = CurForestLevel > 1 && !IsCurlevelSafe && !CurLevelData.IsSafeLevel;
        int yawn = hasYawn ? Globals.RandomInt(0, closed - 1) : -1, lucky = HasGetLuckyReward ? -1 : Globals.RandomInt(0, closed - 1);
        var opened = GetOpenIndexByLevel(CurForestLevel);
        List<string> names = [];
        for (int i = 0; i < CurLevelData.rewardLootList.Length; i++)
            if (!opened.Contains(i)) names.Add(CurLevelData.rewardLootList[i].GetShowReward(names.Count == lucky));
        ConfusionRewardList(names);
        var things = new Queue<string>(names.Select(name => name == "" ? "" : ForestPrefabConfig.GetForestObjPrefabName(Forest.type, name)));
        return [.. Enumerable.Range(0, closed).Select(i => i != yawn && things.TryDequeue(out string? thing) ? thing : "")];
    }

    /// <summary>Ten things that may be found further up: what the next cottage has, and the best of all.</summary>
    public IEnumerable<string> GetNextPrizes()
    {
        int cottage = Math.Min(ForestGoalItem.NextFrom(CurForestLevel), Top - ForestGoalItem.Floors);
        List<string> names = [], usual = [];
        foreach (var loot in ForestConfig.GetForestDataByIndex(cottage)!.rewardLootList.Reverse())
        {
            var all = LootTable.GetLoot_CreateIfNecessary(loot.lootPlus).GetAllLoots();
            names.AddRange(all.Skip(all.Count > 1 ? 1 : 0).Take(1));
            if (all.Count > 1) usual.Add(all[0]);
        }
        if (Globals.RandomElement(usual) is { } one) names.Add(one);
        names.AddRange(FromTheTop);
        return (names.Count == Prizes.Count ? names : Prizes).Select(name => ForestPrefabConfig.GetForestObjPrefabName(Forest.type, name));
    }

    /// <summary>Else the best one would always be at the same end.</summary>
    static void ConfusionRewardList(List<string> names)
    {
        int roll = Globals.RandomInt(0, 9);
        int other = names.Count > 2 ? roll >= 7 ? 0 : roll >= 4 ? 1 : -1 : names.Count == 2 && roll >= 6 ? 0 : -1;
        if (other >= 0) (names[^1], names[other]) = (names[other], names[^1]);
    }
}
