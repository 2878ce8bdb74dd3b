/*
 * Holds four small windows about leaves: where they come from, how they clear fog, what the next
 * fog still wants, and the farewell at a season's end. They share the leaf lookups and OnConfirm
 * of MaplePanel. Constructors build the widgets, and OnRefresh fills in what depends on the
 * season, which the window on clearing fog has no need of. The one on the next fog leads on: its
 * question mark opens the rules above it, and its green button closes it and presses the HUD
 * button that brings leaves.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Where leaves come from, and what they become.</summary>
[Panel(Path)]
public sealed class UIPanel_MapleLeaf_EventRules : MaplePanel
{
    public const string Path = "Prefabs/Plume/MapleLeaf/UIPanel_MapleLeaf_EventRules";

    readonly UICommonIconItem DrawnObjectIcon1 = new(200, isNamed: true), DrawnObjectIcon2 = new(200, isBest: true, isNamed: true);

    public UIPanel_MapleLeaf_EventRules() =>
        Window("UI/Leaf/Title", 940, close: OnConfirm, content: Explain("UI/Leaf/Rules", DrawnObjectIcon1, Icon("27a1-fe0f", 70, 3), DrawnObjectIcon2));

    public override void OnRefresh()
    {
        DrawnObjectIcon1.InitIcon(Find(LeafActivityManager.Chest5LvType)?.PrefabName ?? "", 0);
        DrawnObjectIcon2.InitIcon(LastLeaf?.PrefabName ?? "", 0);
    }
}

/// <summary>How leaves clear the fog in the corner.</summary>
[Panel(Path)]
public sealed class UIPanel_MapleLeaf_LandRules : MaplePanel
{
    public const string Path = "Prefabs/Plume/MapleLeaf/UIPanel_MapleLeaf_LandRules";

    public UIPanel_MapleLeaf_LandRules() => Window("UI/Leaf/Land", 940, close: OnConfirm, content: Explain("UI/Leaf/LandRules", Icon("1f341", 110, 5), Icon("27a1-fe0f", 70, 3), Icon("1f32b-fe0f", 110, 5)));
}

/// <summary>What the fog in the maple corner wants.</summary>
[Panel(Path)]
public sealed class UIPanel_MapleLeaf_LandInfo : MaplePanel
{
    public const string Path = "Prefabs/Plume/MapleLeaf/UIPanel_MapleLeaf_LandInfo";

    readonly UICommonIconItem[] _leaves = [new(170), new(170), new(170)];
    readonly Widget defaultObj = Icon("1f341", 170, 6);
    readonly UIProgress _progress = new(Yellow, 560, 46);
    readonly UIButton tipsBtn;

    /// <summary>Between two seasons, nobody has leaves.</summary>
    readonly UICountdown _next;

    public UIPanel_MapleLeaf_LandInfo()
    {
        tipsBtn = Button(Green, "UI/Leaf/Where", Event_TipsClicked, 380);
        // Closes the window when the wait is over, because only OnRefresh chooses between this
        // countdown and the button.
        _next = new(static () => LeafActivityManager.SecondsUntilNext, "UI/Leaf/Next") { Ended = OnConfirm };
        Window("UI/Leaf/Land", 980, close: OnConfirm, content: Column(Far, Explain("UI/Leaf/LandNote", [defaultObj, .. _leaves]), _progress,
            Row(Gap, tipsBtn, _next, Round(Blue, "?", Event_InfoClicked, 64))));
    }

    public override void OnRefresh()
    {
        string name = FirstLeaf?.PrefabName ?? "";
        // Either this plain leaf shows or the three icons do, depending on whether a first leaf is
        // found.
        defaultObj.SceneObject.Active = name == "";
        foreach (var leaf in _leaves)
        {
            leaf.SceneObject.Active = name != "";
            leaf.InitIcon(name, 0);
        }
        // The button and the countdown never show together. In a season without an active offer
        // that brings leaves, neither does.
        bool isSeason = LeafActivityManager.IsActivityNow;
        (tipsBtn.SceneObject.Active, _next.SceneObject.Active) = (isSeason && WayToLeaves != null, !isSeason);
        ShowFog(_progress);
    }

    static void Event_InfoClicked() => UIManager.Instance.OpenUIPanel(UIPanel_MapleLeaf_LandRules.Path, UILayer.Tip, hideOpenUI: false);

    void Event_TipsClicked()
    {
        OnConfirm();
        // Looked up again, because the offer may have gone since the last refresh; then the window
        // just closes.
        if (WayToLeaves is var way && way) way.Event_BtnClicked();
    }

    /// <summary>
    /// The first HUD button that brings leaves and is showing now, or null. It is searched for on
    /// each call, as buttons come and go.
    /// </summary>
    static OfferButton? WayToLeaves => CommonUISystem.Instance.mainPanel.Features.OfType<OfferButton>().FirstOrDefault(static it => it.BringsLeaves && it.SceneObject.Active);
}

/// <summary>A season has ended.</summary>
[Panel(Path)]
public sealed class UIPanel_MapleLeaf_EventEnd : MaplePanel
{
    public const string Path = "Prefabs/Plume/MapleLeaf/UIPanel_MapleLeaf_EventEnd";

    readonly UICommonIconItem _last = new(240, isBest: true, isNamed: true);
    readonly UILabel Desc = Text(size: Lead);

    public UIPanel_MapleLeaf_EventEnd() => Window("UI/Leaf/Title", 820, close: OnConfirm, content: Column(Far, _last, Desc, Button(Green, "Script/Button_Okay", OnConfirm, 300)));

    public override void OnRefresh()
    {
        _last.InitIcon(LastLeaf?.PrefabName ?? "", 0);
        // The inner term makes the season's name out of the chain's, and the outer one sets it
        // into the farewell.
        Desc.Text = Terms.Say("UI/MapleForest/Activity/EndTips1", Terms.Say("UI/Event/Name", FirstLeaf?.ChainName));
    }
}
