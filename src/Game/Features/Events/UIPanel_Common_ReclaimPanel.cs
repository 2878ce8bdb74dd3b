/*
 * Offers two things after an event: the next step's prizes at a lowered price, and the ticket. The
 * constructor lays out both offers below the row of prizes, and OnRefresh fills them with samples,
 * taking the row, the two prizes and the step's name from the same step number so that they agree.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An event is over. The next step that wasn't reached can still be had for a little dew, and so can the golden row.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/EventUI/Common/EnterPanel/UIPanel_Event_ReclaimPanel")]
public sealed class UIPanel_Common_ReclaimPanel : PopupUIBase
{
    const float Seen = 1180;

    readonly Row rewardItemGrid = Row(0);
    readonly UIPrize _free = new(112), _gold = new(112);
    readonly UILabel _step = Label("", Lead);
    readonly UIOldPrice GemCost = new();
    readonly UIPrice GemCost_Discount;
    readonly UIPrice VipCost;

    public UIPanel_Common_ReclaimPanel()
    {
        // Made here and not at the fields, because a field's initializer can't refer to methods of
        // the instance. They must exist before Window lays them out.
        GemCost_Discount = new(Event_ReclaimReward, 170);
        VipCost = new(Event_BuyVip, 230);
        Window("UI/Pass/Nearly", 1300, close: OnCancel, content: Column(Gap, Text("UI/Event/Reclaim/Note"), Scroll(rewardItemGrid, Seen, across: true), Row(Gap,
            Offer(Row(Near, _free, _gold), _step, Row(Near, GemCost, GemCost_Discount), 3),
            Offer(Icon("1f3ab", 120, 6), Label("UI/Event/Reclaim/Ticket", Lead), VipCost, 2))));
    }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        // The first step after the last one reached. Being a constant, it needs Reached to be a
        // constant too.
        const int Next = SampleEvent.Reached + 1;

        SampleEvent.Fill(rewardItemGrid, ready: Next);
        // Takes just the first of the golden prizes, so the step must have at least one.
        var (gold, free) = (SampleEvent.Step(Next).Gold[0], SampleEvent.Step(Next).Free);
        _free.Show(free.Name, free.Count);
        _gold.Show(gold.Name, gold.Count, PrizeState.Locked);
        _step.Text = Terms.Say("UI/Event/Reclaim/Step", Next);
        // The lowered price is given twice, here and to the button below; change both together.
        GemCost.Show(before: 30, now: 22);
        GemCost_Discount.Ask(CurrencyID.Premium, 22);
        GemCost_Discount.Button.IsFocused = true;
        VipCost.Ask(CurrencyID.Premium, 600);
        VipCost.Button.Tone = Paper;
    }

    /// <param name="share">Of the width.</param>
    static Surface Offer(Widget picture, UILabel name, Widget price, float share)
    {
        // The shares are weights, not parts of one: 3 and 2 divide the row three to two.
        var offer = Plate(Row(Gap, picture, Fill(Column(Near, name, price))));
        offer.Share = share;
        return offer;
    }

    void OnCancel() => UIManager.Instance.CloseUIPanel(this);

    void Event_ReclaimReward() { }

    void Event_BuyVip() { }
}
