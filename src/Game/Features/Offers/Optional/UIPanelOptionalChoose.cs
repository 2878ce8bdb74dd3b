/*
 * Lets the player fill an OptionalBasket, which holds the selection, the counts and the price. A
 * tap in the list or on a slot's buttons changes the basket first; a refresh then reads the state
 * back from it, so a refused change leaves the old picture. OptionalSlot reports its steps through
 * the callback it was given, and the panel answers by redrawing the slots, the marks in the list
 * and OptionalPrice. The two sealed panels differ in their paths and in their static baskets, of
 * four and eight places.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Here the player fills a basket: above what is in it, below what there is.</summary>
public abstract class OptionalChoosePanel : PopupUIBase
{
    const int InARow = 7;
    const float HeightOfList = 380;

    readonly OptionalBasket _basket;
    readonly OptionalSlot[] buyItemList;
    readonly Grid selectItemGrid = Grid(InARow, Near);
    readonly List<(CellBillingData Thing, UI_BoosterPack_SelectPool_Item Item)> selectItemList = [];
    readonly OptionalPrice _price;

    protected OptionalChoosePanel(OptionalBasket basket)
    {
        _basket = basket;
        // The slots get Refresh as their callback before _price is set, which works because they
        // call it only after a step, not while they are built.
        buyItemList = [.. Enumerable.Range(0, basket.Slots).Select(slot => new OptionalSlot(basket, slot, Refresh))];
        Window("UI/Basket/Title", 1300, close: OnConfirm, content: Column(Gap,
            Row(Near, [.. buyItemList]), _price = new(basket), Scroll(Column(0, Space(Near), selectItemGrid, Space(Near)), HeightOfList),
            Row(Gap, Button(Paper, "UI/Booster/Again", OnDeselectAll, 260), Button(Green, "Script/Button_Okay", OnConfirm, 260))));
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        // The items are built once and kept; a later refresh only renews their marks, since
        // filling the grid again would show each thing twice.
        if (selectItemList.Count == 0)
            foreach (var thing in OptionalBillingData.GetBillingDataList())
            {
                var item = new UI_BoosterPack_SelectPool_Item(new(thing.goodsName, 1), () => Choose(thing));
                selectItemList.Add((thing, item));
                selectItemGrid.Add(item);
            }
        Refresh();
    }

    /// <summary>
    /// There is nothing left to store here: each tap has already changed the basket, so closing the
    /// window keeps the choice too.
    /// </summary>
    protected void OnConfirm() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);

    /// <summary>
    /// A tap puts the thing in or takes it out whole, whatever its count. SelectData may refuse for
    /// want of room or because of the price, and the refresh then leaves the item unmarked.
    /// </summary>
    void Choose(CellBillingData thing)
    {
        if (_basket.SelectedDataContains(thing)) _basket.DeselectData(thing);
        else _basket.SelectData(thing);
        Refresh();
    }

    void OnDeselectAll()
    {
        _basket.DeselectAllData();
        Refresh();
    }

    void Refresh()
    {
        foreach (var slot in buyItemList) slot.Refresh();
        foreach (var (thing, item) in selectItemList) item.IsSelected = _basket.SelectedDataContains(thing);
        _price.Refresh();
    }
}

/// <summary>The basket of the offer that ends soon.</summary>
[Panel(Path)]
public sealed class UIPanelOptionalChoose() : OptionalChoosePanel(Basket)
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_OptionalBilling_new";

    /// <summary>
    /// Static, because the panel is built anew while the choice has to stay; UIPanelTimeLimitedPack
    /// shows this same basket.
    /// </summary>
    static OptionalBasket? s_basket;

    public static OptionalBasket Basket => s_basket ??= new(slots: 4);
}

/// <summary>The larger one of the shop, which makes room for it.</summary>
[Panel(Path)]
public sealed class UIPanelShopOptionalChoose() : OptionalChoosePanel(Basket)
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_OptionalBilling_UberShop";

    static OptionalBasket? s_basket;

    /// <summary>
    /// A basket apart from the one with four places, so what is chosen here doesn't appear there.
    /// </summary>
    public static OptionalBasket Basket => s_basket ??= new(slots: 8);
}

/// <summary>What the basket costs, and the dew in it.</summary>
public sealed class OptionalPrice : UIAssembly
{
    readonly OptionalBasket _basket;
    readonly UILabel premiumCountLabel = Label("", Lead);
    readonly UIPrice _buy;

    public OptionalPrice(OptionalBasket basket)
    {
        _basket = basket;
        Whole = Row(Far, Row(Near, Icon("1f4a7", 64), premiumCountLabel), _buy = new(basket.Buy, 300));
    }

    /// <summary>
    /// Has to run after each change of the basket, as nothing here listens to it. Two of a thing at
    /// 1.73 make 3.46, which the basket turns into 2.99; the button then asks for the store's price
    /// of number 1000 + 3 = 1003.
    /// </summary>
    public void Refresh()
    {
        bool isEmpty = _basket.selectedDataPremiumCount < 1;
        premiumCountLabel.Text = $"{_basket.selectedDataPremiumCount:n0}";
        if (isEmpty) _buy.Refuse("UI/Basket/Empty");
        else _buy.AskMoney(Offer.PriceOf(_basket.BillingId));
    }
}

/// <summary>A place in the basket, with a button for one more and one less.</summary>
public sealed class OptionalSlot : UIAssembly
{
    const float SecondsBetweenSteps = .15f, SizeOfThing = 118, SizeOfButton = 48;

    readonly OptionalBasket _basket;
    readonly int _slot;
    readonly Action _changed;
    readonly UIPrize _thing = new(SizeOfThing);
    readonly UILabel countLabel = Label("", Small);
    readonly UIButton _more, _less;
    readonly Widget _full, _empty;
    /// <summary>
    /// Seconds a button has been held since the last step; back to 0 when neither is pressed.
    /// </summary>
    float persistCtrlDataTimer;
    /// <summary>
    /// True once holding has made a step, so that the tap at the end of it doesn't count as one
    /// more.
    /// </summary>
    bool _isHeld;

    /// <param name="changed">Called when there is more or less in it.</param>
    /// <param name="choose">What a tap on an empty place does.</param>
    public OptionalSlot(OptionalBasket basket, int slot, Action changed, Action? choose = null)
    {
        (_basket, _slot, _changed) = (basket, slot, changed);
        _less = Round(Paper, "−", () => Tap(isMore: false), SizeOfButton);
        _more = Round(Green, "+", () => Tap(isMore: true), SizeOfButton);
        _full = Column(Near, _thing, Row(6, _less, countLabel, _more));
        // Without a choose action the empty place is a mere outline, with a button's height below
        // it to stand in for the row of buttons under a full one.
        _empty = choose is not null
            ? Round(Green, "+", choose, SizeOfThing)
            : Column(Near, new Drawing(SizeOfThing, SizeOfThing, static (canvas, place) => canvas.Hollow(place, 26)), Space(SizeOfButton));
        Whole = Column(0, _full, _empty);
    }

    public void Refresh()
    {
        // Both looks stay built and just one is active, depending on whether the place holds a
        // thing.
        var (thing, count) = _basket[_slot];
        (_full.SceneObject.Active, _empty.SceneObject.Active) = (thing is not null, thing is null);
        if (thing is null) return;
        // The prize is shown as a single one, because the count has its own label between the
        // buttons.
        _thing.Show(thing.goodsName, 1);
        countLabel.Text = $"{count}";
    }

    /// <summary>Whoever holds a button gets one after the other.</summary>
    protected override void OnUpdate()
    {
        // If both buttons are pressed at once, more wins over less.
        bool isMore = _more.Contact == Contact.Pressing;
        if (!isMore && _less.Contact != Contact.Pressing)
        {
            (persistCtrlDataTimer, _isHeld) = (0, false);
            return;
        }
        persistCtrlDataTimer += Clock.FrameTime;
        // With frames of .04 seconds the sum reaches .16 on the fourth, which makes a step and
        // starts again from 0. A press shorter than that makes no step here and is left to Tap.
        if (persistCtrlDataTimer <= SecondsBetweenSteps) return;
        (persistCtrlDataTimer, _isHeld) = (0, true);
        Step(isMore);
    }

    /// <summary>
    /// Takes the short press only. OnUpdate clears _isHeld once neither button is pressed, so the
    /// tap that ends a long press has to arrive before that to be passed over.
    /// </summary>
    void Tap(bool isMore)
    {
        if (!_isHeld) Step(isMore);
    }

    void Step(bool isMore)
    {
        // Holding less can empty the place while the button is still down; the steps after that
        // find no thing and do nothing.
        if (_basket[_slot].Thing is not { } thing) return;
        if (isMore) _basket.PlusSelectedData(thing);
        else _basket.MinusSelectedData(thing);
        _changed();
    }
}
