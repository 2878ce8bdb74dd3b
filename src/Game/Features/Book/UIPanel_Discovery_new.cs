using static Corvalis.Brambleton.DiscoveryItemStateID;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The book of everything that was found: at the left one thing, at the right the chains of the open tab. Events have theirs, too.</summary>
[Panel(Path)]
[Panel(EventPath)]
public class UIPanel_Discovery_new : PopupUIBase, IModalDialog
{
    public const string Path = Doors.Finds;
    public const string EventPath = "Prefabs/Plume/GameUI/UIPanel_Discovery_Event_new";

    const float Width = 1500;

    readonly DiscoveryBook _book;
    readonly (BookTab Tab, UITab Button, MatchObjectDefinition[] Chains)[] _tabs;
    readonly UITabs _buttons;
    readonly Column _pages = Column(0);
    readonly Dictionary<int, BookPages> _opened = [];
    readonly BookPortrait _portrait = new(Space(0));

    MatchObjectDefinition? _wanted;
    UI_Discovery_new_Item? _shown;

    /// <summary>The tab whose news are visited in turn, and whose turn it is.</summary>
    (int Tab, int Index) _next;

    public UIPanel_Discovery_new() : this(DiscoveryBook.OfThisPlace) { }

    private protected UIPanel_Discovery_new(DiscoveryBook book)
    {
        _book = book;
        _tabs = [.. book.Tabs.Select(tab => (tab, new UITab(tab.Picture, tab.Name), ChainsOn(tab))).Where(static it => it.Item3.Length > 0)];
        _buttons = new(ClickTab, [.. _tabs.Select(static it => it.Button)]) { TappedAgain = ClickTab };
        Pages(_buttons, Width, Row(Far, _portrait, Fill(_pages)), Event_OnConfirm, y: .95f);
    }

    /// <summary>Whether a kind has a page in the book of home.</summary>
    public static bool ShouldDisplayInDiscovery(MatchObjectDefinition definition) =>
        GetFirstChainDefinition(definition) is { itemType: not DiscoveryItemType.None } first && DiscoveryBook.Home.Lists(first);

    /// <returns>Null when its chain has none.</returns>
    public static MatchObjectDefinition? GetFirstChainDefinition(MatchObjectDefinition definition) =>
        DiscoveryChain.DiscoveryChains.TryGetValue(definition.EnglishChainName, out var chain) ? chain.Chain[0] : null;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        if (definition is DiscoveryMenuNewDefinition page) _wanted = page.Definition;
    }

    public override void TurnTo(string page)
    {
        _wanted = MatchObjectDefinition.GetDefinition(page);
        OnRefresh();
    }

    /// <summary>Opens at the thing that was asked for, or at the first that is new.</summary>
    public override void OnRefresh()
    {
        var target = _wanted ?? _book.News.FirstOrDefault();
        if (target is not null && GetFirstChainDefinition(target) is { } first)
        {
            _next = (_book.TabOf(first), _wanted is null ? 1 : 0);
            OpenTab(_next.Tab);
            ScrollTo(first);
            Show(target);
        }
        else
        {
            OpenTab(_book.FirstTab);
            if (_tabs.Length > 0) Show(BestOf(_tabs[_buttons.Open].Chains[0]));
        }
        UpdateTabsPipCount();
    }

    public override void OnRemove() => _wanted = null;

    /// <summary>The purse that the book fills lies over it.</summary>
    public override void OnShowBegin() => RaisePurse(true);

    public override void OnHideEnd() => RaisePurse(false);

    public void Event_OnConfirm() => UIManager.Instance.CloseUIPanel(this);

    public void UpdateTabsPipCount()
    {
        foreach (var (tab, button, _) in _tabs)
        {
            int count = NewsOn(tab.Type).Count();
            button.Badge.Text = count > 0 ? $"{count}" : "";
        }
    }

    /// <summary>Its wonders are hidden while one of them is looked at from near.</summary>
    public List<SceneObject> GetWonderItemsWhichDiscovered() =>
    [
        .. SceneObject.GetAll<UI_Discovery_new_Item>().Where(static it => it.ObjectDefinition.HasCategory(CategoryID.Wonders)).Select(static it => it.SceneObject),
    ];

    IEnumerable<MatchObjectDefinition> NewsOn(int tab) =>
        _book.News.Where(kind => GetFirstChainDefinition(kind) is { } first && _book.TabOf(first) == tab);

    MatchObjectDefinition[] ChainsOn(BookTab tab) =>
        [.. MatchObjectDefinition.Definitions.Values.Where(kind => _book.TabOf(kind) == tab.Type && _book.Lists(kind) && kind.ChainObj is not null)];

    /// <summary>Each tap on a tab leads to the next chain on it that has news.</summary>
    void ClickTab(int index)
    {
        var (tab, chainsHere) = (_tabs[index].Tab.Type, _tabs[index].Chains);
        bool isOpen = _opened.TryGetValue(index, out var page) && page.SceneObject.Active;
        OpenTab(tab);
        MatchObjectDefinition[] chains = [.. NewsOn(tab).Select(GetFirstChainDefinition).OfType<MatchObjectDefinition>().Distinct()];
        if (chains.Length == 0)
        {
            if (isOpen) return;
            ScrollTo(chainsHere[0]);
            Show(BestOf(chainsHere[0]));
            return;
        }
        if (_next.Tab != tab || _next.Index >= chains.Length) _next = (tab, 0);
        ScrollTo(chains[_next.Index]);
        Show(NewsOn(tab).First(kind => GetFirstChainDefinition(kind) == chains[_next.Index]));
        _next.Index++;
    }

    /// <summary>The farthest step of a chain that the player knows.</summary>
    MatchObjectDefinition BestOf(MatchObjectDefinition first) =>
        first.ChainObj!.Chain.OfType<MatchObjectDefinition>().LastOrDefault(kind => _book.StateOf(kind) == Discovered) ?? first;

    void OpenTab(int type)
    {
        int index = Math.Max(0, Array.FindIndex(_tabs, it => it.Tab.Type == type));
        if (index >= _tabs.Length) return;
        _buttons.Open = index;
        if (!_opened.ContainsKey(index)) _pages.Add(_opened[index] = new(_book, _tabs[index].Chains, Open, UpdateTabsPipCount));
        foreach (var (number, page) in _opened) page.SceneObject.Active = number == index;
    }

    void ScrollTo(MatchObjectDefinition first) => _opened[_buttons.Open].ScrollTo(first);

    void Open(UI_Discovery_new_Item item)
    {
        if (_shown) _shown.IsOpen = false;
        _shown = item;
        item.IsOpen = true;
        Show(item.ObjectDefinition);
        UpdateTabsPipCount();
    }

    void Show(MatchObjectDefinition kind)
    {
        string step = kind.ChainObj is { } chain ? $"{kind.ChainPosition}/{chain.ChainSize}" : "";
        _portrait.Show(kind.PrefabName, kind.Name, WordsOn(kind), step, isKnown: _book.StateOf(kind) == Discovered);
    }

    /// <summary>The joke is for those who have met it, and so is where more of it grows.</summary>
    string WordsOn(MatchObjectDefinition kind) => _book.StateOf(kind) switch
    {
        Discovered when SourceOf(kind) is { } source => Terms.Join("{0}\n{1}", kind.DescriptionShort_Base, Terms.Say("UI/Book/Source", source.Name)),
        Discovered => kind.DescriptionShort_Base,
        JustDiscoveredAndUnlockable => Terms.Find("UI/Book/Met"),
        _ => Terms.Find(WayTo(kind)),
    };

    static string WayTo(MatchObjectDefinition kind) => kind.ChainPosition == 1 ? kind.m_locKey_Text2 is { Length: > 0 } way ? way : "UI/Book/UnknownFirst"
        : Feature.FindWay(kind) ?? (DiscoveryChain.GetPreNotNullBegin(kind) is { Matchable: false } ? "UI/Book/UnknownGrown" : "UI/Book/Unknown");

    /// <summary>The first in this book that it is harvested from, and that he knows if he knows any. All further steps are made from what stands before them.</summary>
    MatchObjectDefinition? SourceOf(MatchObjectDefinition kind) => kind.ChainPosition != 1 ? null
        : _tabs.SelectMany(static tab => tab.Chains).Where(chain => chain.ChainObj != kind.ChainObj)
            .SelectMany(static chain => chain.ChainObj!.Chain).OfType<MatchObjectDefinition>()
            .Where(it => it.HarvestLoot?.GetAllLoots().Contains(kind.PrefabName) ?? false).MaxBy(it => _book.StateOf(it) == Discovered);

    void RaisePurse(bool isRaised)
    {
        var hud = CommonUISystem.Instance.mainPanel;
        if (_book.Pay == CurrencyID.Emblems) hud.SetCoinBtnDepth(isRaised);
        else hud.SetPremiumBtnDepth(isRaised, enableBtn: !isRaised && !UI_TutorManager.IsPending(TutorStep.Tip_ItemStore));
    }
}
