/*
 * Maps three step words to their step types and the fields they fill, in order; nameof makes a
 * renamed field fail to compile.
 */
namespace Corvalis.Brambleton;

public sealed partial class TutorLine
{
    static partial void AddTasks(Dictionary<string, (Type Step, string[] InOrder)> kinds)
    {
        kinds["task-tip"] = (typeof(UI_TutorShowTaskTip), [nameof(UI_TutorShowTaskTip.tutorTaskID)]);
        kinds["close-task-tip"] = (typeof(UI_TutorCloseTaskTip), [nameof(UI_TutorCloseTaskTip.delayTime)]);
        kinds["task"] = (typeof(UI_TutorTaskUnlock), [nameof(UI_TutorTaskUnlock.tutorTaskID)]);
    }
}
