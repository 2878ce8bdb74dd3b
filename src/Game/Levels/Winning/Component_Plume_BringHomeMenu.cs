/*
 * Lets the winner of a level choose what to take home and pay for it once, at the end.
 * AddAllMenuItems draws the offer and makes an unticked item of each thing; a tap on an item comes
 * back to Toggle, which flips its tick and has the whole list show anew what can be afforded.
 * Nothing from the list is given before DoneClicked, which charges the sum of the ticked prices,
 * hands the things over and closes the menu.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The way home as a list: the player ticks what he wants, changes his mind as often as he likes, and pays when he goes.</summary>
[Panel(Path)]
public sealed class Component_Plume_BringHomeMenu : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UI_BringHomeMenu";

    readonly Row _list = Row(Gap);
    public Component_Plume_BringHomeMenu()
    {
        Sheet(null, Column(Far,
            Ribbon("UI/BringHome/Title", Violet, 480), Scroll(_list, Screen.Width, across: true), Button(Green, "UI/BringHome/Go", DoneClicked, 360)), DoneClicked);
        ShipSetting = new() { homeShipPos = ShipPlace(.92f, .2f), onlyHomeShip = true };
    }

    public List<Component_Plume_BringHomeMenuItem> Plume_MenuItems { get; private set; } = [];

    /// <summary>Dew that is spoken for.</summary>
    int Spent => Plume_MenuItems.Where(static item => item.m_selected).Sum(static item => item.Price);

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>
    /// Leaving this way counts as done too: what is ticked is paid for, and free things without a
    /// tick are given up.
    /// </summary>
    public override void GoBack() => DoneClicked();

    public void AddAllMenuItems(LevelData level)
    {
        var offer = new BringHomeOffer(level);
        // The order matters: Remember writes the suitcase down, and TakeChest crosses it out again
        // if there was room. The other way round, a suitcase already taken would stay noted and
        // could be offered again.
        Deal.Close(() =>
        {
            offer.Remember();
            offer.TakeChest();
        });
        // Places that stay empty are null and drop out here; free things come first.
        Plume_MenuItems = [.. offer.Free.Concat(offer.Priced).OfType<BringHomeThing>().Select(thing => new Component_Plume_BringHomeMenuItem(thing, Toggle))];
        _list.Clear();
        foreach (var item in Plume_MenuItems) _list.Add(item);
        Refresh();
    }

    public void Toggle(Component_Plume_BringHomeMenuItem item)
    {
        // The item isn't ticked yet, so Spent lacks its price: with 50 dew and 30 of it spoken
        // for, a thing for 25 makes 55 and is refused. Taking a tick away needs no dew.
        if (!item.m_selected && !Currencies.CanAfford(CurrencyID.Premium, Spent + item.Price))
        {
            Currencies.ShowNotEnoughPremiumCurrency();
            return;
        }
        item.m_selected = !item.m_selected;
        if (!item.m_selected) Sounds.Play(static it => it.SFX_ButtonUnClick1);
        Refresh();
    }

    void Refresh()
    {
        foreach (var item in Plume_MenuItems) item.UpdateAffordability(Spent);
    }

    /// <summary>All of it is paid and his in one moment. What he has left out is left.</summary>
    void DoneClicked()
    {
        var chosen = Plume_MenuItems.FindAll(static item => item.m_selected);
        int price = Spent;
        bool isPaid = Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.LEVEL_REWARD, () =>
        {
            foreach (var item in chosen) UI_BringHomeReward_Item.Give(item.Thing);
            BringHomeOffer.LeaveRest();
        });
        // Without payment the menu stays open with its ticks, and nothing below is booked.
        if (!isPaid) return;
        if (price > 0) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.BringHomeReward, price);
        Level.trackEventFinishLevelDiamondSpend += price;
        UIManager.Instance.CloseUIPanel(this);
        InLevel_UIEventHandler.DoneWithBringHomeMenuClicked();
    }
}

/// <summary>One of them. A tap ticks it, and another one takes the tick away.</summary>
public sealed class Component_Plume_BringHomeMenuItem : UIAssembly
{
    readonly UICard _card;
    readonly UIPrice m_button;

    public Component_Plume_BringHomeMenuItem(BringHomeThing thing, Action<Component_Plume_BringHomeMenuItem> toggled)
    {
        Thing = thing;
        var icon = new Component_Plume_DrawnObjectIcon(200);
        icon.Show(thing.Definition.PrefabName);
        m_button = new(() => toggled(this));
        Whole = _card = new(icon, m_button)
        {
            Note = thing.Definition.DescriptionShort_Base,
            Rank = thing.Definition.GetVisibleLevelText(),
            Left = thing.Count > 1 ? $"x{thing.Count}" : "",
            Tone = thing.IsFree ? Yellow : Violet,
        };
        _card.Title.Text = thing.Thing is Monster { FirstName: not "" } creature ? creature.ShownName : thing.Definition.Name;
    }

    public BringHomeThing Thing { get; }

    public bool m_selected { get; set; }

    /// <summary>
    /// A cost below zero counts as 0, so no thing can lower the sum of the others.
    /// </summary>
    public int Price => Thing.IsFree ? 0 : Math.Max(0, Thing.Definition.TakeHomeCost);

    /// <param name="spent">On everything that is ticked.</param>
    public void UpdateAffordability(int spent)
    {
        // A ticked item is already part of spent, so it must be sorted out before the last case,
        // which would add its price once more.
        if (m_selected) m_button.Say("UI/BringHome/Ticked", Green);
        else if (Price == 0) m_button.Say("UI/Btn/Free", Paper);
        else m_button.Ask("1f4a7", Price, Currencies.CanAfford(CurrencyID.Premium, spent + Price), Yellow);
    }
}
