using static Corvalis.Brambleton.VantorSdk;

namespace Corvalis.Brambleton;

/// <summary>Shows adverts, and tells a feature when the player has seen one to its end.</summary>
public static partial class AdManager
{
    const int ForAReward = 1;
    const float SecondsUntilReward = .2f;

    /// <summary>Who is told of the last video that was begun.</summary>
    static Action<AdEventType, int, string, int>? completedCB;

    /// <summary>Whether the rewards that wait were paid by an advert.</summary>
    public static bool IsAdReward { get; set; }

    /// <summary>Levels stand still meanwhile.</summary>
    public static bool AdIsPlaying { get; set; }

    /// <summary>The player's choice is kept, but no video asks for it.</summary>
    public static bool EnableWatchAD
    {
        get => true;
        set => Prefs.SetInt(nameof(EnableWatchAD), value ? 1 : 0);
    }

    public static bool Ready => false;

    /// <summary>Whether a video is ready. Whoever offers one asks first: without one, nothing happens.</summary>
    public static bool CanShowAD() => HasRewardAd();

    public static bool HasRewardAd() => VantorSdk.HasRewardAd();

    /// <param name="completedCB">Runs when he has seen all of it. What it gives should go through <see cref="Deal"/>.</param>
    public static void PlayAd(ADTag adTag, Action completedCB)
    {
        if (!CanShowAD()) return;
        Begin(adTag, completedCB, adID: null);
        DEBUG.Log($"{adTag}");
    }

    /// <summary>As <see cref="PlayAd"/>, but the next one of the same id comes only after a while.</summary>
    public static void PlayAd_WithInterval(ADTag adTag, string adID, TimeSpan interval, Action completedCB)
    {
        if (CanShowAD() && JustifyCanWatchADNow(adID, interval)) Begin(adTag, completedCB, adID);
    }

    /// <summary>Counts one more that was seen.</summary>
    /// <param name="rewardId">0 for those that pay nothing.</param>
    public static void AddNumADWatch(int rewardId)
    {
        if (rewardId != 0) InnerMetrics.NumAdsWatched++;
        else InnerMetrics.NumInterstitialWatched++;
    }

    public static void OnPlayAdRewardEvent(AdEventType adEventType, int rewardId) => AddNumADWatch(rewardId);

    public static bool CanShowAD_RewardedInterstitial() => HasRewardedInterstitial();

    public static bool HasRewardedInterstitial() => HasInterstitial($"{ADTag.Default}".ToLowerInvariant());

    /// <summary>One that pays nothing.</summary>
    public static void ShowInterstitialAD(string adTag)
    {
        if (CanShowAD()) ShowAd(adTag);
    }

    public static bool MeetsCriteriaForShowingAd() => false;

    static void Begin(ADTag adTag, Action completed, string? adID)
    {
        VantorSdkListener.OnAdEvent -= completedCB;
        bool isPaid = false;
        completedCB = (happened, rewardId, _, _) =>
        {
            if (happened != AdEventType.RewardAdShowFinished || isPaid) return;
            isPaid = true;
            DelayInvoke.DelayDo(() => Pay(completed, happened, rewardId, adID), SecondsUntilReward, ignoreTimeScale: true);
        };
        VantorSdkListener.OnAdEvent += completedCB;
        ShowRewardAd($"{adTag}", ForAReward);
    }

    /// <summary>A mistake of the feature doesn't let the player watch the same one again at once.</summary>
    static void Pay(Action completed, AdEventType happened, int rewardId, string? adID)
    {
        try
        {
            completed();
        }
        finally
        {
            OnPlayAdRewardEvent(happened, rewardId);
            if (adID is not null) SetWatchADDatetimeNow(adID);
            GameActionHandler.RegisterCount(GameActionTypeID.Watch);
        }
    }
}

/// <summary>Where in the game a video was asked for. The publisher knows the places by these names.</summary>
public enum ADTag
{
    Default,
    BabyTask,
    Chest,
    ChestRoom,
    Energy,
    WakeUpElf,
    AddChallengeTime,
}
