/*
 * Shows the one prize for helping a friend, and offers the way home, where it is dropped as a loot
 * orb on arrival.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows a helper what the skipper has for him at home.</summary>
[Panel(Path)]
public sealed class UIPanel_DailyQuest_RewardTip : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_DailyQuest_RewardTip";

    readonly UIPrize RewardIcon = new(220);

    public UIPanel_DailyQuest_RewardTip()
    {
        Window("Dialogs/Friend_InviteFriendReward", 760, isFeast: true, close: Click_Close, content: Column(Far,
            RewardIcon, Text("UI/Trader/Thanks"), Button(Green, "UI/Trader/GoHome", Click_BackSelfCamp, 340)));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    /// <summary>
    /// The name is read at each refresh, not in the constructor, so a panel that is refreshed shows
    /// the present prize.
    /// </summary>
    public override void OnRefresh() => RewardIcon.Show(DailyQuestManager.HelpRewardName, 1);

    public void Click_Close() => UIManager.Instance.CloseUIPanel(this);

    public void Click_BackSelfCamp() => FriendPlace.Leave();
}
