using static Corvalis.Brambleton.VantorSdk;

namespace Corvalis.Brambleton;

/// <remarks>Who can be told what. Nothing is read of an answer that nobody waits for.</remarks>
public sealed partial class VantorSdkListener
{
    /// <summary>The result of a purchase, and the billing id.</summary>
    public static event Action<PaymentResult, int>? OnPaymentEvent;

    /// <summary>The result, the billing id, and what was sent along; null unless it is a success.</summary>
    public static event Action<PaymentResult, int, string?>? OnPaymentWithPayloadEvent;

    /// <summary>What happened, the reward's id, the place in the game, and the kind of advert.</summary>
    public static event Action<AdEventType, int, string, int>? OnAdEvent;

    public static event Action? OnResumeAdEvent;
    public static event Action<SnsEventType, int>? OnSNSEvent;
    public static event Action<GoogleEventType>? OnSilentLoginGoogleEvent;
    public static event Action<GoogleEventType, string>? OnLoginGoogleEvent;
    public static event Action<GoogleEventType>? OnLogoutGoogleEvent;
    public static event Action<GoogleEventType, string>? OnUpdateLeaderBoardEvent;
    public static event Action<GoogleEventType, string>? OnUpdateAchievementEvent;

    /// <summary>Whether a score was sent or a board read, whether that worked, the board, and what it says.</summary>
    public static event Action<bool, bool, string, string>? OnLeaderBoardEvent;

    public static event Action<int, bool, string>? OnReceiveServerResult;
    public static event Action<bool, int, string>? OnCacheUrlResult;
    public static event Action<NetworkStatus>? OnNetworkChangedEvent;
    public static event Action<int>? OnAIHelpUnreadMessageEvent;

    public static event Action<string>? OnStoreLoaded, OnReceivePaymentsPrice, OnPaymentData, OnSubscriptionState;
    public static event Action<string>? OnFirestoreConnected, OnFirestoreConnectError, OnFirestoreLinkError, OnFirestoreReadData, OnFirestoreReadFail;
    public static event Action<string>? OnFirestoreUpdateSuccess, OnFirestoreUpdateFail, OnFirestoreMergeSuccess, OnFirestoreMergeFail;
    public static event Action<string>? OnFirestoreSetSuccess, OnFirestoreSetFail, OnFirestoreDeleteSuccess, OnFirestoreDeleteFail, OnFirestoreSnapshot;
    public static event Action<string>? OnCloudFunctionResult, OnCloudFunctionFailed;
    public static event Action<string>? OnReceiveServerExtra, OnReceiveNotificationData, OnChatMessage, OnShareSuccess;
    public static event Action<string>? OnInAppMessageDisplayed, OnInAppMessageEvent, OnSavedGameRead, OnSaveGameSuccess;

    public static void ClearOnAdEvent() => OnAdEvent = null;

    /// <summary>Those whose text is told as it came.</summary>
    static Action<string>? TextEvent(string callback) => callback switch
    {
        "onStoreLoaded" => OnStoreLoaded,
        "onReceiveBillPrices" => OnReceivePaymentsPrice,
        "onPaymentData" => OnPaymentData,
        "onSubscriptionState" => OnSubscriptionState,
        "onFirestoreConnected" => OnFirestoreConnected,
        "onFirestoreConnectError" => OnFirestoreConnectError,
        "onFirestoreLinkError" => OnFirestoreLinkError,
        "onFirestoreReadData" => OnFirestoreReadData,
        "onFirestoreReadFail" => OnFirestoreReadFail,
        "onFirestoreUpdateSuccess" => OnFirestoreUpdateSuccess,
        "onFirestoreUpdateFail" => OnFirestoreUpdateFail,
        "onFirestoreMergeSuccess" => OnFirestoreMergeSuccess,
        "onFirestoreMergeFail" => OnFirestoreMergeFail,
        "onFirestoreSetSuccess" => OnFirestoreSetSuccess,
        "onFirestoreSetFail" => OnFirestoreSetFail,
        "onFirestoreDeleteSuccess" => OnFirestoreDeleteSuccess,
        "onFirestoreDeleteFail" => OnFirestoreDeleteFail,
        "onFirestoreSnapshot" => OnFirestoreSnapshot,
        "onCloudFunctionResult" => OnCloudFunctionResult,
        "onCloudFunctionFailed" => OnCloudFunctionFailed,
        "onReceiveServerExtra" => OnReceiveServerExtra,
        "onReceiveNotificationData" => OnReceiveNotificationData,
        "onChatMessage" => OnChatMessage,
        "onShareSuccess" => OnShareSuccess,
        "onInAppMessageDisplayed" => OnInAppMessageDisplayed,
        "onInAppMessageEvent" => OnInAppMessageEvent,
        "onSavedGameRead" or "onSaveGameFailed" => OnSavedGameRead,
        "onSaveGameSuccess" => OnSaveGameSuccess,
        _ => throw new MissingMethodException($"There is no callback {callback}."),
    };
}
