/*
 * Decides from saved wins and remaining fog which lessons and tasks a returning player can skip.
 * The branches in SpareTheLessons run from the farthest progress to the least, and the first match
 * wins, so a later one must not be moved up. Lessons are marked done before a task is added.
 */
using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <summary>Players who come from an old version have done what is a lesson today.</summary>
static class OldPlayers
{
    /// <summary>Called at home. How far such a player is, his fogs and levels tell.</summary>
    public static void SpareTheLessons()
    {
        // Goes on only for versions from 1 up to just below the constant; 0 or less returns as
        // well.
        if (LocalDB.GetLastVersionCode() is < 1 or >= LocalDB.NewTaskTutorStartVersionCode) return;
        SpareFirstMerges();
        if (LevelDataManager.WasWon(Consts.LEVEL_START_4_CHALLENGE_OLD))
        {
            UI_TutorManager.MarkDone(Tip_CompleteLevel_hard);
            NewTutorTaskSystem.FinishAllNewTutorTask();
        }
        else if (LevelDataManager.WasWon(LevelManager.FormOf(Consts.LEVEL_START_4)))
            Turns.Ask(Moment.Free, TeachHardLevels);
        else if (LevelDataManager.WasWon(LevelManager.FormOf(Consts.LEVEL_START_1)))
        {
            UI_TutorManager.MarkDone(SD_Rewards_FirstLevel, Tip_TapBubble);
            if (UI_TutorManager.IsPending(Tip_SoulEgg1)) return;
            NewTutorTaskSystem.AddNewTaskFromCoding("CompleteLevel_02");
            NewTutorTaskSystem.CheckCompleteLevel02();
        }
        else if (!HasFog(FogGroupID.B) && UI_TutorManager.IsPending(Tip_AllAsleep)) NewTutorTaskSystem.AddNewTaskFromCoding("ElfHarvest");
    }

    static void SpareFirstMerges()
    {
        // With A0 gone and A still there, all the early lessons are spared; otherwise only the
        // second ball lesson, once the third merge is done.
        if (!HasFog(FogGroupID.A0) && HasFog(FogGroupID.A))
            UI_TutorManager.MarkDone(SD_MergeStep1, SD_MergeStep2, Tome_Essence, Tome_DeadLand, SD_TapBall, SD_TapBall_02, SD_MergeStep3);
        else if (!UI_TutorManager.IsPending(SD_MergeStep3)) UI_TutorManager.MarkDone(SD_TapBall_02);
    }

    static void TeachHardLevels()
    {
        // Checked when the turn comes, so a lesson finished in the meantime ends the tasks
        // instead.
        if (UI_TutorManager.IsPending(Tip_CompleteLevel_hard)) UI_TutorManager.TeachInTurn(Tip_CompleteLevel_hard);
        else NewTutorTaskSystem.FinishAllNewTutorTask();
    }

    static bool HasFog(FogGroupID group) => Board.Instance.m_fogMap.FogAreas.ContainsKey(group);
}
