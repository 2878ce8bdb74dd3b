/*
 * Writes the progress of tasks and chapters to two save records, and lays it back over the tables
 * that InitSystem has read from the sheets. Only ids, flags and marks are stored; texts, rewards
 * and star conditions come from the sheets at each start. LoadFromSaveData has to run once both
 * tables are filled and before Unlock, which works from the loaded flags.
 */
namespace Corvalis.Brambleton;

/// <remarks>It has two files of its own.</remarks>
public static partial class BabyTaskSystem
{
    /// <summary>
    /// NurseryFeature registers the two records under these same names.
    /// </summary>
    internal const string TaskFile = "BabyTaskTask", ChapterFile = "BabyTaskChapter";

    public static void SaveBabyTask()
    {
        QVSaveLoad.Save(new SaveData_BabyTask_TaskData
        {
            taskDataList = [.. _tasks.Values.Select(static task => new SaveData_BabyTask_TaskInfo
            {
                taskID = task.taskID, isUnlock = task.IsUnlock, IsCollected = task.IsCollected, IsPlayOver = task.IsPlayOver,
            })],
        }, TaskFile);
        QVSaveLoad.Save(new SaveData_BabyTask_ChapterData
        {
            chapterDataList = [.. _chapters.Values.Select(static chapter => new SaveData_BabyTask_ChapterInfo
            {
                ChapterID = chapter.ChapterID, isUnlock = chapter.IsUnlock,
                pictureUnlockArray = [.. chapter.PictureUnlockArray], isCollectArray = [.. chapter.isCollectArray],
            })],
        }, ChapterFile);
    }

    /// <summary>What there is no more is dropped.</summary>
    static void LoadFromSaveData()
    {
        // A missing record or list counts as empty. A task without a saved entry keeps the flags
        // it was made with.
        foreach (var saved in QVSaveLoad.Load<SaveData_BabyTask_TaskData>(TaskFile)?.taskDataList ?? [])
            if (_tasks.TryGetValue(saved.taskID ?? "", out var task)) (task.IsUnlock, task.IsCollected, task.IsPlayOver) = (saved.isUnlock, saved.IsCollected, saved.IsPlayOver);
        foreach (var saved in QVSaveLoad.Load<SaveData_BabyTask_ChapterData>(ChapterFile)?.chapterDataList ?? [])
        {
            if (!_chapters.TryGetValue(saved.ChapterID, out var chapter)) continue;
            chapter.IsUnlock = saved.isUnlock;
            (chapter.PictureUnlockArray, chapter.isCollectArray) = (Fit(saved.pictureUnlockArray), Fit(saved.isCollectArray));
        }

        // Brings a list to exactly 12 marks, since pieces are used as indices: 3 saved marks
        // become 15 with the zeros and are cut to 12, 14 lose their last two, and null gives
        // twelve zeros.
        static int[] Fit(List<int>? marks) => [.. (marks ?? []).Concat(new int[BabyTask_ChapterData.Pieces]).Take(BabyTask_ChapterData.Pieces)];
    }
}
