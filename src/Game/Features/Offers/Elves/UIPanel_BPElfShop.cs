/*
 * Runs the shop of boxes in two stages on one page: without a favourite the visitors are cards to
 * choose from, and with one its boxes take their place. Choose hands a number to ElfShop and calls
 * OnRefresh, which empties the row and draws the stage that fits. Visitors are numbered from 1,
 * because 0 takes the choice back. An ElfBoxCard has the price confirmed before it calls Buy, and
 * a purchase that succeeds updates the open billing page.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>First the player says whom he likes best; then there are three boxes about that one.</summary>
public sealed class UIPanel_BPElfShop : DewPage
{
    const float Width = 432, Height = 440;

    readonly ElfShop _shop;
    readonly UILabel title = Text(left: true);
    readonly Row _cards = Row(Gap);
    readonly UIButton chooseAgainBtn;

    public UIPanel_BPElfShop(UI_ValueBPElfPack_Btn visit)
    {
        _shop = new(visit.DiamondShopRewardGroup);
        chooseAgainBtn = Button(Paper, "UI/Visit/Again", () => Choose(0), 260, height: 64);
        Whole = Column(Near, Row(Far, title, new UICountdown(() => visit.SecondsLeft, "UI/Offer/Ends"), chooseAgainBtn), _cards);
    }

    public override void OnRefresh()
    {
        ElfShop.IsSeen = true;
        _cards.Clear();
        if (_shop.Favourite is null) ShowChoice();
        else ShowBoxes();
        chooseAgainBtn.SceneObject.Active = _shop.Favourite is not null && ElfShop.CanChooseAgain;
        _shop.TrackLook();
    }

    void ShowChoice()
    {
        title.Text = Terms.Find("UI/Visit/Boxes_Note");
        for (int i = 0; i < _shop.Visitors.Count; i++)
        {
            // A for loop has one i for all its rounds, so a lambda that used it would see its last
            // value on every card. This copy belongs to one round: the visitor at place 0 keeps
            // number 1.
            int number = i + 1;
            var visitor = _shop.Visitors[i];
            var card = new PackCard(() => Choose(number), Width, Height);
            card.Show(MatchObjectDefinition.GetDefinition(visitor.name)?.ChainName ?? "", visitor);
            card.Price.Say("UI/Booster/Choose", Blue);
            _cards.Add(card);
        }
    }

    void ShowBoxes()
    {
        var favourite = MatchObjectDefinition.GetDefinition(_shop.Favourite!.name);
        string luck = Terms.Say(ElfShop.IsSure ? "UI/Visit/Sure" : "UI/Visit/Possible", favourite?.Name);
        title.Text = Terms.Join("{0} {1}", Terms.Say("UI/Birthday/ShopElf_GemTitle", favourite?.ChainName), luck);
        foreach (var box in _shop.Boxes) _cards.Add(new ElfBoxCard(_shop, box));
    }

    void Choose(int number)
    {
        ElfShop.Choose(number);
        OnRefresh();
    }
}

/// <summary>A box on its card. A tap on the card shows all that can be in it.</summary>
public sealed class ElfBoxCard : UIAssembly
{
    const float Width = 432, Height = 545, Stage = 150, SizeOfThing = 80;
    const int InARow = 4;

    readonly ElfShop _shop;
    readonly ElfBox _box;
    readonly string _name;

    public ElfBoxCard(ElfShop shop, ElfBox box)
    {
        (_shop, _box) = (shop, box);
        _name = Terms.Say("UI/Birthday/ShopElf_ChestTitle", PackCard.NameOf(box.First));
        var card = new PackCard(Event_BuyBtnClick, Width, Height, Stage, InARow, SizeOfThing);
        card.Show(_name, box.First, box.Others);
        card.Card.Note = Terms.Find(box.Draws == 1 ? "UI/Visit/AndOne" : "UI/Visit/AndTwo");
        card.Card.FrameTapped = Event_RandomPoolDisplay;
        card.Price.Ask(CurrencyID.Premium, box.Price);
        Whole = card;
    }

    void Event_RandomPoolDisplay()
    {
        var pool = new RewardItemSystem.RewardGroup();
        // The first thing and the others go into a new group, so the box's own list of others
        // stays as it is.
        pool.groupData.AddRange([_box.First, .. _box.Others]);
        if (UIManager.Instance.OpenUIPanel(UIPanel_ChestOpen_Common.Path, UILayer.PopupNear, hideOpenUI: false) is UIPanel_ChestOpen_Common panel)
            panel.UpdatePool(pool, allowRepeat: true);
    }

    /// <summary>
    /// Nothing is bought at the tap itself: Buy runs in the callback of the confirmation, and if it
    /// returns false, the page isn't updated.
    /// </summary>
    void Event_BuyBtnClick() => DewPage.TryConfirmPurchase(_box.Price, _name, _box.Thing!, () =>
    {
        if (_shop.Buy(_box, this)) UIPanel_BillingGroup.UpdateOpen();
    });
}
