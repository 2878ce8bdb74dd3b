/*
 * Keeps the totals of what was paid, reports them, and turns adverts off for whoever has paid.
 * GivePack runs CountPurchase and MarkPayer as separate steps, so an offer that isn't counted
 * still makes its buyer a payer.
 */
using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>What is remembered of each purchase.</remarks>
public static partial class Billing
{
    const string IsFirstPurchase = "IsFirstPurchase";

    /// <param name="dollars">The price as the store writes it.</param>
    static void CountPurchase(int billingId, string dollars)
    {
        int count = ++InnerMetrics.NumPurchasesMade;
        // The purchases 2, 3, 5 and 10 have names of their own, such as purchase3. The fourth and
        // the sixth to ninth report nothing here, and from the eleventh on one repeat_purchase is
        // sent, which the flag keeps from coming again.
        if (count is 2 or 3 or 5 or 10) Report($"purchase{count}");
        else if (count > 10 && !LocalDB.GetFlag(Consts.TrackEvent_NumPurchasesMade))
        {
            Report("repeat_purchase");
            LocalDB.SetFlag(Consts.TrackEvent_NumPurchasesMade, true);
        }
        InnerMetrics.MostRecentSpend = TimeStamp.Current;
        if (float.TryParse(dollars, CultureInfo.InvariantCulture, out float price))
        {
            InnerMetrics.TotalPurchasePrice += price;
            LocalDB.UpdateTotalPayUsdInOneDay(price, Clock.LocalDate);
            Feature.Tell(it => it.OnPaid(price));
        }
        // A price that can't be read is 0 here, as TryParse leaves it.
        LocalDB.Update10DayPayDataToday(price);
        QVAnalyticsHelper.TrackOrrinEventAfterPurchase(UIGlobal.GetPaymentGoogleID(billingId));
    }

    static void Celebrate() => Sounds.Play(static it => it.SFX_PremiumPurchased);

    /// <summary>Whoever has paid sees no adverts that he didn't ask for.</summary>
    static void MarkPayer()
    {
        LocalDB.UpdateAdRemovedState(true);
        VantorSdk.BACK_HOME_AD_ENABLE = false;
        // A missing key reads as 1, so the event is sent once, while the lines above run for each
        // purchase.
        if (Prefs.GetInt(IsFirstPurchase, 1) == 0) return;
        Prefs.SetInt(IsFirstPurchase, 0);
        QVAnalyticsHelper.TrackOrrinEventPlayerFirstPurchase();
    }

    static void Report(string name) => QVAnalyticsHelper.TrackEventTargets(name, values: null, QVAnalyticsHelper.TrackEventTarget.ALL);
}
