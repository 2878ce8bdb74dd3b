/*
 * Sells random cards for premium currency, one or ten at a time, under a grid of what can be
 * drawn. Refresh fills the grid and sets both prices. A click draws through LuckyCard, and what
 * came out flies off from its slot in the grid.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Cards for dew, one or ten.</summary>
public sealed class EventItem_Raffle : PayEventPage
{
    readonly UIPrize[] cardList = [.. Enumerable.Range(0, 12).Select(static _ => new UIPrize(150))];
    readonly UIPrice raffleOneCost, raffleTenCost;

    public EventItem_Raffle()
    {
        raffleOneCost = new(ClickRaffleOneBtn, 300);
        raffleTenCost = new(ClickRaffleTenBtn, 300);
        Whole = Column(Far, Grid(6, Gap, [.. cardList]), Text("UI/Sales/CardsNote", Small, Soft),
            Row(Far, Column(Near, Label("UI/Sales/OneCard"), raffleOneCost), Column(Near, Label("UI/Sales/TenCards"), raffleTenCost)));
    }

    public override void Refresh()
    {
        for (int i = 0; i < cardList.Length; i++)
        {
            // With 9 cards in the sheet, slots 9 to 11 are hidden; a thirteenth card would have no
            // slot.
            cardList[i].SceneObject.Active = i < CardItem.All.Count;
            if (i < CardItem.All.Count) cardList[i].Show(CardItem.All[i].prefabName, 1);
        }
        raffleOneCost.Ask(CurrencyID.Premium, LuckyCard.CARD_PUMP_GEM);
        raffleTenCost.Ask(CurrencyID.Premium, LuckyCard.CARD_PUMP_GEM_TEN);
    }

    void ClickRaffleOneBtn()
    {
        if (Sales.luckyCard.SinglePump() is { } card) LetFly(cardList, card);
    }

    /// <summary>
    /// Null, when the draw wasn't paid, becomes an empty list.
    /// </summary>
    void ClickRaffleTenBtn() => LetFly(cardList, Sales.luckyCard.TenPump() ?? []);
}
