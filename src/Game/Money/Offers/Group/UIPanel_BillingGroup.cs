using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>All offers that are open, one to a tab. One that is over leaves at once, and the next one takes its place.</summary>
[Panel(Path)]
public sealed class UIPanel_BillingGroup : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_BillingGroup";

    const float Width = 1440;
    const int None = -1;

    readonly UI_BillingGroup_Btn_Item[] _offers = [.. Button.BillingGroupBtnItems];
    readonly UITab[] _tabs;
    readonly UI_BillingGroup_Item[] _pages;
    readonly UITabs _row;
    int _frames;

    public UIPanel_BillingGroup()
    {
        _tabs = [.. _offers.Select(static offer => offer.MakeTab())];
        _pages = [.. _offers.Select(static offer => offer.MakePage())];
        foreach (var page in _pages) page.SceneObject.Active = false;
        Pages(_row = Tabs(ItemBtnClick, _tabs), Width, Column(0, _pages), Event_OnConfirm);
        ShipSetting = new() { homeShipPos = ShipPlace(.95f, .86f) };
        _row.Open = None;
    }

    /// <summary>The offers that share this panel.</summary>
    public enum BillingGroupType { None, BoosterPack, ThreeDaysPack, BlackFriday, DiamondShop, WelcomeBack, ValueBPElfPack, BPElfPack, BPElfShop }

    static UI_BillingGroup_Btn Button => CommonUISystem.Instance.mainPanel.BillingGroupBtn;

    /// <summary>Null while the panel is closed.</summary>
    public static UI_BillingGroup_Item? OpenPage =>
        UIManager.GetUIByPrefabName(Path) is UIPanel_BillingGroup panel && panel && panel._row.Open != None ? panel._pages[panel._row.Open] : null;

    /// <summary>Whether what is on the open page can still be had.</summary>
    public static bool IsOffered =>
        UIManager.GetUIByPrefabName(Path) is UIPanel_BillingGroup panel && panel && panel._row.Open != None && panel._offers[panel._row.Open].IsOpen();

    /// <summary>Something was bought or claimed: shows what has come of it, if somebody looks.</summary>
    public static void UpdateOpen()
    {
        if (UIManager.GetUIByPrefabName(Path) is UIPanel_BillingGroup panel && panel) panel.OnRefresh();
        Button.UpdatePip();
    }

    public static void CloseOpen()
    {
        if (UIManager.GetUIByPrefabName(Path) is UIPanel_BillingGroup panel && panel) panel.Event_OnConfirm();
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        int last = _row.Open;
        CloseWhatIsOver();
        if (_row.Open != last || last == None) return; // it has shown another one
        _pages[last].OnRefresh();
        UpdateItemsBtnPip();
    }

    /// <summary>If he has taken all there was, its button goes.</summary>
    public override void OnHideBegin() => Button.CheckStatus();

    protected override void OnUpdate()
    {
        if (++_frames % Clock.Rate == 0 && isShowUI) CloseWhatIsOver();
    }

    void ItemBtnClick(int index)
    {
        _row.Open = index;
        for (int i = 0; i < _pages.Length; i++) _pages[i].SceneObject.Active = i == index;
        if (index != None) _pages[index].OnRefresh();
        UpdateItemsBtnPip();
    }

    void CloseWhatIsOver()
    {
        for (int i = 0; i < _offers.Length; i++) _tabs[i].SceneObject.Active = _offers[i].IsOpen();
        if (_row.Open != None && _tabs[_row.Open].SceneObject.Active) return;
        ItemBtnClick(Array.FindIndex(_tabs, static tab => tab.SceneObject.Active));
        if (_row.Open == None) Event_OnConfirm();
    }

    void UpdateItemsBtnPip()
    {
        for (int i = 0; i < _offers.Length; i++) _tabs[i].Badge.Text = _tabs[i].SceneObject.Active && _offers[i].ShouldShowPip() ? "!" : "";
    }

    void Event_OnConfirm() => UIManager.Instance.CloseUIPanel(this);
}

/// <summary>The page of an offer that shares the panel with others.</summary>
public abstract class UI_BillingGroup_Item : UIAssembly
{
    /// <summary>Runs when the page is opened, and when something was bought.</summary>
    public abstract void OnRefresh();
}
