/*
 * Shows four long-running offers as pages behind tabs, and holds the base class that the pages
 * share. ChangeTabBtn is the one way to a page: it marks the tab, shows that page alone and
 * refreshes it. OnRefresh uses it to start at the first page, and RefreshOpenOne to redraw the
 * current one. PayEventSystem is the button that opens the panel.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The dip, the prizes for stars, the cellar and the cards, a page for each.</summary>
[Panel(Path)]
public sealed class UIPanel_Event : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_Event";

    readonly UITabs tabs;
    /// <summary>
    /// Tab and page are matched by index alone, so this order must be the same as that of the tabs
    /// in the constructor.
    /// </summary>
    readonly PayEventPage[] _pages = [new EventItem_DailyChest(), new EventItem_LifeFund(), new EventItem_GoldStorage(), new EventItem_Raffle()];

    public UIPanel_Event()
    {
        tabs = Tabs(ChangeTabBtn, new UITab("1f381", "SceneUI/Event/DailyPack"), new UITab("2b50", "SceneUI/Event/LifeFund"),
            new UITab("1fad9", "SceneUI/Event/GoldStorage"), new UITab("1f0cf", "SceneUI/Event/Raffle"));
        Pages(tabs, 1480, Column(0, [.. _pages]), ClickCloseBtn);
        ShipSetting = new() { homeShipPos = ShipPlace(.93f, .84f) };
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh() => ChangeTabBtn(0);

    /// <summary>What is on the open page has changed.</summary>
    public static void RefreshOpenOne()
    {
        // Does nothing if the panel isn't there, so callers needn't check.
        if (UIManager.GetUIByPrefabName(Path) is UIPanel_Event panel && panel) panel.ChangeTabBtn(panel.tabs.Open);
    }

    void ChangeTabBtn(int index)
    {
        tabs.Open = index;
        for (int i = 0; i < _pages.Length; i++) _pages[i].SceneObject.Active = i == index;
        // Hidden pages aren't refreshed; they catch up when their tab is chosen.
        _pages[index].Refresh();
    }

    void ClickCloseBtn() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

public abstract class PayEventPage : UIAssembly
{
    protected const float PageHeight = 560;

    protected static SaleManager Sales => SaleManager.Instance;

    /// <summary>
    /// Called each time the page is shown and after changes on it, so it has to set everything anew
    /// and bear being repeated.
    /// </summary>
    public abstract void Refresh();

    /// <summary>What was drawn flies from where it is shown to the boat.</summary>
    protected static void LetFly(UIPrize[] shown, params IEnumerable<RewardItem> drawn)
    {
        List<FlyToShipData> icons = [];
        foreach (var prize in drawn)
        {
            // Looks for the first slot that shows the same prefab. A prize without a slot gets no
            // icon here, and two equal prizes start from the same slot.
            var place = Array.Find(shown, it => it.Thing.drawnObjectIcon.PrefabNameOfDrawnObject == prize.PrefabName);
            if (place) icons.Add(new(place.SceneObject.Position, prize.PrefabName));
        }
        GoodsShipManager.ReadyFlyToShip(RewardFromType.Default, icons);
    }
}

/// <summary>The way to these offers, once their time has come.</summary>
public sealed class PayEventSystem() : OfferButton(order: 400, "1f0cf", "SceneUI/Event/Raffle")
{
    /// <summary>
    /// As long as SaleManager.IsOpen answers false, the button stays hidden in home areas too.
    /// </summary>
    public override void CheckStatus() => SceneObject.Active = Game.InAHomeArea && SaleManager.IsOpen();

    public override void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(UIPanel_Event.Path);
}

public sealed partial class UIPanel_MainPanel
{
    public PayEventSystem PayEvents { get; } = new();
}
