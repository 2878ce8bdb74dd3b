/*
 * Builds the window for a finished goal. Praise fills in the goal's icon and text and focuses the
 * claim button, while RewardIcon is left for subclasses to fill.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Something is done: what it was, and what it pays.</summary>
public abstract class TaskDonePopup : NewTaskPopup
{
    readonly UIPrize taskIcon = new(150);
    readonly UILabel taskDesc = Text(size: Lead);
    readonly UIButton _claim;

    protected TaskDonePopup()
    {
        Window("UI/Goal/Done", 820, isFeast: true, tone: Red, content: Column(Gap,
            taskIcon, taskDesc, Over(new UISun(310), .5f, .5f, RewardIcon), _claim = Button(Yellow, "UI/Claim", Event_OnConfirm, 340)));
        // A tap outside claims too; Event_OnConfirm ignores it during the first second and once
        // answered.
        bgMaskBtn.Tapped = Event_OnConfirm;
    }

    protected UIPrize RewardIcon { get; } = new(220);

    public override void OnShowEnd() => Sounds.Play("popup_new_level");

    protected void Praise(Goal goal)
    {
        taskIcon.Show(goal.IconPrefabName, 0, PrizeState.Taken);
        taskDesc.Text = goal.Text;
        _claim.IsFocused = true;
    }
}
