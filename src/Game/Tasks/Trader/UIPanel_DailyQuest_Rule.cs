/*
 * Builds two small dialogs for the trader: one explains the rules in three lines, the other shows
 * a helper his reward and offers the way home. Both set up their window in the constructor, where
 * they also register as panels that open once at a time, and both close through UIManager. The
 * reward's icon stays unfilled until OnRefresh.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How one trades with the skipper.</summary>
[Panel("Prefabs/Plume/GameUI/UIPanel_DailyQuest_Rule")]
public sealed class UIPanel_DailyQuest_Rule : PopupUIBase
{
    public UIPanel_DailyQuest_Rule()
    {
        Window("UI/Trader/Rules", 900, close: Click_Close, content: Column(Far,
            Line("1f9a6", "UI/Trader/Rule1"), Line("1f381", "UI/Trader/Rule2"), Line("1f4c5", "UI/Trader/Rule3"),
            Button(Green, "Script/Button_GotIt", Click_Close, 340)));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    public void Click_Close() => UIManager.Instance.CloseUIPanel(this);

    static Row Line(string picture, string term) => Wide(Row(Gap, Icon(picture, 96, 5), Fill(Text(term, left: true))));
}

/// <summary>Shows a helper what the skipper has for him at home.</summary>
[Panel("Prefabs/Plume/GameUI/UIPanel_DailyQuest_RewardTip")]
public sealed class UIPanel_DailyQuest_RewardTip : PopupUIBase
{
    readonly UIPrize RewardIcon = new(220);

    public UIPanel_DailyQuest_RewardTip()
    {
        Window("Dialogs/Friend_InviteFriendReward", 760, isFeast: true, close: Click_Close, content: Column(Far,
            RewardIcon, Text("UI/Trader/Thanks"), Button(Green, "UI/Trader/GoHome", Click_BackSelfCamp, 340)));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    /// <summary>
    /// The name is read at each refresh rather than at construction, so it follows what
    /// DailyQuestManager holds by then; the count shown is fixed at 1.
    /// </summary>
    public override void OnRefresh() => RewardIcon.Show(DailyQuestManager.HelpRewardName, 1);

    public void Click_Close() => UIManager.Instance.CloseUIPanel(this);

    /// <summary>
    /// A garden without a name is passed on as an empty string, while the id goes through as it is.
    /// </summary>
    public void Click_BackSelfCamp() =>
        FirestoreSocialDataManager.SocialConfirm(FirestoreSocialDataManager.VisitFirebaseId, 1, FirestoreSocialDataManager.VisitGardenName ?? "", 0, null);
}
