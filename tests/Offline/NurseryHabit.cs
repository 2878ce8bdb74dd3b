/*
 * Finds the first shown task that can be received, and returns an action that finishes and settles
 * it, then claims under each reward key of its chapter.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>He brings the little one whatever it wishes for.</summary>
sealed class NurseryHabit : Habit
{
    public override (string Gift, Action Take)? Look(Resident player)
    {
        if (BabyTaskSystem.GetCurrentShowTaskData().Find(static task => task.IsCanReceive) is not { } wish) return null;
        // None of this happens until the caller runs the action.
        return ("little one", () =>
        {
            BabyTaskSystem.FinishTaskData(wish.taskID);
            BabyTaskSystem.Settle(wish);
            var chapter = BabyTaskSystem.GetChapterData(wish.ChapterID)!;
            foreach (int pieces in chapter.rewardDict.Keys) BabyTaskSystem.ClaimReward(chapter, pieces);
        });
    }
}
