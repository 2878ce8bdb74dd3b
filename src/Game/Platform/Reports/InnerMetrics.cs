/*
 * Gives the rest of the game access to one save record, m_data. Counters and flags are handed out
 * as references to its fields, so callers change the record in place with ++ or |=. Moments are
 * converted on the way in and out instead, because the record keeps them in another form. Init
 * replaces the whole record, so it has to run before anything is counted for a loaded player.
 */
namespace Corvalis.Brambleton;

/// <summary>What the player has bought, spent and watched so far. It goes into each save.</summary>
public static class InnerMetrics
{
    /// <summary>
    /// Starts as an empty record, so that reading works before Init. What is counted until then
    /// goes with this record when Init replaces it.
    /// </summary>
    static SaveData_InnerMetrics m_data = new();

    /// <summary>
    /// A reference obtained before Init still points into the old record, so callers should fetch
    /// it anew rather than hold on to it.
    /// </summary>
    public static ref int NumPurchasesMade => ref m_data.NumPurchasesMade;
    public static ref int GemsPurchased => ref m_data.GemsPurchased;
    public static ref int GemsSpent => ref m_data.GemsSpent;

    /// <summary>In dollars.</summary>
    public static ref float TotalPurchasePrice => ref m_data.TotalPurchasePrice;

    public static ref int DollarsSpent => ref m_data.DollarsSpent;
    public static ref int DollarsSpentVerified => ref m_data.DollarsSpentVerified;
    public static ref bool HasEverFailedIapVerification => ref m_data.HasEverFailedIapVerification;
    public static ref int NumAdsWatched => ref m_data.NumAdsWatched;
    public static ref int NumInterstitialWatched => ref m_data.NumInterstitialWatched;
    public static ref bool MetricsOn => ref m_data.MetricsOn;

    // ---- What was reported already ----

    public static ref bool eventSentDay7 => ref m_data.eventSentDay7;
    public static ref bool eventSentDay30 => ref m_data.eventSentDay30;
    public static ref bool eventSentFirstPurchase => ref m_data.eventSentFirstPurchase;
    public static ref bool eventSentLevel1Complete => ref m_data.eventSentLevel1Complete;
    public static ref bool eventSentLevel5Complete => ref m_data.eventSentLevel5Complete;
    public static ref bool eventSentLevel10Complete => ref m_data.eventSentLevel10Complete;
    public static ref bool eventSentLevel20Complete => ref m_data.eventSentLevel20Complete;
    public static ref bool eventSentLevel30Complete => ref m_data.eventSentLevel30Complete;
    public static ref bool eventSentLevel100Complete => ref m_data.eventSentLevel100Complete;
    public static ref bool eventSentHomeUnlocked => ref m_data.eventSentHomeUnlocked;
    /// <summary>
    /// Raised by AdjustEvents.OnChestOpenedWithGem, which compares the new count with 5 and 7 for
    /// the two flags below.
    /// </summary>
    public static ref int ChestOpenWithGem => ref m_data.chestOpenWithGem;
    public static ref bool EventSent5PlusChestsOpenedWithGem => ref m_data.eventSent5PlusChestsOpenedWithGem;
    public static ref bool EventSent7PlusChestsOpenedWithGem => ref m_data.eventSent7PlusChestsOpenedWithGem;

    // ---- Moments ----

    public static TimeStamp? FirstSession => Read(m_data.TimeStamp_FirstSession);

    /// <summary>Null if the player has bought nothing yet.</summary>
    public static TimeStamp? MostRecentSpend
    {
        get => Read(m_data.TimeStamp_MostRecentSpend);
        // Setting null clears the moment, and reading it then gives null again.
        set => m_data.TimeStamp_MostRecentSpend = value?.GetSaveDataObject();
    }

    public static TimeStamp? MostRecentAdDialog
    {
        get => Read(m_data.TimeStamp_MostRecentAdDialog);
        set => m_data.TimeStamp_MostRecentAdDialog = value?.GetSaveDataObject();
    }

    /// <param name="data">Null for a new player.</param>
    public static void Init(SaveData_InnerMetrics? data) => m_data = data ?? new();

    /// <summary>
    /// Hands out the live record, not a copy: whatever is counted afterwards shows up in the object
    /// that the caller holds.
    /// </summary>
    public static SaveData_InnerMetrics GetSaveDataObject() => m_data;

    /// <summary>
    /// A missing record stays null, which keeps "never happened" apart from a real moment.
    /// </summary>
    static TimeStamp? Read(SaveData_TimeStamp? record) => record is null ? null : new(record);
}
