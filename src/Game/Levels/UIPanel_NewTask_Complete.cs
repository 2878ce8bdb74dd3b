using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A goal is reached: what it was, and what it pays.</summary>
[Panel("Prefabs/Plume/GameUI/UIPanel_NewTask_Complete"), NotBuilt]
public sealed class UIPanel_NewTask_Complete : PopupUIBase
{
    readonly UIPrize taskIcon = new(150);
    readonly UILabel taskDesc = Text(size: Lead);
    readonly UIPrize RewardIcon = new(220);
    readonly UIButton _claim;

    public UIPanel_NewTask_Complete() => Window("UI/Goal/Done", 820, isFeast: true, tone: Red, content: Column(Gap,
        taskIcon, taskDesc, Over(new UISun(310), .5f, .5f, RewardIcon), _claim = Button(Yellow, "UI/Claim", Event_Claim, 340)));

    void Event_Claim() => UIManager.Instance.CloseUIPanel(this);

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        taskIcon.Show("Vuzozuzazed_2", 0, PrizeState.Taken);
        taskDesc.Text = Terms.Find("UI/Goal/Sample");
        RewardIcon.Show("Fallen_Star_1", 1);
        _claim.IsFocused = true;
    }
}
