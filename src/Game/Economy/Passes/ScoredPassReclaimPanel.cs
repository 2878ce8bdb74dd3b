/*
 * Fills the reclaim panel from a scored pass: prizes come from the level the pass gives for its
 * score now, and completing the panel calls ForceFinishLevel on it.
 */
namespace Corvalis.Brambleton;

/// <summary>Offers the level that was missed in a pass of a few days.</summary>
public abstract class ScoredPassReclaimPanel : PassReclaimPanel
{
    protected abstract ScoredPass Pass { get; }

    /// <summary>
    /// Null when that level is at or past LevelCount, or has no rewards.
    /// </summary>
    protected override (string Name, int Count)? Free => RewardOf(isGolden: false);

    protected override (string Name, int Count)? Golden => Pass.isBuyVip ? RewardOf(isGolden: true) : null;

    protected override GemSpendTo? SpentFor => null;

    protected override void Complete() => Pass.ForceFinishLevel();

    (string, int)? RewardOf(bool isGolden) =>
        Pass.GetLevelByScoreNow() is var level && level < Pass.LevelCount && Pass.RewardsOf(level, isGolden) is [var reward, ..] ? (reward.name, reward.count) : null;
}
