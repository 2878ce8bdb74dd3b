using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What the owl gives to those who have reached all goals of an event; the best of it stands in the middle.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/EventUI/Common/TaskPanel/UIPanel_Event_Task")]
public sealed class UIPanelEventLevelGoalReward : PopupUIBase
{
    readonly UIPrize[] rewardItemList = [new(140), new(190), new(140)];
    readonly UIProgress progressBar = new(Green, 300, 44) { Share = 1 };
    readonly UIButton claimBtn;

    public UIPanelEventLevelGoalReward() => Window("UI/Event/Goals", 860, close: OnConfirm, content: Column(Far,
        Row(Gap, rewardItemList[0], Over(new UISun(290), .5f, .5f, rewardItemList[1]), rewardItemList[2]),
        Text("UI/Event/GoalsNote"), Wide(Row(Near, Icon("1f3af", 64, 4), progressBar)), claimBtn = Button(Yellow, "UI/Claim", OnClaimReward, 320)));

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        (string Name, int Count)[] rewards = [("Magic_Coin_4_Root", 2), ("Dragon_Owl_Nest", 1), ("Premium_3_Root", 1)];
        for (int i = 0; i < rewards.Length; i++) rewardItemList[i].Show(rewards[i].Name, rewards[i].Count);
        (progressBar.Value, progressBar.Text) = (5 / 8f, "5/8");
        claimBtn.IsEnabled = false;
    }

    void OnConfirm() => UIManager.Instance.CloseUIPanel(this);

    void OnClaimReward() { }
}
