/*
 * Draws one voyage as a lane with its number at the left, then the common reward and the
 * first-class reward. The constructor fixes the number and passes each prize its own callback.
 * Show fills the two prizes independently, so one can be Ready while the other is Locked.
 * PaintLane draws the background behind them.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A voyage of the trader: what everybody gets for it, and what the guests of the first class get besides.</summary>
public sealed class UI_DailyQuest_Item : UIAssembly
{
    const float PrizeSize = 100;

    readonly UILabel ItemLevel;
    readonly UIPrize RewardItem;
    readonly UIPrize VipRewardItem;

    public UI_DailyQuest_Item(int level, Action received, Action vipReceived)
    {
        RewardItem = new(PrizeSize, received);
        VipRewardItem = new(PrizeSize, vipReceived);
        ItemLevel = Label(size: 32);
        ItemLevel.Text = $"{level}";
        var number = new Surface(static (canvas, place) => canvas.Candy(place, place.Width / 2, Paper), new(0, 0, 0, 6), ItemLevel)
        {
            Width = 68,
            Height = 68,
        };
        Whole = new Surface(PaintLane, new(24, 12, 44, 12), Row(0, number, Fill(Space(0)), RewardItem, Space(88), VipRewardItem));
    }

    public void Show((string Name, int Count, PrizeState State) reward, (string Name, int Count, PrizeState State) vip)
    {
        RewardItem.Show(reward.Name, reward.Count, reward.State);
        VipRewardItem.Show(vip.Name, vip.Count, vip.State);
    }

    /// <summary>The right end belongs to the first class.</summary>
    static void PaintLane(SKCanvas canvas, SKRect place)
    {
        // The paid part is measured from the right edge: in a place from 0 to 600 it covers 410 to
        // 600. The padding and spaces in the constructor keep the first-class prize over it, so
        // change them together.
        const float Radius = 28, VipWidth = 190;

        // Held until the method ends, so that both lanes are cut to the rounded corners. The free
        // lane fills the whole place first, and the paid one is painted over its right end.
        using var clip = canvas.ClipTo(place, Radius);
        canvas.FreeLane(place);
        canvas.PaidLane(place with { Left = place.Right - VipWidth });
    }
}
