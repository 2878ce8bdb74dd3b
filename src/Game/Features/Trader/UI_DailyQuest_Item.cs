using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A step of the skipper's list: what everybody gets for it, and what the guests of the first class get besides.</summary>
public sealed class UI_DailyQuest_Item : UIAssembly
{
    public const float Height = 124;

    const float PrizeSize = 100;

    readonly UILabel ItemLevel;
    readonly UIPrize RewardItem;
    readonly UIPrize VipRewardItem;
    DailyQuestRewardDataItem? _reward, _vipReward;

    /// <param name="received">Any of them takes all that can be had.</param>
    public UI_DailyQuest_Item(int level, Action received)
    {
        RewardItem = new(PrizeSize, received);
        VipRewardItem = new(PrizeSize, received);
        ItemLevel = Label(size: 32);
        ItemLevel.Text = $"{level}";
        var number = new Surface(static (canvas, place) => canvas.Candy(place, place.Width / 2, Paper), new(0, 0, 0, 6), ItemLevel)
        {
            Width = 68,
            Height = 68,
        };
        Whole = new Surface(PaintLane, new(24, 12, 44, 12), Row(0, number, Fill(Space(0)), RewardItem, Space(88), VipRewardItem)) { Height = Height };
    }

    /// <summary>What can be had here now, and where it is shown.</summary>
    public IEnumerable<(RewardItemSystem.RewardGroup? Prizes, Widget ShownAt)> Due =>
        from it in new (DailyQuestRewardDataItem? Prize, UIPrize Slot)[] { (_reward, RewardItem), (_vipReward, VipRewardItem) }
        where it.Slot.State == PrizeState.Ready
        select (it.Prize?.rewardList, (Widget)it.Slot);

    public void Show(DailyQuestRewardDataItem reward, PrizeState state, DailyQuestRewardDataItem? vipReward, PrizeState vipState)
    {
        (_reward, _vipReward) = (reward, vipReward);
        Show(RewardItem, reward, state);
        Show(VipRewardItem, vipReward, vipState);
    }

    static void Show(UIPrize prize, DailyQuestRewardDataItem? reward, PrizeState state)
    {
        var first = reward?.rewardList?.groupData.FirstOrDefault();
        prize.Show(first?.name ?? "", first?.count ?? 0, state);
    }

    /// <summary>The right end belongs to the first class.</summary>
    static void PaintLane(SKCanvas canvas, SKRect place)
    {
        const float Radius = 28, VipWidth = 190;

        using var clip = canvas.ClipTo(place, Radius);
        canvas.FreeLane(place);
        canvas.PaidLane(place with { Left = place.Right - VipWidth });
    }
}
