using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What grows in the leaf corner this season, and how much of it the player knows.</summary>
[Panel(Path)]
public sealed class UIPanel_MapleLeaf_EventInfo : MaplePanel
{
    public const string Path = "Prefabs/Plume/MapleLeaf/UIPanel_MapleLeaf_EventInfo";

    const float Seen = 470;

    readonly UILabel _title;
    readonly UICommonIconItem MainTargetIcon = new(250, isBest: true, isNamed: true);
    readonly Column _chain = Column(0);

    public UIPanel_MapleLeaf_EventInfo() => _title = Window("UI/Leaf/Title", 1400, close: OnConfirm, content: Row(Far,
        Sized(Plate(Column(Gap, Icon("1f341", 120, 6), MainTargetIcon, new UICountdown(static () => LeafActivityManager.ActivityTimeLeftSecond) { Ended = OnConfirm })), 380),
        Fill(Column(Gap, Wide(Row(Gap, Fill(Text("UI/Leaf/Note", left: true)), Round(Blue, "?", Event_OnInfoBtnClicked, 56))), Scroll(_chain, Seen)))));

    public override void OnRefresh()
    {
        if (FirstLeaf is not { ChainObj: not null } first || LastLeaf is not { } last) return;
        _title.Text = Terms.Say("UI/Event/Name", first.ChainName);
        MainTargetIcon.InitIcon(last.PrefabName, 0);
        _chain.Clear();
        _chain.Add(Wide(new UI_Discovery_new_ItemChain(DiscoveryBook.OfThisPlace, first, static _ => { })));
    }

    static void Event_OnInfoBtnClicked() => UIManager.Instance.OpenUIPanel(UIPanel_MapleLeaf_EventRules.Path, UILayer.Tip, hideOpenUI: false);
}
