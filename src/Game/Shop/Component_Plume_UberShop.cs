/*
 * Puts the tabs above a scrolling row of cards and the dew shop, only one of which is active at a
 * time. OnTabClicked switches between them and keeps the open tab in
 * UberShopSystem.currentTabIndex, so OnRefresh can open the same one again. The purse belongs to
 * the main panel; its depth is changed when this panel begins to show and again when it begins to
 * hide.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The shop with all its tabs.</summary>
[Panel(UberShopSystem.Path), NotBuilt]
public sealed class Component_Plume_UberShop : PopupUIBase
{
    readonly UITab[] _tabs =
    [
        new("23f0", "UI/Shop/Today"), new("1f95a~190", "UI/Shop/Eggs"), new("1f3e1", "UI/Shop/Houses"),
        new("1f9f3", "UI/Shop/Cases"), new("1f4a7", "UI/Shop/Dew"),
    ];

    readonly Row _cards = Row(Gap, Space(Gap));

    readonly UITabs TabButtons;
    readonly UIScroll eggScrollView;
    readonly UIPanel_PremiumShop PremiumShop = new();

    public Component_Plume_UberShop() => Sheet(
        TabButtons = Tabs(OnTabClicked, _tabs),
        Column(0, eggScrollView = Scroll(_cards, Screen.Width, across: true), PremiumShop), Event_CloseShop);

    public void OnTabClicked(int tab)
    {
        // The place of the last entry in _tabs, counted from 0; whoever adds or moves tabs must
        // keep the two in step.
        const int Dew = 4;

        TabButtons.Open = UberShopSystem.currentTabIndex = tab;
        eggScrollView.SceneObject.Active = tab != Dew;
        PremiumShop.SceneObject.Active = tab == Dew;
    }

    public override void OnShowBegin() => ShowPurse(true);

    public override void OnHideBegin() => ShowPurse(false);

    void Event_CloseShop() => UIManager.Instance.CloseUIPanel(this);

    /// <summary>The purse stays where it is and lies over the dusk.</summary>
    static void ShowPurse(bool isShown)
    {
        var hud = CommonUISystem.Instance.mainPanel;
        hud.SetCoinBtnDepth(isShown);
        hud.SetPremiumBtnDepth(isShown, enableBtn: true);
    }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        // Comes before the early return, so that the right half is active after each refresh, not
        // only the first.
        OnTabClicked(UberShopSystem.currentTabIndex);
        // An unfilled row holds just its leading gap, one child. More than one means that the
        // cards are in, and going on would add them a second time.
        if (_cards.SceneObject.Children.Count > 1) return;
        PremiumShop.Refresh();
        (_tabs[0].Badge.Text, _tabs[1].Badge.Text) = ("1", "1");
        Component_Plume_ShopMenu_Scroll_Item[] items = [new(), new(), new(), new(), new(), new()];
        items[0].ShowReady("Dragon_Sharp_0", "UI/Shop/Sample/Sharp");
        items[1].ShowUnlocked("Dragon_Crimson_0", "UI/Shop/Sample/Crimson", CurrencyID.Emblems, 44);
        items[2].ShowUnlocked("Dragon_Green_0", "UI/Shop/Sample/Green", CurrencyID.Emblems, 70, left: "3");
        items[3].ShowUnlocked("Dragon_Green_Nest", "UI/Shop/Sample/Nest", CurrencyID.Premium, 40);
        items[4].ShowLocked("Dragon_Owl_0", "UI/Shop/Sample/Owl", 128, 150);
        items[5].ShowLocked("Dragon_Pegasus_0", "UI/Shop/Sample/Pegasus", 128, 180);
        foreach (var item in items) _cards.Add(item);
        _cards.Add(Space(Gap));
    }
}
