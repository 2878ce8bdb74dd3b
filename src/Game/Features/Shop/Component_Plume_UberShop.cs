/*
 * Runs the shop window: a row of tabs, with the pages of one tab visible at a time. OnRefresh has
 * ChooseTab pick a tab to suit the place, TurnTo derives it from a page name, and clicks pass
 * through OnTabClicked, which turns locked tabs away. What gets through ends in SwitchTabTo, which
 * sets _open, has Fill load the page and points at what was asked for. showArrow, showArrowMHouse
 * and _wantedHouse carry that wish until SwitchTabTo or OnHideEnd clears them. Later changes set
 * IsStale, and OnUpdate then redraws badges and the open page.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.UberShopSystem;

namespace Corvalis.Brambleton;

/// <summary>The shop with all its tabs.</summary>
[Panel(UberShopSystem.Path)]
public sealed class Component_Plume_UberShop : PopupUIBase
{
    /// <summary>
    /// The order must match the tab constants, which serve as indices here and in _shelves. Island
    /// has to stay last, because Island + 1 is used as the number of tabs.
    /// </summary>
    readonly UITab[] _tabs =
    [
        new("23f0", "UI/Shop/Today"), new("1f95a~190", "UI/Shop/Eggs"), new("1f3e1", "UI/Shop/Houses"),
        new("1f4e6", "UI/Shop/Cases"), new("1f4a7", "UI/Shop/Dew"), new("1f3dd-fe0f", "UI/Shop/Island"),
    ];

    /// <summary>One for each tab but those that lay out themselves.</summary>
    readonly ShopShelf[] _shelves = [new(), new(), new(), new()];

    readonly UITabs TabButtons;
    readonly UIPanel_PremiumShop PremiumShop = new();

    /// <summary>Other features sell there.</summary>
    readonly ShopPage[] _guests = [.. OneOfEach.Of<ShopPage>()];

    readonly TimedShopTip timedShopTips = new();

    /// <summary>The tab whose page can be seen.</summary>
    int _open = -1;

    /// <summary>The one house that a goal asks for.</summary>
    BuildMenu_ItemDefinition? _wantedHouse;

    public Component_Plume_UberShop()
    {
        Sheet(TabButtons = Tabs(OnTabClicked, _tabs), Column(0, [.. _shelves, PremiumShop, .. _guests]), CloseShopClicked);
        SceneObject.Add<ControlInnerUIShipState>();
        new Pinned(.5f, 1, timedShopTips, border: 6).SceneObject.Parent = mainContainer; // the cards end just above it
    }

    /// <summary>Whether there is anything to see on a tab.</summary>
    public static bool GetCanActiveAtIndex(int tab) => tab switch
    {
        Today => Component_Plume_TimedShopMenu.GetOffers().Count > 0 && ShelfSupplier.Current is not null,
        Eggs => Component_Plume_ShopMenu.IsEggShopActive,
        Houses => Component_Plume_BuildMenu.IsBuildShopActive,
        Cases => Component_Plume_ShopMenu.IsShopActive,
        Dew => PremiumShopSystem.IsPremiumShopActive,
        Island => Game.InDemonIsland,
        _ => false,
    };

    /// <summary>
    /// Doesn't ask whether the tab is open to the player; News and RefreshAllPips check
    /// GetCanActiveAtIndex first.
    /// </summary>
    public static int GetPipCountAtIndex(int tab) => tab switch
    {
        Today => Component_Plume_TimedShopMenu.TimedShopNewItemCount,
        Eggs => Component_Plume_ShopMenu.EggShopReadyToUnlockCount,
        Houses => Component_Plume_BuildMenu.BuildShopReadyToUnlockCount,
        Cases => Component_Plume_ShopMenu.ChestShopReadyToUnlockCount + Component_Plume_ShopMenu.ChestMapleLeafFreeCount,
        Dew => Component_Plume_ShopMenu.PremiumTipsCount,
        _ => 0,
    };

    /// <summary>What its tabs say, taken together.</summary>
    public static int News => Enumerable.Range(0, Island + 1).Where(GetCanActiveAtIndex).Sum(GetPipCountAtIndex);

    /// <returns>How far to scroll to bring a card into the middle: 0 is the beginning, 1 the end.</returns>
    public static float CalculateCurrentLevelPosX(UIScroll? scrollView, int index, int count)
    {
        const float OneCard = 392 + Gap;

        // The first card needs no scrolling, and without a view there is nothing to measure.
        if (index < 1 || !scrollView) return 0;
        if (index >= count) return 1;
        // Measured in cards, with a view 3 wide and 10 in all: index 4 has its middle at 4.5,
        // which gives (4.5 - 1.5) / (10 - 3) = 0.43. Index 9 gives 8 / 7 and is clamped to 1.
        float middle = (index + .5f) * OneCard, half = scrollView.Size.X / 2, all = count * OneCard;
        // When all cards fit into the view the divisor would be zero or negative, so that case is
        // answered first.
        return all <= 2 * half ? 0 : Math.Clamp((middle - half) / (all - 2 * half), 0, 1);
    }

    public override void OnRefresh()
    {
        _tabs[Island].SceneObject.Active = Game.InDemonIsland;
        uberShop = this;
        UpdateIslandItemsShop();
        // Today's shelf is left out and keeps its places from first to last.
        foreach (var shelf in _shelves[Eggs..]) shelf.ReoderItems();
        // ChooseTab gives -1 when no tab has anything to show; then the open page stays as it is.
        if (ChooseTab() is >= 0 and var tab) SwitchTabTo(tab);
        Component_Plume_ShopButton.HiddenMainPanelShopArrow();
        LocalDB.RequestServerPDTTime();
    }

    public override bool IsNeverBlocked => isShowUI;

    /// <summary>Some lead to a thing there, at which the shop points.</summary>
    public override void TurnTo(string page)
    {
        (showArrow, showArrowMHouse) = (page == Doors.Purses, page == Doors.Tents);
        // The page may also be the prefab name of a house on offer. Without a match this is null,
        // which clears an older wish.
        _wantedHouse = Component_Plume_BuildMenu.GetOffers().Find(it => it.PrefabName == page);
        if (page == Doors.Presents) mSubscribeTips = true;
        int tab = page switch
        {
            Doors.Eggs => Eggs,
            Doors.Cases => Cases,
            Doors.Purses or Doors.Tents => Houses,
            _ when _wantedHouse is not null => Houses,
            _ => Dew,
        };
        // Dew is opened directly, past the checks of OnTabClicked. If another tab is refused
        // there, the wishes set above remain until the next switch or until the shop has closed.
        if (tab == Dew) SwitchTabTo(tab);
        else OnTabClicked(tab);
    }

    public void OnTabClicked(int tab)
    {
        if (tab == Dew && !Game.CanMakePurchase)
        {
            UIManager.Show(ModalDialogDefinition.Presets.NoPurchase(), uiLayer: UILayer.PopupNear);
            // May be -1 when nothing is open; the check below then refuses it like a locked tab.
            tab = FirstActiveTab();
        }
        if (GetCanActiveAtIndex(tab))
        {
            SwitchTabTo(tab);
            return;
        }
        // Sets the tab bar back to the page that is still shown, since the refused tab was not
        // opened.
        TabButtons.Open = _open;
        UIManager.ShowUIFloatingText(Terms.Find(!Game.InAHomeArea ? "UI/Shop/OnlyAtHome" : tab == Houses ? "UI/Shop/NoHousesYet" : "Dialogs/Function_Locked_Desc"));
    }

    /// <summary>
    /// Opens the tab without asking whether it is locked, so callers decide that. The order
    /// matters: Fill reads _open, pointing needs the cards that Fill has laid out, and the wishes
    /// may be cleared only after that.
    /// </summary>
    public void SwitchTabTo(int tab)
    {
        TabButtons.Open = _open = tab;
        // ChooseTab returns to this tab at home; choices made elsewhere are not remembered.
        if (Game.InLevelOrHome) currentTabIndex = tab;
        // Dew and Island have no shelf of their own, so for them this loop hides all four.
        for (int i = 0; i < _shelves.Length; i++) _shelves[i].SceneObject.Active = i == tab;
        PremiumShop.SceneObject.Active = tab == Dew;
        foreach (var page in _guests) page.SceneObject.Active = tab == Island;
        CommonUISystem.Instance.mainPanel.ShowStoneBar(tab == Houses);
        Fill();
        if (tab == Today) timedShopTips.Show();
        else timedShopTips.Hide();
        // The "or" belongs to the pattern, so both houses and cases are tracked only on the
        // island.
        if (Game.InDemonIsland && tab is Houses or Cases) VantorSdk.TrackEvent(tab == Houses ? ShopOffer.IslandHouses : ShopOffer.IslandCases, $"show,1,{QVAnalyticsHelper.premiumUser}");
        PointAtWhatIsWanted();
        (showArrow, showArrowMHouse, _wantedHouse) = (false, false, null);
    }

    /// <summary>Purse or stock have changed: counts, prices and what is left are shown anew in the next frame, once.</summary>
    public bool IsStale { get; set; }

    protected override void OnUpdate()
    {
        if (IsStale) RefreshAllPips();
    }

    public void RefreshAllPips()
    {
        // Reset before the work, so that a change reported during it still leads to another pass
        // in the next frame.
        IsStale = false;
        for (int tab = 0; tab < _tabs.Length; tab++)
        {
            bool isActive = GetCanActiveAtIndex(tab);
            _tabs[tab].IsLocked = !isActive;
            _tabs[tab].Badge.Text = isActive && GetPipCountAtIndex(tab) is > 0 and var count ? $"{count}" : "";
        }
        // Only the open page is filled; the others get fresh contents when SwitchTabTo opens them.
        Fill();
    }

    public void Clean()
    {
        foreach (var shelf in _shelves) shelf.Show([]);
    }

    public void HideArrows()
    {
        foreach (var card in _shelves.SelectMany(static shelf => shelf.Cards)) card.ShowArrow(false);
    }

    /// <summary>Leads to the cheapest case with pennies in it.</summary>
    public void ShowShortCoin()
    {
        if (!Game.InAHomeArea || !GetCanActiveAtIndex(Cases)) return;
        bool isThere = _open == Cases;
        // Switching fills the shelf, so its cards exist before Point looks for them. It is skipped
        // when the tab is already open.
        if (!isThere) SwitchTabTo(Cases);
        // Relies on each offer among the cases having an ObjectDef.
        Point(_shelves[Cases], static offer => offer.ObjectDef!.HasCategory(CategoryID.Riches));
    }

    public override void OnShowBegin()
    {
        ShowPurse(true);
        RefreshAllPips();
    }

    /// <summary>
    /// From now on a card's UpdateInfo no longer switches its gift arrow on; one already shown
    /// stays until the next UpdateInfo.
    /// </summary>
    public override void OnShowEnd() => mSubscribeTips = false;

    public override void OnHideBegin()
    {
        mSubscribeTips = false;
        ShowPurse(false);
    }

    public override void OnHideEnd()
    {
        timedShopTips.Hide();
        // Arrows and unfulfilled wishes are dropped, or the next visit would point at something
        // nobody asked for.
        HideArrows();
        (showArrow, showArrowMHouse, _wantedHouse) = (false, false, null);
        Level.isOpenPremiumShopOrAD = false;
    }

    void CloseShopClicked()
    {
        Level.isOpenPremiumShopOrAD = false;
        UIManager.Instance.CloseUIPanel(this);
    }

    /// <summary>The purse stays where it is and lies over the dusk.</summary>
    void ShowPurse(bool isShown)
    {
        var hud = CommonUISystem.Instance.mainPanel;
        hud.SetCoinBtnDepth(isShown);
        // The dew button stays raised after the shop closes if the panel of a completed away level
        // still lies beneath.
        hud.SetPremiumBtnDepth(isShown || (Game.InAwayLevel && CommonUISystem.Instance.isInLevelCompletedPanel), enableBtn: true);
        hud.ShowStoneBar(isShown && _open == Houses);
    }

    /// <summary>
    /// The first rule that fits wins, from the most special place to home. Only home falls back on
    /// the remembered tab, and a pending egg lesson goes before that.
    /// </summary>
    static int ChooseTab()
    {
        if (Game.InAChallengeArea) return IsOpen("UIPanel_ChallengeVictory") || IsOpen("UIPanel_BuyMoreTime") ? Dew : Cases;
        if (Game.InDemonIsland) return GetCanActiveAtIndex(Houses) ? Houses : Island;
        if (Game.InAnEventArea && GetCanActiveAtIndex(Cases)) return Cases;
        if (!Game.InAHomeArea) return Dew;
        if (UI_TutorManager.IsPending(TutorStep.Tip_ItemStore)) return Eggs;
        return GetCanActiveAtIndex(currentTabIndex) ? currentTabIndex : FirstActiveTab();

        // "var found" matches anything, even null; what decides is the truth value of the panel
        // itself.
        static bool IsOpen(string panel) => UIManager.GetUIByPrefabName($"Prefabs/Plume/GameUI/{panel}") is var found && found;
    }

    static int FirstActiveTab() => Enumerable.Range(0, Island + 1).FirstOrDefault(GetCanActiveAtIndex, -1);

    /// <summary>
    /// Loads only the page in _open; while that is -1, before the first switch, nothing happens.
    /// </summary>
    void Fill()
    {
        switch (_open)
        {
            case Today:
                // The fourth offer comes from just one of the two calls: while the first three
                // aren't sold out, GetOffers gives three and GetMystery the fourth; afterwards
                // GetOffers gives four and GetMystery null.
                _shelves[Today].Show(Component_Plume_TimedShopMenu.GetOffers(), Component_Plume_TimedShopMenu.GetMystery());
                break;
            case Eggs:
                _shelves[Eggs].Show(Component_Plume_ShopMenu.GetOffers(ShopButtonID.EggShop));
                break;
            case Houses:
                _shelves[Houses].Show(Component_Plume_BuildMenu.GetOffers());
                break;
            case Cases:
                _shelves[Cases].Show(Component_Plume_ShopMenu.GetOffers(ShopButtonID.ChestShop));
                break;
            case Dew:
                PremiumShop.Refresh();
                break;
            case Island:
                foreach (var page in _guests) page.Refresh();
                break;
        }
    }

    /// <summary>Whoever comes because his purse is full is shown what holds more; and whoever needs one certain house, only that.</summary>
    void PointAtWhatIsWanted()
    {
        if (_open != Houses || !(showArrow || showArrowMHouse || _wantedHouse is not null)) return;
        // A certain house goes before both categories, and monster houses go before coin storage.
        var (house, wanted) = (_wantedHouse, showArrowMHouse ? CategoryID.MonsterHouse : CategoryID.CoinStorage);
        Point(_shelves[Houses], offer => house is not null ? offer == house : offer is BuildMenu_ItemDefinition building && building.CostIncrementCategory == wanted);
    }

    /// <summary>Glides to the cheapest of them that is open, and lets them all jump.</summary>
    static void Point(ShopShelf shelf, Func<ShopOffer, bool> isWanted)
    {
        var cards = shelf.Cards.FindAll(card => isWanted(card.Offer));
        if (cards.Count == 0) return;
        // Locked cards come last whatever they cost: of locked at 100, open at 300 and open at
        // 200, the one at 200 is chosen. If all are locked, the cheapest of them is.
        shelf.GlideTo(cards.OrderBy(static card => card.Offer.Unlocked ? 0 : 1).ThenBy(static card => card.Offer.GetCurrentCost()).First());
        foreach (var card in cards) card.ShowArrowAndAnimation();
    }
}

public sealed partial class UIPanel_MainPanel
{
    /// <summary>Houses are paid in bricks; elsewhere nobody counts them.</summary>
    public void ShowStoneBar(bool isShown)
    {
        Bar_Stone.SceneObject.Active = isShown;
        Raise(Bar_Stone, isShown);
        // Hidden, the bar isn't kept up to date, so it is refreshed each time it is shown.
        if (isShown) Bar_Stone.RefreshInfo();
    }
}
