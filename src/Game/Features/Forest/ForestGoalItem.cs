using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A floor worth looking forward to: every fifth, with the best of what may be there, and later with what was.</summary>
public sealed class ForestGoalItem : UIAssembly
{
    /// <summary>How far it is from one to the next.</summary>
    public const int Floors = 5;

    readonly UIPrize _best;

    public ForestGoalItem(int level, ForestType forest)
    {
        var floor = Label("", Lead, White, Night);
        floor.Text = $"{level}";
        LevelIndex = level;
        _best = new UIPrize(100).Show(ForestPrefabConfig.GetForestObjPrefabName(forest, BestOf(level)), 0);
        Whole = Row(Gap, Sized(floor, 60), _best);
    }

    public int LevelIndex { get; }

    /// <summary>The next one of them, also for whoever stands on it.</summary>
    public static int NextFrom(int level) => (level + Floors - 1) / Floors * Floors;

    /// <summary>Where he has got something, that is ticked, whether it was the best or not.</summary>
    public void Refresh(ForestRun run)
    {
        if (run.FoundOn(LevelIndex) is { } found) _best.Show(found, 0, PrizeState.Taken);
    }

    /// <summary>The rare ones take turns.</summary>
    static string BestOf(int level)
    {
        if (level == ForestRun.Top || ForestConfig.GetForestDataByIndex(level) is not { } floor) return ForestRun.GreatPrize;
        var loots = floor.rewardLootList;
        return LootTable.GetLoot_CreateIfNecessary(loots[^(1 + level / Floors % (loots.Length - 1))].lootPlus).GetAllLoots()[^1];
    }
}
