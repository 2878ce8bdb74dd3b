/*
 * Lists the star milestones of the growth fund, a row for each, with its prizes and a button that
 * follows the row's claim state. Refresh empties the column and builds the rows anew. A claim that
 * succeeds calls Refresh again, so no row is ever updated in place.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What stars pay, row by row.</summary>
public sealed class EventItem_LifeFund : PayEventPage
{
    readonly Column gridRoot = Column(Near);

    public EventItem_LifeFund() => Whole = Wide(Scroll(Wide(gridRoot), PageHeight));

    public override void Refresh()
    {
        gridRoot.Clear();
        // The index goes in as an argument, so the click handler of each row keeps its own id.
        for (int id = 0; id < GrowthFundData.All.Count; id++) gridRoot.Add(Wide(Milestone(id)));
    }

    Surface Milestone(int id)
    {
        var data = GrowthFundData.All[id];
        var prizes = data.rewardList.Select(static reward => new UIPrize(92).Show(Currencies.CurrencyIconPrefabs[reward.currencyId]!, reward.addNumer));
        var button = new UIPrice(() =>
        {
            if (Sales.growthFund.ReceiveGrowthFund(id)) Refresh();
        }, 300);
        var state = Sales.growthFund.GetIndexReceiveState(id);
        if (state == ReceiveStateID.CanReceive) button.Say("UI/Claim", Green);
        else if (state == ReceiveStateID.Received) button.Refuse("UI/Btn/Active");
        else button.Count("2b50", $"{LevelDataManager.TotalStarsEarned}/{data.limitStar}");
        return Plate(Row(Gap, new UISlot("2b50", 92), Label($"{data.limitStar}", Lead), Fill(Row(Near, [.. prizes])), button));
    }
}
