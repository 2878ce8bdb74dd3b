/*
 * Shows the prizes of the dip on a fixed set of cards, with the turns that are left. Refresh asks
 * for the day's turn, then copies prizes and turns from Sales.dailyLottery. A dip draws there
 * first, lets the prize fly and refreshes, so the drawn card shows as taken.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The lucky dip with all that is in it.</summary>
public sealed class EventItem_DailyChest : PayEventPage
{
    readonly UIPrize[] cardsList = [.. Enumerable.Range(0, 18).Select(static _ => new UIPrize(150))];
    readonly UITally buyCost = new("1f39f-fe0f", 150, 60);

    public EventItem_DailyChest() => Whole = Column(Far,
        Grid(6, Gap, [.. cardsList]), Row(Gap, buyCost, Button(Yellow, "UI/Sales/Dip", ClickRaffleBtn, 360)));

    /// <summary>Whoever looks here has today's turn.</summary>
    public override void Refresh()
    {
        // Runs again after each dip, so AddLuckTimes has to bear repeated calls on one day.
        Sales.dailyLottery.AddLuckTimes();
        var prizes = Sales.dailyLottery.GetAllRewards().Elements;
        // Card i stands for prize i: with 12 prizes, cards 12 to 17 are hidden.
        for (int i = 0; i < cardsList.Length; i++)
        {
            cardsList[i].SceneObject.Active = i < prizes.Count;
            if (i < prizes.Count) cardsList[i].Show(prizes[i].Element.PrefabName, 1, prizes[i].IsUnSelect ? PrizeState.Coming : PrizeState.Taken);
        }
        buyCost.Text = $"x{Sales.dailyLottery.LuckTimes}";
    }

    void ClickRaffleBtn()
    {
        if (Sales.dailyLottery.LuckTimes < 1) Toast.ShowTip("TaskResult/LotteryLess", InfoTextColorID.Red, TextTypeID.LocKey);
        else if (Sales.dailyLottery.ReceiveRandomReward() is { } prize)
        {
            LetFly(cardsList, prize);
            Refresh();
        }
    }
}
