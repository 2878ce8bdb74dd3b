/*
 * Offers two services on two tabs, a merge of alike objects in threes and a tidying of the board.
 * OpenPage shows one page and refreshes it; the merge page previews its results through Globals
 * for the chosen filters. Each button checks what pays for the job, first a free use kept in
 * Prefs, then dew for merging or the subscription for tidying. The panel closes before the
 * matching routine of Globals starts on Game.Instance, where it goes on without the panel.
 */
using static Corvalis.Brambleton.DiscoveryChainType;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The neighbour who tidies up the board, or merges all that lies about. Once each is free.</summary>
[Panel(Path)]
public sealed class UIPanelMergeAssistant : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_MergeAssist";

    /// <summary>One of its pages.</summary>
    public const string Tidying = "Tidying";

    /// <summary>
    /// Keys in Prefs for the free uses left. A key not yet written counts as 1, so there is one of
    /// each to begin with, and using it brings the number to 0.
    /// </summary>
    const string FreeTidyings = "HomeFSort", FreeMerges = "HomeFMerge";
    const int MergePrice = 30; // dew
    const int IconsInARow = 6;

    /// <summary>The same for both pages: the tabs stay where they are.</summary>
    const float Height = 660;

    readonly UITabs _tabs;
    readonly Widget tidyPanel, merge321Panel;
    readonly UIToggle resTab, buildTab, elseTab;
    readonly Grid _icons = Grid(IconsInARow, Near);
    readonly List<UIPrize> iconItemList = [];
    readonly UILabel _invitation = Text("UI/MergeAssist/Invitation", Small, Soft);
    readonly UILabel noItemMergeTip = Text("UI/MergeAssist/NoItemMerge", Small, Soft);
    readonly UIPrice mergeBtn, tidyBtn;

    /// <summary>
    /// The three toggles are made first, as the rows of the merge page take them in.
    /// </summary>
    public UIPanelMergeAssistant()
    {
        (resTab, buildTab, elseTab) = (MakeFilter(), MakeFilter(), MakeFilter());
        merge321Panel = Fill(Column(Gap,
            Text("UI/MergeAssist/MergeInfo", Small, Soft),
            Wide(Row(Far, Filter("1f33f", "UI/MergeAssist/Growing", resTab), Filter("1f3e0", "UI/MergeAssist/Houses", buildTab), Filter("1f4e6", "UI/MergeAssist/Others", elseTab))),
            Wide(Plate(Scroll(Column(Gap, _icons, noItemMergeTip), 300))), Fill(Space(0)),
            mergeBtn = new(OnMergeBtnClick, 380)));
        tidyPanel = Fill(Column(Gap,
            Fill(Row(0, Column(Gap, Icon("1f9f9", 190, 8), Text("UI/MergeAssist/TidyInfo"), _invitation))), tidyBtn = new(OnTidyBtnClick, 380)));
        _tabs = Tabs(OpenPage, new UITab("1fa84", Terms.Find("UI/MergeAssist/Merge")), new UITab("1f9f9", Terms.Find("UI/MergeAssist/Tidy")));
        Pages(_tabs, 960, Sized(Column(0, merge321Panel, tidyPanel), height: Height), OnCloseBtnClick);
    }

    public static bool HasFreeTidying => HasFree(FreeTidyings);

    static bool HasFree(string key) => Prefs.GetInt(key, 1) > 0;

    List<DiscoveryChainType> ChosenUses =>
        [.. new[] { (resTab, Resource), (buildTab, Building), (elseTab, Else) }.Where(static it => it.Item1.Value).Select(static it => it.Item2)];

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnShowBegin() => OpenPage(_tabs.Open);

    /// <summary>
    /// Tab and page are set together; a name other than Tidying leads to the merge page.
    /// </summary>
    public override void TurnTo(string page) => OpenPage(_tabs.Open = page == Tidying ? 1 : 0);

    UIToggle MakeFilter() => new("ScreenUI/Setting/ON", "ScreenUI/Setting/OFF", on =>
    {
        TapSounds.PlayToggle(on);
        UpdateMergePanelState();
    }) { Value = true };

    static Row Filter(string picture, string name, UIToggle toggle) => Row(8, Column(0, Icon(picture, 60, 3), Label(name, Small, Soft)), toggle);

    void OpenPage(int page)
    {
        (merge321Panel.SceneObject.Active, tidyPanel.SceneObject.Active) = (page == 0, page == 1);
        if (page == 0) UpdateMergePanelState();
        else UpdateTidyPanelState();
    }

    void UpdateTidyPanelState()
    {
        // Three cases: a free use left says Free, even for a subscriber; a subscriber without one
        // sees Tidy; without either, the button invites.
        bool mayTidy = HasFreeTidying || LocalDB.subscribeState;
        _invitation.SceneObject.Active = !mayTidy;
        if (mayTidy) tidyBtn.Say(HasFreeTidying ? "UI/MergeAssist/Free" : "UI/MergeAssist/Tidy", Yellow);
        else tidyBtn.Say("UI/MergeAssist/Invite", Green);
    }

    /// <summary>Shows what would come of it.</summary>
    void UpdateMergePanelState()
    {
        // With no filter on, the search returns null, which counts as no results. Amounts are
        // merges, not objects: 7 alike give 7 / 3 = 2.
        var results = (Globals.GetMerge321ObjListByChainType(ChosenUses) ?? []).Values.SelectMany(static outputs => outputs).ToList();
        // Icons are only added, and kept for reuse: after 5 results, 3 results leave two of them
        // hidden.
        while (iconItemList.Count < results.Count)
        {
            iconItemList.Add(new(120));
            _icons.Add(iconItemList[^1]);
        }
        for (int i = 0; i < iconItemList.Count; i++)
        {
            iconItemList[i].SceneObject.Active = i < results.Count;
            if (i < results.Count) iconItemList[i].Show(results[i].Key, results[i].Value);
        }
        noItemMergeTip.SceneObject.Active = results.Count == 0;
        if (HasFree(FreeMerges)) mergeBtn.Say("UI/MergeAssist/Free", Yellow);
        else mergeBtn.Ask(CurrencyID.Premium, MergePrice);
        if (results.Count == 0) mergeBtn.Button.Tone = Grey;
    }

    void OnCloseBtnClick() => UIManager.Instance.CloseUIPanel(this);

    void OnTidyBtnClick()
    {
        // The free use goes first, even with a subscription. With neither, the tap leads to the
        // offer and no tidying starts.
        if (HasFreeTidying) Prefs.SetInt(FreeTidyings, Prefs.GetInt(FreeTidyings, 1) - 1);
        else if (!LocalDB.subscribeState)
        {
            OnCloseBtnClick();
            UIManager.Instance.OpenUIPanel(UIPanel_MergeAssist_Subscribe.Path, UILayer.PopupFront, hideOpenUI: false);
            return;
        }
        OnCloseBtnClick();
        Game.Instance.StartRoutine(Globals.DrawnObjectAutoSort());
    }

    void OnMergeBtnClick()
    {
        // The visible hint stands for an empty result, as UpdateMergePanelState sets it from the
        // same count that greys the button.
        if (noItemMergeTip.SceneObject.Active) UIManager.ShowUIFloatingText(Terms.Find("UI/MergeAssist/NoItemMerge"));
        else if (HasFree(FreeMerges))
        {
            Prefs.SetInt(FreeMerges, Prefs.GetInt(FreeMerges, 1) - 1);
            StartAutoMerge();
        }
        else if (Currencies.CanAffordOrTip(CurrencyID.Premium, MergePrice, useInfoText: true))
            Deal.Buy(CurrencyID.Premium, MergePrice, EnumEconSpendType.BOOSTER_PURCHASE, () =>
            {
                // Booking and merging stand in the callback, so neither happens unless Deal.Buy
                // calls back. In a festival area the same 30 are booked under a second heading,
                // too.
                LocalDB.UpdateGemSpendInOneDay(GemSpendTo.Auto321, MergePrice);
                if (Game.InAFestivalArea) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.FestivalGem, MergePrice);
                StartAutoMerge();
            });
    }

    void StartAutoMerge()
    {
        // Taken before the panel closes, since the toggles belong to it and the routine needs the
        // choice later.
        var uses = ChosenUses;
        OnCloseBtnClick();
        Game.Instance.StartRoutine(Globals.DrawnObjectAuto321(uses));
    }
}
