using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A floor worth looking forward to: every fifth, with the best of what may be there, and later with what was.</summary>
public sealed class ForestGoalItem : UIAssembly
{
    /// <summary>How far it is from one to the next.</summary>
    public const int Floors = 5;

    readonly UIPrize _best;
    readonly Widget _tick = UIPrize.TickMark(40);

    public ForestGoalItem(int level, ForestType forest)
    {
        var floor = Label("", Lead, White, Night);
        floor.Text = $"{level}";
        LevelIndex = level;
        string best = ForestConfig.GetForestDataByIndex(level)?.rewardLootList.FirstOrDefault(static loot => loot.isPromised)?.Best ?? ForestRun.GreatPrize;
        _best = new UIPrize(100).Show(ForestPrefabConfig.GetForestObjPrefabName(forest, best), 0);
        _tick.SceneObject.Active = false;
        Whole = Row(Gap, Sized(floor, 60), Over(_best, .86f, .14f, _tick));
    }

    public int LevelIndex { get; }

    /// <summary>The next one of them, also for whoever stands on it.</summary>
    public static int NextFrom(int level) => (level + Floors - 1) / Floors * Floors;

    /// <summary>Where he has got something, that is ticked, whether it was the best or not. The tick hides nothing of it.</summary>
    public void Refresh(ForestRun run)
    {
        if (run.FoundOn(LevelIndex) is not { } found) return;
        _best.Show(found, 0);
        _tick.SceneObject.Active = true;
    }
}
