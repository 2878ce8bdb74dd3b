/*
 * Keeps the player's running totals of gems, purchases, money and watched ads, along with flags
 * for the events already reported. QVSaveLoad stores it in the METRICS file, alone through
 * SaveMetrics or with the other essentials, and LoadMetrics brings it back. The table names the
 * format in which each later field arrived, and GuessVerifiedDollars fills in a sum that older
 * records lack.
 */
using static Corvalis.Brambleton.SyncData_InnerMetrics;

namespace Corvalis.Brambleton;

public static class SyncData_InnerMetrics
{
    /// <summary>
    /// Numbered by place, from 0 for GemsSpent to 25 for NumInterstitialWatched, so new names
    /// belong at the end. The table has another order: it lists DollarsSpent (9) before
    /// HasEverFailedIapVerification (8). The two lists can't be matched by position.
    /// </summary>
    public enum Keys
    {
        GemsSpent, GemsPurchased, NumPurchasesMade, NumAdsWatched, MetricsOn, TimeStampFirstSession, TimeStampMostRecentSpend,
        TimeStampMostRecentAdDialog, HasEverFailedIapVerification, DollarsSpent, EventSentLevel20Complete, EventSentLevel30Complete,
        EventSentLevel10Complete, EventSentLevel100Complete, EventSentFirstPurchase, EventSentDay30, EventSentDay7, DollarsSpentVerified,
        EventSentLevel1Complete, EventSentLevel5Complete, EventSentHomeUnlocked, ChestOpenWithGem, EventSent5PlusChestsOpenedWithGem,
        EventSent7PlusChestsOpenedWithGem, TotalPurchasePrice, NumInterstitialWatched,
    }
}

/// <summary>What the player has bought, spent and watched, and which of it was reported.</summary>
public sealed class SaveData_InnerMetrics : SaveRecord<SaveData_InnerMetrics>
{
    public int GemsSpent;
    public int GemsPurchased;
    public int NumPurchasesMade;
    public int NumAdsWatched;
    public bool MetricsOn = true;
    /// <summary>
    /// A new record takes the moment of its making as the first session, until a stored value
    /// replaces it.
    /// </summary>
    public SaveData_TimeStamp? TimeStamp_FirstSession = SaveData_TimeStamp.Now();
    /// <summary>
    /// Null until something is bought. The compact form holds it only if NumPurchasesMade is above
    /// 0, so that count has to stand earlier in the table than this.
    /// </summary>
    public SaveData_TimeStamp? TimeStamp_MostRecentSpend;
    public SaveData_TimeStamp? TimeStamp_MostRecentAdDialog = SaveData_TimeStamp.Now();
    public int DollarsSpent;
    public bool HasEverFailedIapVerification;
    public bool eventSentLevel10Complete;
    public bool eventSentLevel20Complete;
    public bool eventSentLevel30Complete;
    public bool eventSentLevel100Complete;
    public bool eventSentFirstPurchase;
    public bool eventSentDay30;
    public bool eventSentDay7;
    public int DollarsSpentVerified;
    public bool eventSentLevel1Complete;
    public bool eventSentLevel5Complete;
    public bool eventSentHomeUnlocked;
    public int chestOpenWithGem;
    public bool eventSent5PlusChestsOpenedWithGem;
    public bool eventSent7PlusChestsOpenedWithGem;
    public float TotalPurchasePrice;
    public int NumInterstitialWatched;

    protected override RecordTable<SaveData_InnerMetrics> Table => _table;

    /// <summary>
    /// Fields without "since" belong to every format. A record of format 4, for example, has
    /// everything up to EventSentDay7 but no verified dollars, chests or total price. The highest
    /// "since" equals the format, 9, so a further field needs both raised to 10. The guess comes
    /// after both dollar fields, because it reads one and writes the other.
    /// </summary>
    static readonly RecordTable<SaveData_InnerMetrics> _table = new RecordTable<SaveData_InnerMetrics>(format: 9)
        .Field(Keys.GemsSpent, r => ref r.GemsSpent)
        .Field(Keys.GemsPurchased, r => ref r.GemsPurchased)
        .Field(Keys.NumPurchasesMade, r => ref r.NumPurchasesMade)
        .Field(Keys.NumAdsWatched, r => ref r.NumAdsWatched)
        .Field(Keys.MetricsOn, r => ref r.MetricsOn)
        .Field(Keys.TimeStampFirstSession, r => ref r.TimeStamp_FirstSession)
        .CompactOnlyIf(r => r.NumPurchasesMade > 0, part => part
            .Field(Keys.TimeStampMostRecentSpend, r => ref r.TimeStamp_MostRecentSpend))
        .Field(Keys.TimeStampMostRecentAdDialog, r => ref r.TimeStamp_MostRecentAdDialog, since: 2)
        .Field(Keys.DollarsSpent, r => ref r.DollarsSpent, since: 3)
        .Field(Keys.HasEverFailedIapVerification, r => ref r.HasEverFailedIapVerification, since: 3)
        .Field(Keys.EventSentLevel10Complete, r => ref r.eventSentLevel10Complete, since: 4)
        .Field(Keys.EventSentLevel20Complete, r => ref r.eventSentLevel20Complete, since: 4)
        .Field(Keys.EventSentLevel30Complete, r => ref r.eventSentLevel30Complete, since: 4)
        .Field(Keys.EventSentLevel100Complete, r => ref r.eventSentLevel100Complete, since: 4)
        .Field(Keys.EventSentFirstPurchase, r => ref r.eventSentFirstPurchase, since: 4)
        .Field(Keys.EventSentDay30, r => ref r.eventSentDay30, since: 4)
        .Field(Keys.EventSentDay7, r => ref r.eventSentDay7, since: 4)
        .Field(Keys.DollarsSpentVerified, r => ref r.DollarsSpentVerified, since: 5)
        .Newer(since: 5, GuessVerifiedDollars)
        .Field(Keys.EventSentLevel1Complete, r => ref r.eventSentLevel1Complete, since: 6)
        .Field(Keys.EventSentLevel5Complete, r => ref r.eventSentLevel5Complete, since: 6)
        .Field(Keys.EventSentHomeUnlocked, r => ref r.eventSentHomeUnlocked, since: 6)
        .Field(Keys.ChestOpenWithGem, r => ref r.chestOpenWithGem, since: 7)
        .Field(Keys.EventSent5PlusChestsOpenedWithGem, r => ref r.eventSent5PlusChestsOpenedWithGem, since: 7)
        .Field(Keys.EventSent7PlusChestsOpenedWithGem, r => ref r.eventSent7PlusChestsOpenedWithGem, since: 7)
        .Field(Keys.TotalPurchasePrice, r => ref r.TotalPurchasePrice, since: 8)
        .Field(Keys.NumInterstitialWatched, r => ref r.NumInterstitialWatched, since: 9);

    /// <summary>For a while, nobody had written down what was verified.</summary>
    static void GuessVerifiedDollars(SaveData_InnerMetrics record)
    {
        // Takes half of what was spent, in whole dollars: 20 gives 10, 7 gives 3, and 1 stays at
        // 0. A sum that is already there is left alone, so running this twice changes nothing
        // more.
        if (record.DollarsSpentVerified == 0) record.DollarsSpentVerified = record.DollarsSpent / 2;
    }
}
