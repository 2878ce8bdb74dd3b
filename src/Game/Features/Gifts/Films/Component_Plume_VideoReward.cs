using XUtils;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The page with gifts for watching films. The first one costs none, and whoever watches much gets something on top.</summary>
public sealed partial class Component_Plume_VideoReward : UIAssembly
{
    const int Columns = 2;
    const float ListHeight = 460;
    const float SecondsOfRise = .3f;

    /// <summary>What costs no film stands over all others, as wide as two of them.</summary>
    readonly Column _free = Column(Near);

    readonly Grid UiGrid = Grid(Columns, Near);
    readonly UIScroll RewardScrollView;
    readonly UIPrize[] AccumRewardsItemList;
    readonly UITrack AccumProgress;

    /// <summary>Whether there was something to take without a film. It stays on top then, so that nothing moves up under the player's hand.</summary>
    bool _hasFreeOnTop;

    public Component_Plume_VideoReward()
    {
        AccumRewardsItemList = [.. s_filmsForTier.Select((_, tier) => new UIPrize(104, () => ClickAccumReward(tier)))];
        AccumProgress = new(Yellow, 900, [.. s_filmsForTier.Zip(AccumRewardsItemList)]);
        Whole = Column(Gap,
            Wide(Row(Far, Icon("1f3ac", 104, 5), Fill(AccumProgress), new UICountdown(static () => Tools.GetCurrentDayRemainSeconds(), "UI/DailyTask/NewIn"))),
            Wide(RewardScrollView = Scroll(Column(Near, Wide(_free), Column(4, UIPanel_Dialogue_AdConfirm.AboutFilms(), Text("UI/Films/Bar", Small, Soft)), Wide(UiGrid)), ListHeight)));
    }

    public void InitPanel(PopupUIBase popupUiBase)
    {
        InitData();
        _free.Clear();
        UiGrid.Clear();
        foreach (var slot in Slots.OrderBy(static slot => slot.IsFree))
        {
            var line = new Component_Plume_VideoReward_Item(slot, CountFilm, ShowProgress);
            _hasFreeOnTop |= slot.Status == VideoStatus.Free;
            if (slot.IsFree && _hasFreeOnTop) _free.Add(Wide(line));
            else UiGrid.Add(line);
        }
        AccumProgress.Value = AccumWatchAdTimes;
        RefreshAccumRewardInfo();
    }

    /// <summary>Tells who waits that something was taken.</summary>
    static void RefreshPIP()
    {
        Component_Plume_FreeRewards.RefreshOpenOne();
        CommonUISystem.Instance.mainPanel.FreeRewardsBtn.UpdatePIP();
    }

    /// <summary>The bar grows first; then what it has reached can be taken.</summary>
    void ShowProgress()
    {
        RefreshPIP();
        float before = AccumProgress.Value, now = AccumWatchAdTimes;
        if (before == now) return;
        Tween.Value(SceneObject, "Rise", SecondsOfRise, share => AccumProgress.Value = float.Lerp(before, now, share), Ease.OutQuad).Done = RefreshAccumRewardInfo;
    }

    void RefreshAccumRewardInfo()
    {
        for (int tier = 0; tier < AccumRewardsItemList.Length; tier++)
            if (PrizeOf(tier)?.groupData is [var first, ..]) AccumRewardsItemList[tier].Show(first, StateOf(tier));
    }

    void ClickAccumReward(int tier)
    {
        if (!RewardItemSystem.Claim(
            StateOf(tier) == PrizeState.Ready, PrizeOf(tier), RewardFromType.VideoShopAccum, AccumRewardsItemList[tier], () => MarkTaken(tier))) return;
        RefreshAccumRewardInfo();
        RefreshPIP();
        QVAnalyticsHelper.TrackItems("video_shop", $"accum_reward{tier + 1}", 1);
    }
}
