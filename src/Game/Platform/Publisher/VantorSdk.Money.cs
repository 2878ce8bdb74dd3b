namespace Corvalis.Brambleton;

/// <remarks>Purchases and adverts.</remarks>
public static partial class VantorSdk
{
    public enum AdEventType
    {
        FullAdLoadCompleted = 1, FullAdLoadFailed, RewardAdLoadFailed, RewardAdLoadCompleted, RewardAdShown, RewardAdShowFinished,
        RewardAdShowFailed, RewardAdClosed, RewardAdClicked, FullAdClosed, FullAdShown, FullAdClicked, BannerAdClicked, CrossAdClicked,
        AdLoadCompleted, AdLoadFailed, AdShown, AdClosed, AdClicked, IconAdClicked, NativeAdClicked,
    }

    public enum PaymentResult { Success = 1, Failed, Cancel, PaymentSystemError, PaymentSystemValid }

    public const int ADTYPE_OTHER = -1;
    public const int ADTYPE_INTERTITIAL = 1;
    public const int ADTYPE_VIDEO = 2;
    public const int ADTYPE_BANNER = 3;
    public const int ADTYPE_ICON = 4;
    public const int ADTYPE_NATIVE = 5;

    const string NoRecord = "{}";

    public static void Pay(int billingId) => TellAndStamp("pay", billingId);

    /// <param name="payloadData">Comes back with the result.</param>
    public static void PayWithPayload(int billingId, string payloadData) => Tell("pay", billingId, payloadData);

    /// <summary>Asks for what was paid and has not arrived.</summary>
    /// <param name="billingId">-1 for everything.</param>
    public static void HasPaid(int billingId)
    {
        Tell("query", billingId);
        VantorSdkListener.Post("CompletedLoadPayData");
    }

    public static void CheckSubscriptionActive(int billingId)
    {
        try
        {
            DEBUG.Log($" CheckSubscriptionActive : {billingId}");
            Tell("isSubscriptionActive", billingId);
        }
        catch (Exception e)
        {
            EngineLog.Error(e.Message);
        }
    }

    /// <summary>What the store says of a product, as a JSON text.</summary>
    public static string GetPaymentData(int billingId) => Ask(NoRecord, "getPaymentData", billingId);

    public static string GetPaymentDatas() => Ask(NoRecord, "getPaymentDatas");

    /// <summary>In which words the store's prices are told: a term, where the bare number would be misunderstood.</summary>
    public static string TermOfPrices => Ask("", "termOfPrices");

    /// <summary>Says what the player still has for them; empty where only he knows.</summary>
    public static string MoneyLeft => Ask("", "moneyLeft");

    /// <summary>In how many days the player can pay for a product, if what he gets next is enough; 0 if he can now, or won't for long.</summary>
    public static int DaysUntilMoney(int billingId) => Ask(0, "daysUntilMoney", billingId);

    /// <summary>What the player hears of adverts before he watches one: a term, or nothing.</summary>
    public static string TermOfAdverts => Ask("", "termOfAdverts");

    /// <summary>Nothing to do: what was paid always comes by itself.</summary>
    public static void RestorePayments() { }

    public static void ShowAd(string tag) => TellAndStamp("showFullAd", tag);

    public static bool HasInterstitial(string tag) => Ask(false, "hasFull", tag);

    public static bool HasRewardAd() => Ask(false, "hasRewardAd");

    public static void ShowRewardAd(string tag, int rewardId) => TellAndStamp("showRewardAd", tag, rewardId);
}
