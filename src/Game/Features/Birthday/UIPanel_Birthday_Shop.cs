/*
 * Shows the birthday's tasks and its shop on two tabs, with the count of candles and the time left
 * above them. OnRefresh builds both lists anew from UI_Birthday_Shop_Btn, which holds the tasks,
 * the items and the tokens. After a claim or a purchase the lists aren't rebuilt: the items are
 * given PlayReceiveTaskAnim or RefreshShop to call, and these bring only the shop items and the
 * count up to date. A second panel explains the rules.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The birthday: what there is to do today, and what its candles buy.</summary>
[Panel(Path)]
public sealed class UIPanel_Birthday_Shop : PopupUIBase
{
    public const string Path = "Prefabs/Plume/EventUI/BirthdayBuff/UIPanel_Birthday_Shop";

    internal const string Candle = "1f56f-fe0f";

    const float Width = 1480, PageHeight = 620;

    readonly UITabs _tabs;
    readonly UILabel Tips = Label(size: Body);
    readonly UITally TokenCount = new(Candle, 150, 60);
    readonly UICountdown TimeLeftText = new(static () => UI_Birthday_Shop_Btn.SecondsLeft, "UI/Birthday/Ends");
    readonly Column taskGrid = Column(Near);
    /// <summary>
    /// Holds nothing but UI_Birthday_Shop_Item: the refresh loops fetch that component from each
    /// child and would fail on another.
    /// </summary>
    readonly Row shopGrid = Row(Gap);
    readonly UIScroll TaskContainer;
    readonly UIScroll ShopContainer;

    public UIPanel_Birthday_Shop()
    {
        // Show relies on this order: tab 0 is the tasks, tab 1 the shop.
        _tabs = Tabs(Show, new UITab("1f4cb", "UI/Birthday/Tasks"), new UITab("1f381", "UI/Birthday/Shop"));
        // Tasks scroll down within 620, shop items across within 1480 - 96 = 1384.
        Pages(_tabs, Width, Column(Gap,
            Wide(Row(Gap, TokenCount, Fill(Tips), TimeLeftText, Round(Blue, "?", Event_RuleClick, 56))),
            TaskContainer = Scroll(taskGrid, PageHeight), ShopContainer = Scroll(shopGrid, Width - 96, across: true)), Event_OnClose);
        ShipSetting = new() { homeShipPos = ShipPlace(.08f, .84f) };
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Cycle);

    /// <summary>What can be claimed comes first, what is done or sold out last.</summary>
    public override void OnRefresh()
    {
        Tips.Text = Terms.Say("UI/Birthday/ShopStarTip", Terms.Find("UI/FestivalCarnival/Christmas"));
        taskGrid.Clear();
        // False sorts before true, so tasks not yet received lead. Among them the descending order
        // puts complete ones first: claimable, then unfinished, then received.
        foreach (var task in UI_Birthday_Shop_Btn.AnniversaryTasks.OrderBy(static task => task.Receive).ThenByDescending(static task => task.Complete))
            taskGrid.Add(Wide(new UI_Birthday_Task_Item(task, PlayReceiveTaskAnim)));
        FillShop();
        UpdateTokenCount();
        // Opens the tab that was open last, so a refresh doesn't throw him back to the tasks.
        Show(_tabs.Open);
        UI_Birthday_Shop_Btn.TrackToken("show_token,1,");
    }

    void FillShop()
    {
        shopGrid.Clear();
        // Sold-out items go last, and within both groups the index decides. An item with 0 left
        // and index 1 stands behind one with 2 left and index 7.
        foreach (var item in UI_Birthday_Shop_Btn.AnniversaryShopItems.OrderBy(static item => item.BuyTimesLeft < 1).ThenBy(static item => item.index))
            shopGrid.Add(new UI_Birthday_Shop_Item(item, RefreshShop));
    }

    void Show(int tab)
    {
        TaskContainer.SceneObject.Active = tab == 0;
        ShopContainer.SceneObject.Active = tab == 1;
    }

    /// <summary>Candles fly to the others, and are counted when they are there.</summary>
    void PlayReceiveTaskAnim(Widget start, int count)
    {
        foreach (var item in shopGrid.SceneObject.Children) item.Get<UI_Birthday_Shop_Item>()!.RefreshShopItem();
        // The new count is written by the callback only, so the old number stands while the
        // candles fly.
        UICollectEffect.StartPlay(UI_Birthday_Shop_Btn.TokenPrefabName, start.SceneObject, TokenCount.SceneObject, count, UpdateTokenCount);
    }

    void RefreshShop()
    {
        UpdateTokenCount();
        // Refreshed in place and not sorted again, so an item that has just sold out keeps its
        // place until the next OnRefresh.
        foreach (var item in shopGrid.SceneObject.Children) item.Get<UI_Birthday_Shop_Item>()!.RefreshShopItem();
    }

    void UpdateTokenCount() => TokenCount.Text = $"{UI_Birthday_Shop_Btn.Tokens}";

    /// <summary>
    /// Opened in the front layer without hiding what is open, so the shop stays behind the rules.
    /// </summary>
    static void Event_RuleClick() => UIManager.Instance.OpenUIPanel(UIPanel_Birthday_ShopRule.Path, UILayer.PopupFront, hideOpenUI: false);

    void Event_OnClose() => UIManager.Instance.CloseUIPanel(this);
}

/// <summary>How a birthday goes.</summary>
[Panel(Path)]
public sealed class UIPanel_Birthday_ShopRule : PopupUIBase
{
    public const string Path = "Prefabs/Plume/EventUI/BirthdayBuff/UIPanel_Birthday_ShopRule";

    readonly UILabel Tips = Text(left: true);

    public UIPanel_Birthday_ShopRule()
    {
        Window("UI/FestivalCarnival/Christmas", 900, close: Event_OnClose, content: Wide(Row(Far, Icon("1f382", 170, 8), Fill(Tips))));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    /// <summary>
    /// The festival's name is put into the text here, so it is looked up anew with each refresh.
    /// </summary>
    public override void OnRefresh() => Tips.Text = Terms.Say("UI/Birthday/ShopRuleTip", Terms.Find("UI/FestivalCarnival/Christmas"));

    void Event_OnClose() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
