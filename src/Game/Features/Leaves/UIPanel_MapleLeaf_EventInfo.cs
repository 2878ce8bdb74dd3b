/*
 * Shows the season's leaf chain and, as a row of icons, the way from chest to leaf to hut to ball
 * to fog. The constructor builds the widgets once, and OnRefresh fills them from the chain and
 * from LeafActivityManager. While fog is left, the whole way, the progress bar and the buttons for
 * tree and rules show; after that they are hidden, and the note speaks of the book. The panel
 * closes by itself when the season's countdown ends.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What grows in the leaf corner this season: where leaves come from, what they are for, and how far they have got. Without fog, they are for the book.</summary>
[Panel(Path)]
public sealed class UIPanel_MapleLeaf_EventInfo : MaplePanel
{
    public const string Path = "Prefabs/Plume/MapleLeaf/UIPanel_MapleLeaf_EventInfo";

    const float Seen = 300;

    readonly UILabel _title;
    readonly UICommonIconItem MainTargetIcon = new(250, isBest: true, isNamed: true);
    readonly Column _chain = Column(0);
    readonly UICommonIconItem _luggage = new(112), _leaf = new(112), _hut = new(112), _ball = new(112);
    readonly UIProgress _fog = new(Yellow, 420, 46);
    readonly UILabel _use = Text("", left: true);
    readonly Widget _wayToLeaf, _wayToFog, _toTree, _toShop, _rules;

    public UIPanel_MapleLeaf_EventInfo() => _title = Window("UI/Leaf/Title", 1400, close: OnConfirm, content: Row(Far,
        Sized(Plate(Column(Gap, Icon("1f341", 120, 6), MainTargetIcon, new UICountdown(static () => LeafActivityManager.ActivityTimeLeftSecond) { Ended = OnConfirm })), 380),
        Fill(Column(Gap, Row(8, _wayToLeaf = Row(8, _luggage, Arrow()), _leaf, Arrow(), _hut, _wayToFog = Row(8, Arrow(), _ball, Arrow(), Icon("1f32b-fe0f", 96, 4))), _use,
            Row(Gap, _fog, _toTree = Button(Green, "UI/Leaf/Tree", Event_ShowTree, 300), _toShop = Button(Green, "UI/Leaf/Where", Event_ShowShop, 380), _rules = Round(Blue, "?", Event_OnInfoBtnClicked, 64)),
            Scroll(_chain, Seen)))));

    public override void OnRefresh()
    {
        // All that follows needs both ends of the chain, so without them the panel stays as it
        // was.
        if (FirstLeaf is not { ChainObj: not null } first || LastLeaf is not { } last) return;
        _title.Text = Terms.Say("UI/Event/Name", first.ChainName);
        MainTargetIcon.InitIcon(last.PrefabName, 0);
        _luggage.InitIcon(Find(LeafActivityManager.Chest5LvType)?.PrefabName ?? "", 0);
        _leaf.InitIcon(first.PrefabName, 0);
        // The hut is the first link that takes time to build. A chain without such a link makes
        // First throw, so every season's chain needs one.
        var hut = first.ChainObj.Chain.OfType<MatchObjectDefinition>().First(static it => it.LeafActivityObjBuildSec > 0);
        _hut.InitIcon(hut.PrefabName, 0);
        _ball.InitIcon(hut.LeafActivityBuildCreateObjName, 0);
        bool hasFog = !LeafActivityManager.IsFinishAllFogMap;
        _use.Text = Terms.Find(hasFog ? "UI/Leaf/LandRules" : "UI/Leaf/Book");
        foreach (var part in (Widget[])[_wayToLeaf, _wayToFog, _fog, _toTree, _rules]) part.SceneObject.Active = hasFog;
        // This hangs on the book and not on the fog, so it is kept out of the loop above.
        _toShop.SceneObject.Active = LeafActivityManager.IsForBook;
        ShowFog(_fog);
        // A refresh can come more than once, and without this the chains would pile up.
        _chain.Clear();
        var chain = Feature.ShowChain(first);
        if (chain) _chain.Add(Wide(chain));
    }

    static Widget Arrow() => Icon("27a1-fe0f", 40, 2);

    /// <summary>The old maple has a ball to begin with.</summary>
    void Event_ShowTree()
    {
        OnConfirm();
        CameraManager.Instance.SwoopTo(LeafTreeKeeper.Place);
    }

    static void Event_ShowShop() => UIManager.Show(Doors.Shop, Doors.Cases);

    /// <summary>
    /// The rules open on a higher layer, and this panel stays open beneath them.
    /// </summary>
    static void Event_OnInfoBtnClicked() => UIManager.Instance.OpenUIPanel(UIPanel_MapleLeaf_EventRules.Path, UILayer.Tip, hideOpenUI: false);
}
