/*
 * Draws one SavedTask as a line in a list. The constructor builds all widgets and fills them by
 * RefreshTaskItem, which reads the task afresh. The line does not listen to its task: whoever
 * changes the task, also in the received action, has to call RefreshTaskItem for the change to
 * show.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A line of a list of tasks: what to do, how far it is, what it pays, and a button that claims or leads there.</summary>
public sealed class UITaskEntry : UIAssembly
{
    readonly SavedTask _task;
    readonly (string Name, int Count) _reward;
    readonly UIProgress TaskProgress = Wide(Progress(Green, 300, 34));
    readonly UIButton ReceiveBtn;
    readonly UIButton GoToBtn;
    readonly Widget CompletedBtn = UIPrize.TickMark(72);
    readonly UIEntry _entry;

    /// <param name="picture">Something of 100 pixels.</param>
    public UITaskEntry(SavedTask task, Widget picture, string title, (string Name, int Count) reward, Action received, Action goThere)
    {
        (_task, _reward) = (task, reward);
        // The icon claims as the button does: both get the same action.
        TaskRewardIcon = new(100, received);
        // All three ends of the line sit in one space of fixed width, so lines in different states
        // stay aligned.
        Whole = _entry = new(picture, TaskProgress, TaskRewardIcon, new Surface(static (_, _) => { }, default, Row(0,
            ReceiveBtn = Button(Yellow, "UI/Claim", received, 190, height: 80),
            GoToBtn = Button(Blue, "UI/GoThere", goThere, 190, height: 80),
            CompletedBtn)) { Width = 190 });
        _entry.Title.Text = title;
        // Comes last, as it needs every widget above.
        RefreshTaskItem();
    }

    public UIPrize TaskRewardIcon { get; }

    public void RefreshTaskItem()
    {
        var state = _task.State;
        // The saved count may pass the end, since one step can add several: with 5 wanted, 4 done
        // and 3 more, 7 is saved, and 5/5 is shown.
        int wanted = _task.TimesToComplete, done = Math.Min(_task.TimesDoneSoFar, wanted);
        (TaskProgress.Value, TaskProgress.Text) = ((float)done / wanted, $"{done}/{wanted}");
        TaskRewardIcon.Show(_reward.Name, _reward.Count, state);
        _entry.State = state;
        // A task is in just one of these three states, so one of the three widgets shows at a
        // time.
        ReceiveBtn.SceneObject.Active = state == PrizeState.Ready;
        GoToBtn.SceneObject.Active = state == PrizeState.Coming;
        CompletedBtn.SceneObject.Active = state == PrizeState.Taken;
    }
}
