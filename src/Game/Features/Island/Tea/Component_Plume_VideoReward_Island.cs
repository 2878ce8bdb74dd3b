/*
 * Lists the day's gifts for watching videos, one row for each that may be shown. The list is
 * parsed from Gifts on first use and kept in static state, so that its readers get the same
 * objects until EndDay drops it; OnRefresh builds the rows anew from it.
 */
using System.Text.Json.Nodes;
using XUtils;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Gifts for watching films on the island. The first one helps with the castle that the player builds next.</summary>
[Panel(Path)]
public sealed class Component_Plume_VideoReward_Island : PopupUIBase
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_VideoReward_Island";

    const float ListHeight = 630;
    const string Gifts = """
        {"videos":{
            "video1":{"items":{"item_1":"DI_Item_Horn_1,1"},"set":"1,3,60"},
            "video2":{"items":{"item_1":"DI_Item_Horn_1,1"},"set":"1,3,60"},
            "video3":{"items":{"item_1":"DI_Item_CraftsmanHammer_1,1"},"set":"1,3,60"},
            "video4":{"items":{"item_1":"DI_Item_CraftsmanGem_1,1"},"set":"1,3,60"},
            "video5":{"items":{"item_1":"DI_Chest_Craftsman_1,1"},"set":"3,1,60"}}}
        """;

    /// <summary>As it was chosen when the player first looked on this day of the run.</summary>
    static List<RewardItemSystem.VideoRewardItem?>? s_gifts;

    readonly Column UiGrid = Column(Near);

    public Component_Plume_VideoReward_Island()
    {
        Window("UI/Films/Title", 1060, close: Event_OkayClicked, content: Column(Gap,
            new UICountdown(static () => Tools.GetCurrentDayRemainSeconds(), "UI/DailyTask/NewIn"), Wide(Scroll(UiGrid, ListHeight))));
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal);
    }

    public static List<RewardItemSystem.VideoRewardItem?> VideoRewardItems => s_gifts ??= InitData();

    /// <summary>
    /// The next read of VideoRewardItems parses Gifts anew, and so looks up the castle chest again.
    /// </summary>
    internal static void EndDay() => s_gifts = null;

    public override void OnRefresh()
    {
        UiGrid.Clear();
        // The index is counted before the filter, so a slot keeps its place in the full list: if
        // the first gift is left out, the second still has index 1.
        foreach (var (index, gift) in VideoRewardItems.Index())
            if (gift is { rewardGroup: [{ groupData: [var thing, ..] }, ..] } && !DemonIslandManager.IsIdleHorn(thing.name)) UiGrid.Add(Wide(new Component_Plume_VideoReward_Item(new IslandVideoSlot(gift, index))));
    }

    static List<RewardItemSystem.VideoRewardItem?> InitData()
    {
        var gifts = RewardItemSystem.ParseData(JsonNode.Parse(Gifts) as JsonObject) ?? [];
        // The chest's prefab name leads to the piece: X_Max becomes X_2. If MatchObjectDefinition
        // doesn't know that name, the first gift stays as Gifts has it.
        string piece = Globals.GetCastleChestDef()?.PrefabName.Replace("_Max", "_2") ?? "";
        if (MatchObjectDefinition.ContainsKey(piece) && gifts is [{ rewardGroup: [{ } first, ..] }, ..]) first.groupData[0] = new(piece, 1);
        return gifts;
    }

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
