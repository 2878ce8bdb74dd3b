/*
 * Shows what the first two reward groups of the sale can hold, one grid for each. OnRefresh takes
 * the group names from the sale button of the main panel, and Show turns each name into prizes
 * through GroupLibData.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What the question marks of the sale may turn out to be: a row for each of the first two.</summary>
[Panel(Path)]
public sealed class UIPanel_PrizePool : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_PrizePool";

    const int InARow = 6;
    const float Size = 130;

    readonly Grid pos1Grid = Grid(InARow, Gap), pos2Grid = Grid(InARow, Gap);

    public UIPanel_PrizePool() => Window("UI/RandomItem", 1000, close: ClickCloseBtn, content: Column(Far, pos1Grid, pos2Grid));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public override void OnRefresh()
    {
        var groups = CommonUISystem.Instance.mainPanel.BillingGroupBtn.BlackFridayBtn.blackFridayRewardItem?.RewardItemGroups ?? [];
        // An empty list is only logged; the calls below still run and clear both grids.
        if (groups.Count == 0) EngineLog.Error("预览并没有取到物品数据！");
        Show(pos1Grid, groups.ElementAtOrDefault(0));
        // With only one group this is null, and Show leaves the second grid empty.
        Show(pos2Grid, groups.ElementAtOrDefault(1));
    }

    static void Show(Grid place, string? group)
    {
        place.Clear();
        // A null group and a null list from the library both end as an empty grid.
        foreach (string thing in group is null ? [] : GroupLibData.GetGroupLibDataList(group) ?? []) place.Add(new UIPrize(Size).Show(thing, 1));
    }

    void ClickCloseBtn() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
