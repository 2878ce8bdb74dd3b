namespace Corvalis.Brambleton;

/// <remarks>When it is over, what the player hasn't reached can still be had for dew, step by step.</remarks>
public abstract partial class Feast
{
    const float ShareOfPrice = .75f;

    /// <summary>The first step that he hasn't reached, from 1 on; 0 when there is none.</summary>
    public int Missed => Progress.FindIndex(static it => !it.isCompleted) + 1;

    /// <summary>What it costs now.</summary>
    public int PriceOfMissed(int step) => (int)(Prizes[step - 1].gemPrice * ShareOfPrice);

    /// <summary>Buys it, with its golden prize for whoever has a ticket.</summary>
    public bool BuyMissed(int step)
    {
        if (step < 1 || step != Missed) return false;
        int price = PriceOfMissed(step);
        bool isBought = Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.BUY_ITEM, () =>
        {
            Progress[step - 1] = Progress[step - 1] with { isCompleted = true };
            bool[] rows = HasTicket ? [false, true] : [false];
            GiveAtHome([.. rows.SelectMany(isGolden => GoodsOf(step, isGolden))]);
            foreach (bool isGolden in rows) Mark(step, isGolden);
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.EventAllGemSpend, price);
        });
        if (isBought) Track("remains_replacement", $"{price}");
        return isBought;
    }

    /// <summary>The player is there, and sees it come.</summary>
    public static void GiveAtHome(IReadOnlyList<GoodsData> goods) => Globals.ClaimGoodsReward(goods, RewardFromType.EventLevelReclaimScoreReward, giveLevel: true);
}
