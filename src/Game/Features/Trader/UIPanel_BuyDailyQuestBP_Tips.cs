/*
 * Lists the prizes of the first class in use and leaves the purchase itself to
 * UIPanel_DailyQuest_new, marked as coming from a reminder.
 */
namespace Corvalis.Brambleton;

/// <summary>Reminds of what the trader's first class pays. His list waits for the answer.</summary>
[Panel(Path)]
public sealed class UIPanel_BuyDailyQuestBP_Tips() : PassReminder("UI/Trader/Reminder", "UI/Trader/First")
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BuyDailyQuestBP_Tips";

    protected override IEnumerable<(string Name, int Count)> Rewards => DailyQuestManager.VipRewardDataItems
        .SelectMany(static item => item.rewardList?.groupData ?? []).Select(static reward => (reward.name, reward.count));

    protected override int BillingId => UIPanel_DailyQuest_new.BillingId;

    protected override bool IsOver => DailyQuestManager.ReclaimReady;

    public static void AfterPurchase() => AfterPurchase(Path);

    protected override void ClickBuyBtn() => UIPanel_DailyQuest_new.Event_Buy_Pressed_New(fromTip: true);

    protected override void Collect()
    {
        // A list that is over makes way for the next one here; one that still runs is only paid
        // out and saved.
        Deal.Close(static () => DailyQuestManager.ReceiveAllReward(updateReclaim: true));
        UIPanel_DailyQuest_new.UpdatePanelInfo();
    }

    protected override void End()
    {
        // Collecting comes first, as it also redraws the trader's panel, which is hidden
        // afterwards.
        Collect();
        UIPanel_DailyQuest_new.Hide();
    }
}
