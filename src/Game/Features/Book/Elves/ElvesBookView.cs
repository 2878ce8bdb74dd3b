using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton.ElvesBook;

/// <summary>The book of bramblings: a tab for each breed, at the left its egg, at the right all that the player has of it.</summary>
[Panel(Doors.Book)]
public sealed class ElvesBookView : UIPanelBase
{
    const float Width = 1500;
    const int Columns = 4;

    readonly Row _tabRow = Row(Near);
    readonly UIScroll _tabScroll;
    readonly UIScroll _itemScroll;
    readonly UILabel _title = Label("SceneUI/ElvesBook/Title", Lead, left: true);
    readonly UILabel _discoveries = Label("", Body, Soft);
    readonly UILabel _power = Label("", Body, Soft);
    readonly List<ElvesBookTabView> _tabs = [];
    readonly UIList _items;

    Func<int, ElvesBookItemView>? _makeItem;
    string _activeBreed = "";

    public ElvesBookView()
    {
        _items = new(ElvesBookItemView.Height, Near, index => _makeItem!(index)) { Columns = Columns };
        _tabScroll = Scroll(_tabRow, Width, across: true);
        _itemScroll = Scroll(Column(0, Wide(_items), Space(Far)), BookPortrait.Height - 64);
        Pages(_tabScroll, Width, Row(Far, FirstCard, Fill(Column(Gap,
            Wide(Row(Gap, Fill(_title), Icon("1f4d6", 40, 2), _discoveries, Icon("1f525", 40, 2), _power)), Wide(_itemScroll)))), OnClose, y: .95f);
        ShipSetting = new() { homeShipPos = ShipPlace(.065f, .93f), onlyHomeShip = true };
    }

    /// <summary>The breed's egg, and how to get it.</summary>
    public ElvesBookEggView FirstCard { get; } = new();

    public ElvesBookController? Controller { get; private set; }

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        Controller = new(this);
        Controller.Show();
        Controller.ActiveEvent();
    }

    /// <summary>Each kind has its place on the page of its breed, and is asked for by its template.</summary>
    public override void TurnTo(string page)
    {
        string breed = MatchObjectDefinition.GetDefinition(page)?.m_locKey_Chain ?? "";
        var tab = GetTab(breed);
        if (!tab) return;
        Controller!.OnSwitchTab(tab, forceSwitch: true);
        ScrollToTab(tab);
        ScrollToItem(Controller.Book.GetItems(breed).FindIndex(item => item.prefab == page));
    }

    public override void OnShowBegin()
    {
        RaisePurse(true);
        if (Controller is { IsOutdated: true }) Controller.RefreshCurrentTabItem();
    }

    public override void OnRemove()
    {
        RaisePurse(false);
        DragonBookPip.ForceUpdatePIPCount();
    }

    public void OnClose() => UIManager.Instance.CloseUIPanel(this, showLastUI: true, firstUIShowTween: false);

    /// <param name="dragonPower">Of all creatures together.</param>
    /// <param name="discovered">The kinds of creatures that the player has met.</param>
    public void SetTitleState(int dragonPower, int discovered) =>
        (_power.Text, _discoveries.Text) = ($"{dragonPower:n0}", $"{discovered}");

    public IReadOnlyList<ElvesBookTabView> GetTabs() => _tabs;

    public ElvesBookTabView? GetTab(string id) => _tabs.Find(tab => tab.BreedID == id);

    public ElvesBookTabView? GetActiveTab() => GetTab(_activeBreed);

    /// <summary>Only a breed that the player knows has a page.</summary>
    /// <returns>The tab that is open now.</returns>
    public ElvesBookTabView? SwitchTab(ElvesBookTabView tabView)
    {
        var active = GetActiveTab();
        if (tabView == active || tabView.state != ElvesBookTabView.State.Unfocused) return active;
        if (active) active.SetTabState(ElvesBookTabView.State.Unfocused);
        _activeBreed = tabView.BreedID;
        tabView.SetTabState(ElvesBookTabView.State.Focused);
        return tabView;
    }

    /// <summary>Brings the tabs into the order of the breeds.</summary>
    /// <param name="fill">Shows how a breed stands.</param>
    internal void ShowTabs(IReadOnlyList<ElvesBookTab> breeds, Action<ElvesBookTabView> fill, Action<ElvesBookTabView, bool> tapped)
    {
        while (_tabs.Count < breeds.Count)
        {
            var made = new ElvesBookTabView(tapped);
            _tabs.Add(made);
            _tabRow.Add(made);
        }
        for (int i = 0; i < breeds.Count; i++)
        {
            _tabs[i].Init(breeds[i]);
            fill(_tabs[i]);
        }
    }

    internal void ShowItems(int count, Func<int, ElvesBookItemView> make)
    {
        _makeItem = make;
        _items.Count = count;
    }

    /// <summary>Those before it can be read, too: the first of them that is seen is seen whole.</summary>
    internal void ScrollToTab(ElvesBookTabView tab)
    {
        const int Before = 4;
        float step = (_tabRow.Size.X + Near) / _tabs.Count(static it => it.SceneObject.Active);
        if (_tabScroll.End > 0) _tabScroll.GlideTo(Math.Max(0, _tabs.IndexOf(tab) - Before) * step / _tabScroll.End, seconds: 0);
    }

    /// <param name="index">Below 0 there is nobody to scroll to.</param>
    internal void ScrollToItem(int index)
    {
        float top = Math.Max(0, index) / Columns * (ElvesBookItemView.Height + Near);
        if (_itemScroll.End > 0) _itemScroll.GlideTo(top / _itemScroll.End);
    }

    protected override void OnDestroyed() => Controller?.DiableEvent();

    static void RaisePurse(bool isRaised)
    {
        if (!CommonUISystem.Exists) return;
        CommonUISystem.Instance.mainPanel.SetCoinBtnDepth(isRaised);
        CommonUISystem.Instance.mainPanel.SetPremiumBtnDepth(isRaised, enableBtn: true);
    }
}
