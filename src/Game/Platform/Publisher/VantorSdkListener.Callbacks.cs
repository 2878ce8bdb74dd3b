/*
 * Turns an answer's name and text into a call of the matching event. Receive passes both to Tell,
 * whose switch picks the event and gives Raise a lambda that cuts the text at its bars and
 * converts the fields. Names without a case of their own go to TextEvent, and their text stays
 * whole. Parsing errors are not caught here: Receive logs them and returns false.
 * CompletedLoadPayData leads back in, since it sends held payments through Deliver, which comes
 * here again once somebody listens.
 */
using System.Globalization;
using static Corvalis.Brambleton.VantorSdk;
using static Corvalis.Brambleton.VantorSdk.AdEventType;
using static Corvalis.Brambleton.VantorSdk.GoogleEventType;

namespace Corvalis.Brambleton;

/// <remarks>The names by which the services call, and what their texts mean.</remarks>
public sealed partial class VantorSdkListener
{
    const string Failed = "1";
    const string NoTag = "Default";
    const int NoId = -1;

    /// <summary>
    /// True mostly means that a listener was there, but a network state that isn't a number is
    /// dropped and still gives true. An unknown name throws in TextEvent even when nobody listens,
    /// because the event is looked up before Raise checks it.
    /// </summary>
    static bool Tell(string callback, string text) => callback switch
    {
        "onPaymentSuccess" => Raise(OnPaymentEvent, it => it(PaymentResult.Success, Whole(text))),
        "onPaymentSuccessWithPayload" => Raise(OnPaymentWithPayloadEvent, it => TellPayload(it, text)),
        "onPaymentFail" => TellNoPayment(PaymentResult.Failed, text),
        "onPaymentCanceled" => TellNoPayment(PaymentResult.Cancel, text),
        "onPaymentSystemError" => Raise(OnPaymentEvent, static it => it(PaymentResult.PaymentSystemError, NoId)),
        "onPaymentSystemValid" => Raise(OnPaymentEvent, static it => it(PaymentResult.PaymentSystemValid, NoId)),
        "CompletedLoadPayData" => CompletedLoadPayData(),

        "onReceiveReward" => Raise(OnAdEvent, it => TellReward(it, text)),
        "onVideoAdClosed" => TellAdvert(RewardAdClosed, text, ADTYPE_VIDEO),
        "onFullAdClosed" => TellAdvert(FullAdClosed, text, ADTYPE_INTERTITIAL),
        "onFullAdClicked" => TellAdvert(FullAdClicked, text, ADTYPE_INTERTITIAL),
        "onBannerAdClicked" => TellAdvert(BannerAdClicked, text, ADTYPE_BANNER),
        "onCrossAdClicked" => TellAdvert(CrossAdClicked, text, ADTYPE_OTHER),
        "onAdShow" => TellAdvert(text, static kind => kind switch
        {
            ADTYPE_VIDEO => RewardAdShown,
            ADTYPE_BANNER or ADTYPE_ICON or ADTYPE_NATIVE => AdShown,
            _ => FullAdShown,
        }),
        "onAdClicked" => TellAdvert(text, static kind => kind switch
        {
            ADTYPE_VIDEO => RewardAdClicked,
            ADTYPE_BANNER => BannerAdClicked,
            ADTYPE_ICON => IconAdClicked,
            ADTYPE_NATIVE => NativeAdClicked,
            _ => FullAdClicked,
        }),
        "adLoaded" => text.Split('|') is [var tag, var kind, ..]
            ? TellAdvert(AdLoadCompleted, tag, WholeOr0(kind))
            : TellAdvert(AdLoadCompleted, text, ADTYPE_OTHER),
        "OnResumeAd" => Raise(OnResumeAdEvent, static it => it()),

        "onSilentLoginGoogle" => Raise(OnSilentLoginGoogleEvent, it => it(HasWorked(text) ? SilentLoginSuccess : SilentLoginFailed)),
        "onLoginGoogleSuccess" => TellLogin(callback, LoginSuccess, text),
        "onLoginGoogleFailure" => TellLogin(callback, LoginFailed, ""),
        "onLogoutGoogle" => Raise(OnLogoutGoogleEvent, it => it(HasWorked(text) ? LogoutSuccess : LogoutFailed)),
        "onUpdateLeaderBoard" => TellUpdate(OnUpdateLeaderBoardEvent, text, UpdateLeaderBoardSuccess, UpdateLeaderBoardFailed),
        "onUpdateAchievement" => TellUpdate(OnUpdateAchievementEvent, text, UpdateAchievementSuccess, UpdateAchievementFailed),

        "onReceiveLoginResult" => TellSns(text, SnsEventType.LoginSuccess, SnsEventType.LoginFailed),
        "onReceiveInviteResult" => TellSns(text, SnsEventType.InviteSuccess, SnsEventType.InviteFailed),
        "onReceiveLikeResult" => TellSns(text, SnsEventType.LikeSuccess, SnsEventType.LikeFailed),
        "onReceiveChallengeResult" => Raise(OnSNSEvent, it =>
            it(Whole(text) > 0 ? SnsEventType.ChallengeSuccess : SnsEventType.ChallengeFailed, Whole(text))),

        "onSubmitSuccess" => Raise(OnLeaderBoardEvent, it => it(true, true, text, "")),
        "onSubmitFailure" => Raise(OnLeaderBoardEvent, it => it(true, false, text, "")),
        "onLoadSuccess" => Raise(OnLeaderBoardEvent, it => it(false, true, Cut(text, 2)[0], Cut(text, 2)[1])),
        "onLoadFailure" => Raise(OnLeaderBoardEvent, it => it(false, false, text, "")),
        "onServerResult" => Raise(OnReceiveServerResult, it => it(Whole(Cut(text, 3)[0]), Whole(Cut(text, 3)[1]) == 0, Cut(text, 3)[2])),
        "onCacheUrlResult" => Raise(OnCacheUrlResult, it =>
        {
            // The third field is needed only when the code is 0, so Cut waits until then: "7|1"
            // tells (false, 7, ""), and "7|0|a|b" tells (true, 7, "a|b").
            bool isThere = Whole(text.Split('|')[1]) == 0;
            it(isThere, Whole(text.Split('|')[0]), isThere ? Cut(text, 3)[2] : "");
        }),
        "onNetworkChanged" => !int.TryParse(text, CultureInfo.InvariantCulture, out int state) || Raise(OnNetworkChangedEvent, it =>
            it(state < 1 ? NetworkStatus.StatusNotReachable : NetworkStatus.StatusReachable)),
        "unreadMessageCount" => Raise(OnAIHelpUnreadMessageEvent, it => it(WholeOr0(text))),
        _ => Raise(TextEvent(callback), it => it(text)),
    };

    /// <summary>
    /// The lambda runs only if there are listeners, so broken text in it goes unreported while
    /// there are none. A listener that throws keeps those after it from being told.
    /// </summary>
    static bool Raise<T>(T? listeners, Action<T> tell) where T : Delegate
    {
        if (listeners is null) return false;
        tell(listeners);
        return true;
    }

    /// <summary>The payload may have bars of its own.</summary>
    static void TellPayload(Action<PaymentResult, int, string?> listeners, string text)
    {
        string[] fields = Cut(text, 2);
        listeners(PaymentResult.Success, Whole(fields[0]), fields[1]);
    }

    /// <summary>
    /// The single bar matters: both events are told, and a listener to either is enough for true. A
    /// double bar would skip the second event whenever the first had a listener.
    /// </summary>
    static bool TellNoPayment(PaymentResult result, string text) =>
        Raise(OnPaymentEvent, it => it(result, Whole(text))) | Raise(OnPaymentWithPayloadEvent, it => it(result, Whole(text), null));

    static void TellReward(Action<AdEventType, int, string, int> listeners, string text)
    {
        DEBUG.Log($"**** onReceiveReward {text}");
        string[] fields = text.Split('|');
        // "0|12|Shop" is earned, with id 12 and place Shop. A lone "0" has no id, so it counts as
        // failed, with NoId and NoTag.
        bool isEarned = fields.Length > 1 && Whole(fields[0]) == 0;
        int rewardId = fields.Length > 1 ? Whole(fields[1]) : NoId;
        DEBUG.Log($"**** onReceiveReward {isEarned}");
        listeners(isEarned ? RewardAdShowFinished : RewardAdShowFailed, rewardId, fields.Length > 2 ? fields[2] : NoTag, ADTYPE_VIDEO);
    }

    static bool TellAdvert(AdEventType type, string tag, int kind) => Raise(OnAdEvent, it => it(type, NoId, tag == "" ? NoTag : tag, kind));

    /// <summary>
    /// The kind comes before the tag here, the other way round than in adLoaded. Text without a bar
    /// isn't read at all and gives ADTYPE_INTERTITIAL with NoTag; a kind that isn't a number
    /// becomes 0.
    /// </summary>
    static bool TellAdvert(string text, Func<int, AdEventType> typeOf)
    {
        var (kind, tag) = text.Split('|') is [var first, var second, ..] ? (WholeOr0(first), second) : (ADTYPE_INTERTITIAL, NoTag);
        return TellAdvert(typeOf(kind), tag, kind);
    }

    /// <summary>The log learns that somebody has logged in, but not who.</summary>
    static bool TellLogin(string callback, GoogleEventType result, string playerId) => Raise(OnLoginGoogleEvent, it =>
    {
        DEBUG.Log(callback);
        it(result, playerId);
    });

    /// <summary>
    /// "board|0" is a success for board and "board|1" a failure. Without a bar the id can't be told
    /// apart, so listeners get a failure with "-1".
    /// </summary>
    static bool TellUpdate(Action<GoogleEventType, string>? listeners, string text, GoogleEventType success, GoogleEventType failure) =>
        Raise(listeners, it =>
        {
            if (text.Split('|') is [var id, var code, ..]) it(HasWorked(code) ? success : failure, id);
            else it(failure, "-1");
        });

    /// <summary>
    /// Only 0 is a success here, unlike in HasWorked, and the number told is always 0.
    /// </summary>
    static bool TellSns(string code, SnsEventType success, SnsEventType failure) =>
        Raise(OnSNSEvent, it => it(Whole(code) == 0 ? success : failure, 0));

    /// <summary>
    /// Compared as text: just "" and "1" are failures, so "0" and "2" both count as success.
    /// </summary>
    static bool HasWorked(string code) => code is not ("" or Failed);

    /// <summary>The last field keeps its bars.</summary>
    static string[] Cut(string text, int fields)
    {
        // The limit stops the cutting early: "5|0|a|b" in 3 fields gives "5", "0" and "a|b". Too
        // many fields can't occur, only too few.
        string[] found = text.Split('|', fields);
        return found.Length == fields ? found : throw new FormatException($"There are {found.Length} fields, not {fields}.");
    }

    /// <summary>
    /// For numbers an answer can't do without: empty, malformed or too large text throws, and the
    /// answer is skipped.
    /// </summary>
    static int Whole(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>
    /// For numbers that may be missing: whatever Whole would throw on becomes 0, and the answer is
    /// still told.
    /// </summary>
    static int WholeOr0(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
