using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What grows in the leaf corner this season, and how much of it the player knows.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/MapleLeaf/UIPanel_MapleLeaf_EventInfo")]
public sealed class UIPanel_MapleLeaf_EventInfo : PopupUIBase
{
    const float Seen = 470;

    readonly UICommonIconItem MainTargetIcon = new(250, isBest: true, isNamed: true);
    readonly Column _chain = Column(0);

    public UIPanel_MapleLeaf_EventInfo() => Window("UI/Leaf/Title", 1400, close: OnConfirm, content: Row(Far,
        Sized(Plate(Column(Gap, Icon("1f341", 120, 6), MainTargetIcon, new UICountdown(SampleEvent.SecondsLeft))), 380),
        Fill(Column(Gap, Wide(Row(Gap, Fill(Text("UI/Leaf/Note", left: true)), Round(Blue, "?", Event_OnInfoBtnClicked, 56))), Scroll(_chain, Seen)))));

    // A sample, until the rules fill it: a house grows the same way.
    public override void OnRefresh()
    {
        var first = MatchObjectDefinition.Definitions["MonsterHouse_1"]!;
        MainTargetIcon.InitIcon("MonsterHouse_7", 0);
        _chain.Clear();
        _chain.Add(Wide(new UI_Discovery_new_ItemChain(DiscoveryBook.OfThisPlace, first, static _ => { })));
    }

    void OnConfirm() => UIManager.Instance.CloseUIPanel(this);

    void Event_OnInfoBtnClicked() { }
}
