/*
 * Makes the last offers of an event that has ended: the next missed step for dew, and the ticket
 * for the golden row. OnRefresh loads the prizes, reads Feast.Left and closes the panel if nothing
 * is left; otherwise ShowOffers draws both offers. Buying a step runs from Event_ReclaimReward
 * through a confirmation to CompletePurchase. Leaving runs through OnCancel, which asks first
 * while something can still be bought, and OnRemove then closes the event for good.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An event is over. The next step that wasn't reached can still be had for a little dew, and so can the golden row.</summary>
/// <remarks>Whoever leaves it is done with the event.</remarks>
[Panel(Path)]
[Panel(FestivalPath)]
public sealed class UIPanel_Common_ReclaimPanel : FeastPanel
{
    public const string Path = "Prefabs/Plume/EventUI/Common/EnterPanel/UIPanel_Event_ReclaimPanel",
        FestivalPath = "Prefabs/Plume/EventUI/Common/EnterPanel/UIPanel_Festival_ReclaimPanel";

    const float Seen = 1180;

    readonly FeastLanes rewardItemGrid = new(Seen);
    readonly UIPrize _free = new(112), _gold = new(112);
    readonly UILabel _feast = Label("", Lead), _step = Label("", Lead);
    readonly UIOldPrice GemCost = new();
    readonly UIPrice GemCost_Discount;
    readonly UIPrice VipCost;
    readonly Surface _nextOffer, _ticketOffer;
    readonly UIButton ContinueBtn;

    /// <summary>
    /// The first is set once the panel has fully appeared and lets OnRemove end the event; the
    /// second is true while the question about leaving has been put and not answered with staying.
    /// </summary>
    bool _wasSeen, _wasAsked;

    public UIPanel_Common_ReclaimPanel()
    {
        GemCost_Discount = new(Event_ReclaimReward, 170);
        VipCost = new(BuyTicket, 230);
        _nextOffer = Offer(Row(Near, _free, _gold), _step, Row(Near, GemCost, GemCost_Discount), 3);
        _ticketOffer = Offer(Icon("1f3ab", 120, 6), Label("UI/Event/Reclaim/Ticket", Lead), VipCost, 2);
        Window("UI/Pass/Nearly", 1300, close: OnCancel, content: Column(Gap, Column(Near, _feast, Text("UI/Event/Reclaim/Note")), rewardItemGrid,
            Row(Gap, _nextOffer, _ticketOffer), ContinueBtn = Button(Green, "Script/Button_Okay", Close, 300)));
        ShipSetting = new() { homeShipPos = ShipPlace(.93f, .86f), closeToCollectToShipImmediately = false };
    }

    public override void OnRefresh()
    {
        // The prizes are loaded before Left is read, as the offers below are drawn from them.
        Feast.LoadPrizes();
        if (Feast.Left is not { } left)
        {
            Close();
            return;
        }
        Dress(this, EventTheme.All.GetValueOrDefault(left.Level));
        _feast.Text = Feast.TitleOf(left.Level); // the next one may be on already
        ShowOffers(left);
    }

    public override void OnShowEnd() => _wasSeen = true;

    /// <summary>The back key leads out after one question, unless he has said that he stays.</summary>
    public override void GoBack()
    {
        // A second press of the back key counts as the answer to the question and closes the
        // panel.
        if (_wasAsked) Close();
        else OnCancel();
    }

    public override void OnRemove()
    {
        // A panel removed before it was fully shown doesn't end the event, so the player doesn't
        // lose offers that he never saw.
        if (_wasSeen) Feast.Close();
    }

    /// <summary>With the ticket, the golden prizes of all that was reached come at once.</summary>
    public override void ShowPrizes()
    {
        if (Feast.Left is not { } left) return;
        // Prizes that wait are claimed first; the offers are drawn again only when there are none.
        if (left.HasPrize) Feast.ClaimPrizes(left, Feast.GiveAtHome);
        else ShowOffers(left);
    }

    void ShowOffers(FeastSteps left)
    {
        int next = left.Missed;
        // Missed is 0 when no step is left to buy, but steps count from 1, so the lanes are given
        // at least step 1.
        rewardItemGrid.Show(left, Math.Max(1, next));
        _nextOffer.SceneObject.Active = next > 0;
        _ticketOffer.SceneObject.Active = !left.HasTicket;
        // The button to go on appears only when both offers are hidden.
        ContinueBtn.SceneObject.Active = next == 0 && left.HasTicket;
        Feast.ShowPriceOfTicket(VipCost);
        VipCost.Button.Tone = Paper;
        // Without a missed step there is no price to show, and Prizes[next - 1] would reach for
        // index -1.
        if (next == 0) return;
        // There is room for one golden prize here; the question in Event_ReclaimReward names all
        // of them.
        var (gold, free) = (left.Show(next).Gold[0], left.Show(next).Free);
        _free.Show(free.Name, free.Count);
        _gold.Show(gold.Name, gold.Count, left.HasTicket ? PrizeState.Coming : PrizeState.Locked);
        _step.Text = Terms.Say("UI/Event/Reclaim/Step", next);
        int price = left.PriceOfMissed(next);
        GemCost.Show(before: left.Prizes[next - 1].gemPrice, now: price);
        if (price > 0) GemCost_Discount.Ask(CurrencyID.Premium, price);
        else GemCost_Discount.Say("Script/FreeExclamation", Green);
        GemCost_Discount.Button.IsFocused = true;
    }

    /// <param name="share">Of the width.</param>
    static Surface Offer(Widget picture, UILabel name, Widget price, float share)
    {
        var offer = Plate(Row(Gap, picture, Fill(Column(Near, name, price))));
        offer.Share = share;
        return offer;
    }

    void BuyTicket()
    {
        if (Feast.Left is { } left) Feast.BuyTicket(left);
    }

    void Event_ReclaimReward()
    {
        // Stops before the question if no step is missed or the dew doesn't suffice. The step is
        // held from here on, so that the purchase is for the one named in the question.
        if (Feast.Left is not { Missed: > 0 and var step } left || !Currencies.CanAffordOrTip(CurrencyID.Premium, left.PriceOfMissed(step), useInfoText: false)) return;
        var shown = left.Show(step);
        // The free prize comes first, and the golden ones follow only for holders of the ticket,
        // whose step brings them too.
        MatchObjectDefinition?[] things = [.. ((string[])[shown.Free.Name, .. left.HasTicket ? shown.Gold.Select(static it => it.Name) : []]).Select(MatchObjectDefinition.GetDefinition)];
        string question = Terms.Find($"Script/Dialog_Replacement_Body{things.Length}");
        // A single thing fills {NAME}, several fill {NAME1}, {NAME2} and so on. With a ticket and
        // one golden prize, Body2 is used and {NAME2} is the golden one. A thing without a
        // definition leaves its name empty.
        for (int i = 0; i < things.Length; i++) question = question.Replace(things.Length == 1 ? "{NAME}" : $"{{NAME{i + 1}}}", things[i]?.Name ?? "");
        UIManager.Instance.OpenUIPanel(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_ConfirmPurchase_Header"), question, CurrencyID.Premium, left.PriceOfMissed(step), obscureScreen: true, things[0], showSpinningRaysForFocalObject: true,
            () => CompletePurchase(step), null, SecondObject: things.ElementAtOrDefault(1), ThirdObject: things.ElementAtOrDefault(2)), UILayer.MostTop, hideOpenUI: false);
    }

    void CompletePurchase(int step)
    {
        if (Feast.BuyMissed(step)) Sounds.Play(static it => it.SFX_BuyFromShop);
        // The panel may have gone while the question was open. If it is still there, the offers
        // are drawn again whether or not the purchase went through, as the next missed step may be
        // another.
        if (this && Feast.Left is { } left) ShowOffers(left);
    }

    /// <summary>What is left can't be had later, so each slip of the hand is asked about.</summary>
    void OnCancel()
    {
        // Nothing is asked when the event has nothing left, or when no step is missed and the
        // ticket is owned; then the panel closes at once.
        _wasAsked = Feast.Left is { } left && left is not { Missed: 0, HasTicket: true };
        // Staying takes _wasAsked back, so the next press of the back key asks again instead of
        // closing.
        if (!_wasAsked) Close();
        else UIManager.Instance.OpenUIPanel(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Terms.Find("UI/Reclaim/QuitTitle"), Terms.Find("UI/Reclaim/QuitTips"), Terms.Find("UI/Elves Promotion/ConfirmExit/Stay"), Terms.Find("UI/Reclaim/Quit"), () => _wasAsked = false, Close, null, true, true), UILayer.MostTop, hideOpenUI: false);
    }
}
