/*
 * Accepts reports of steps in the game and drops them. The methods here have empty bodies: they
 * store nothing, send nothing and can't fail, so callers may report at any moment and in any
 * order. They share one signature, which takes any number of values of any type, null among them.
 * What reaches the outside goes through other members of this class, such as TrackItems and the
 * BackEnd methods.
 */
namespace Corvalis.Brambleton;

/// <remarks>Steps that features report, and that nobody counts any more: each takes whatever it is told.</remarks>
public static partial class QVAnalyticsHelper
{
    /// <summary>
    /// The caller still works out its arguments, and numbers are boxed to fit into objects, before
    /// the call does nothing. An argument with a side effect therefore keeps that effect, and
    /// removing such a call would remove it too.
    /// </summary>
    public static void SendUIEvent(params ReadOnlySpan<object?> details) { }
    /// <summary>
    /// Adds nothing to the daily sums; those grow through UpdateEconSpend.
    /// </summary>
    public static void SendEconSpendEvent(params ReadOnlySpan<object?> details) { }
    public static void SendCloudSaveEvent(params ReadOnlySpan<object?> details) { }
    public static void SendFriendsEvent(params ReadOnlySpan<object?> details) { }
    public static void SendStoreFunnelEvent(params ReadOnlySpan<object?> details) { }
    public static void SendStoreFunnelIAPEvent(params ReadOnlySpan<object?> details) { }
    public static void SendTimedBundleEvent(params ReadOnlySpan<object?> details) { }
    public static void SendAlarmFunnelEvent(params ReadOnlySpan<object?> details) { }
    public static void SendEventFunnelEvent(params ReadOnlySpan<object?> details) { }
    /// <summary>
    /// The details come as a span, which lives only as long as the call. A body that wanted to keep
    /// them, or to use them in a lambda or a later frame, would have to copy them first.
    /// </summary>
    public static void SendRewardChestEvent(params ReadOnlySpan<object?> details) { }
    public static void SendChestEvent(params ReadOnlySpan<object?> details) { }
    public static void SendSaveEvent(params ReadOnlySpan<object?> details) { }
    public static void SendProgressionDupeEvent(params ReadOnlySpan<object?> details) { }
    public static void SendChallengeFunnelEvent(params ReadOnlySpan<object?> details) { }
    public static void SendEggBankEvent(params ReadOnlySpan<object?> details) { }
    public static void SendEggBankEconSpendEvent(params ReadOnlySpan<object?> details) { }
    public static void SendLevelRewardEvent(params ReadOnlySpan<object?> details) { }
    public static void SendEventOverPopupEvent(params ReadOnlySpan<object?> details) { }
    public static void SendEventOverDoubleEvent(params ReadOnlySpan<object?> details) { }
    public static void SendEventScoreEvent(params ReadOnlySpan<object?> details) { }
    public static void SendEventRewardEvent(params ReadOnlySpan<object?> details) { }
    public static void SendEventQuestEvent(params ReadOnlySpan<object?> details) { }
    public static void SendLoadEvent(params ReadOnlySpan<object?> details) { }
    public static void SendLoadFailedEvent(params ReadOnlySpan<object?> details) { }
    public static void SendFirstStepsEvent(params ReadOnlySpan<object?> details) { }
    public static void SendTutorialEvent(params ReadOnlySpan<object?> details) { }
    public static void CGSendEvent(params ReadOnlySpan<object?> details) { }
    public static void GuideSendEvent(params ReadOnlySpan<object?> details) { }
    public static void CustomSendEvent(params ReadOnlySpan<object?> details) { }
    public static void Tutorial_Complete(params ReadOnlySpan<object?> details) { }
    /// <summary>
    /// Has no part in the counts of levels, which the BackEndTrackEvent methods send.
    /// </summary>
    public static void Level_Start(params ReadOnlySpan<object?> details) { }
    public static void Level_End(params ReadOnlySpan<object?> details) { }
    public static void Level_Complete(params ReadOnlySpan<object?> details) { }
    /// <summary>
    /// The event with the same name is sent by UpdateNewDayStatus through TrackItems, not from
    /// here.
    /// </summary>
    public static void login_completed(params ReadOnlySpan<object?> details) { }
    public static void SendLanguageEvent(params ReadOnlySpan<object?> details) { }
    public static void SendProfileEvent(params ReadOnlySpan<object?> details) { }
    public static void SendFriendInviteEvent(params ReadOnlySpan<object?> details) { }
    public static void SendFacebookProfileEvent(params ReadOnlySpan<object?> details) { }
    public static void SendUseEvent(params ReadOnlySpan<object?> details) { }
    public static void SendDiscoverEvent(params ReadOnlySpan<object?> details) { }
    public static void SendDragonBookEvent(params ReadOnlySpan<object?> details) { }
    public static void SendZenShowcaseEvent(params ReadOnlySpan<object?> details) { }
    public static void SendRewardedFunnelEvent(params ReadOnlySpan<object?> details) { }
    public static void SendNoPurchaseModeEvent(params ReadOnlySpan<object?> details) { }
    public static void SendManualWakeEvent(params ReadOnlySpan<object?> details) { }
    public static void SendManualSleepEvent(params ReadOnlySpan<object?> details) { }
    public static void SendCRMOfferEvent(params ReadOnlySpan<object?> details) { }
    public static void SendHypeEvent(params ReadOnlySpan<object?> details) { }
    /// <summary>
    /// Leaves no mark of having been called, so a second call is just like the first.
    /// </summary>
    public static void SendTrackEventOneTime(params ReadOnlySpan<object?> details) { }
}
