using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>All that there is on the island, side by side, to look at its pictures. Only the console leads here.</summary>
[Panel(Path)]
public sealed class UIPanel_Discovery_Test : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_Discovery_Test";

    const float Height = 210;

    readonly UIList _things;

    List<MatchObjectDefinition> _kinds = [];

    public UIPanel_Discovery_Test() => Window("", 1400, close: Event_OnConfirm, content:
        Wide(Scroll(Wide(_things = new(Height, Gap, MakeThing) { Columns = 6 }), 760))).Text = "Island";

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        _kinds = MatchObjectDefinition.GetDefinitionsForCategories("DemonIsland");
        _things.Count = _kinds.Count;
    }

    Widget MakeThing(int index)
    {
        var icon = new UICommonIconItem(140);
        icon.InitIcon(_kinds[index].PrefabName, 1, removeParticleSystems: true);
        return Column(4, icon, new UILabel("", new(Small, Tokens.Ink)) { Text = _kinds[index].PrefabName });
    }

    void Event_OnConfirm() => UIManager.Instance.CloseUIPanel(this);
}
