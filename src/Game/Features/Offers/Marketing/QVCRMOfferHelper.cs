/*
 * Builds the player's part of the request that CRMOfferSource.Ask sends: spending, gems, version
 * and age, read afresh at each call.
 */
using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>Tells the publisher what he needs to know of a player before he makes him an offer.</summary>
public static class QVCRMOfferHelper
{
    /// <summary>For whoever comes to his own camp.</summary>
    public const string EXPERIMENT__CAMP_ENTRY = "kh_camp_entry_offer";

    static bool isPayerUser => InnerMetrics.GemsPurchased >= 1 || InnerMetrics.NumPurchasesMade > 0;

    /// <summary>
    /// A player with no recorded spend is sent as -1, because 0 already means a spend less than a
    /// day ago.
    /// </summary>
    public static List<KeyValuePair<string, string>> addPayload() =>
    [
        Of("custom.dragon_power", DrawnObject.TotalDragonPower),
        Of("custom.is_payer_user", isPayerUser),
        Of("custom.dollars_spent", (int)InnerMetrics.TotalPurchasePrice),
        Of("custom.most_recent_spend", getDaysPassed(InnerMetrics.MostRecentSpend) ?? -1),
        Of("custom.velmarc-id", QVServices.GetUserService().GetUserID()),
        Of("client.appversion", LocalDB.GetCurrentVersionName()),
        Of("custom.gem_count", Currencies.Premium),
        Of("custom.user_age", getDaysPassed(InnerMetrics.FirstSession) ?? 0),
    ];

    /// <summary>
    /// Only full days count: 47 hours give 1.
    /// </summary>
    static int? getDaysPassed(TimeStamp? since) => since is null ? null : (Clock.UtcDate - since.ConvertUtcTime()).Days;

    /// <summary>
    /// The invariant culture keeps numbers the same whatever language the device uses.
    /// </summary>
    static KeyValuePair<string, string> Of(string name, IConvertible value) => new($"request.{name}", value.ToString(CultureInfo.InvariantCulture));
}
