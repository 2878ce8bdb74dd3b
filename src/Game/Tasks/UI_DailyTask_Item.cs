/*
 * Draws one task row from plain values given to its constructor: picture, title, progress and
 * reward. The constructor works out a PrizeState once and hands it to Show, which styles the entry
 * and picks the control at its end. Claiming calls Show again with Taken, so the row changes
 * without being rebuilt.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>One of today's tasks, with what it pays.</summary>
public sealed class UI_DailyTask_Item : UIAssembly
{
    readonly UIProgress TaskProgress = Wide(Progress(Green, 300, 34));
    readonly UIPrize TaskRewardIcon = new(100);
    readonly UIButton ReceiveBtn;
    readonly UIButton GoToBtn;
    readonly Widget CompletedBtn = UIPrize.TickMark(72);
    readonly UIEntry _entry;

    /// <param name="picture">That of its kind.</param>
    public UI_DailyTask_Item(string picture, string title, int done, int wanted, string reward, int count, bool isPaid = false)
    {
        Whole = _entry = new(new UISlot(picture, 100), TaskProgress, TaskRewardIcon, new Surface(static (_, _) => { }, default, Row(0,
            ReceiveBtn = Button(Yellow, "UI/Claim", Event_Receive, 190, height: 80),
            GoToBtn = Button(Blue, "UI/GoThere", Event_GoTo, 190, height: 80),
            CompletedBtn)) { Width = 190 });
        _entry.Title.Text = Terms.Find(title);
        (TaskProgress.Value, TaskProgress.Text) = ((float)done / wanted, $"{done}/{wanted}");
        TaskRewardIcon.Show(reward, count);
        // Being paid outranks progress: 12 of 12 is Taken if paid and Ready if not, while 12 of 20
        // is Coming.
        Show(isPaid ? PrizeState.Taken : done >= wanted ? PrizeState.Ready : PrizeState.Coming);
    }

    /// <summary>
    /// Ready, Coming and Taken each leave one control active; a state such as Locked or Missed
    /// would hide all three.
    /// </summary>
    void Show(PrizeState state)
    {
        _entry.State = state;
        ReceiveBtn.SceneObject.Active = state == PrizeState.Ready;
        GoToBtn.SceneObject.Active = state == PrizeState.Coming;
        CompletedBtn.SceneObject.Active = state == PrizeState.Taken;
    }

    void Event_Receive() => Show(PrizeState.Taken);

    void Event_GoTo() { }
}
