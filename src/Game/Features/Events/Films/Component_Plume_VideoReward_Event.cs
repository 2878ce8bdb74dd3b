/*
 * Lists the film gifts of the event or festival where the player is, one row for each. The parsed
 * gifts are static and outlive the panel, so UpdateVideoData has to be called before another
 * event's gifts are read. OnRefresh lets InitData fill the list first and then builds all rows
 * anew from it.
 */
using System.Text.Json.Nodes;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Gifts for watching films, as events and festivals have them. Each begins anew with its event.</summary>
[Panel(Path)]
public sealed class Component_Plume_VideoReward_Event : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_VideoReward_Activity";

    const float ListHeight = 630;

    static bool dataHasInit;

    readonly UICountdown _new = new(static () => LocalDB.SecondsOfServerDay, "UI/DailyTask/NewIn");
    readonly Column UiGrid = Column(Near);

    public Component_Plume_VideoReward_Event()
    {
        Window("UI/Films/Title", 1060, close: Event_OkayClicked, content: Column(Gap, _new, Wide(Scroll(UiGrid, ListHeight))));
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal);
    }

    public static List<RewardItemSystem.VideoRewardItem?> VideoRewardItems { get; private set; } = [];

    /// <summary>Another event has come: what it gives is read anew.</summary>
    public static void UpdateVideoData() => dataHasInit = false;

    public static void ResetEventVideoData() => EventVideoSlot.ForgetEvent();

    public static void ResetFestivalVideoData() => EventVideoSlot.ForgetFestival();

    public override void OnRefresh()
    {
        LocalDB.RequestServerPDTTime();
        InitData();
        // Without a feast the pattern fails as well, so the countdown to new gifts is hidden then,
        // as on the last day.
        _new.SceneObject.Active = Feast.Here is { IsLastDay: false };
        UiGrid.Clear();
        // Nulls are skipped only after counting, so with an empty entry at 1 the next gift still
        // gets slot 2.
        foreach (var (index, gift) in VideoRewardItems.Index())
            if (gift is not null) UiGrid.Add(Wide(new Component_Plume_VideoReward_Item(new EventVideoSlot(gift, index))));
    }

    static void InitData()
    {
        if (dataHasInit) return;
        VideoRewardItems = RewardItemSystem.ParseData(RemoteConfigData.DefaultOf(RemoteConfigKey.daily_video_shop_event) as JsonObject, Game.InAFestivalArea) ?? [];
        // An empty list doesn't count as read, so the next refresh tries again.
        dataHasInit = VideoRewardItems.Count > 0;
    }

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
