/*
 * Sells draws from the tiers of the current event and keeps the wait for the free small one.
 * TryPurchaseGacha finds the tier, pays through Deal.Buy, and within that deal stamps a free draw
 * and sends the things home; the event points follow only if the deal went through. The stamp lies
 * in the event's own saved data, so each event has its own wait.
 */
using Corvalis.Module.Services.GameBackend.LiveEvent;

namespace Corvalis.Brambleton;

/// <summary>Draws surprises for dew, as long as their event lasts.</summary>
public static class QVGachaManager
{
    static readonly TimeSpan UnlockPeriod = TimeSpan.FromHours(3);
    static readonly string[] Sizes = ["small", "medium", "large", "extra_large"];

    /// <summary>The sizes of a draw.</summary>
    public enum GachaLevel
    {
        Small,
        Medium,
        Large,
        ExtraLarge,
    }

    /// <summary>What is drawn from; null while there is no such event.</summary>
    public static LiveEventGachaRO? gachaDefinition => QVEventManager.eventDefinition?.GachaData;

    /// <summary>
    /// The enum's number is the index into Sizes, so both must keep the same order: Large is 2,
    /// hence "large".
    /// </summary>
    internal static LiveEventGachaTierRO? TierOf(GachaLevel level) => gachaDefinition?.GachaTierMap.GetValueOrDefault(Sizes[(int)level]);

    /// <summary>Whether the next small one costs nothing.</summary>
    public static bool IsGachaFree => gachaDefinition is not null && Remaining < TimeSpan.Zero;

    /// <summary>How long it takes until then.</summary>
    public static string GetGachaCountdownText =>
        Remaining < TimeSpan.Zero ? Terms.Find("Script/FreeExclamation") : Terms.Say("Script/Event_Camp_Side_Button_Before", QVEventDefinition.FormatTimeSpan(Remaining));

    /// <summary>
    /// Last drawn at 10:00, it gives one hour at 12:00 and zero at 13:00; free means below zero, so
    /// just after that. With no draw saved, MinValue makes it free at once.
    /// </summary>
    static TimeSpan Remaining => QVEventManager.GetEventSaveDataForCurrentEvent() is { m_timeOfLastFreeGacha: > 0 and var last }
        ? DateTime.FromFileTimeUtc(last) + UnlockPeriod - Clock.UtcDate
        : TimeSpan.MinValue;

    /// <param name="completed">Told whether something was drawn.</param>
    public static void TryPurchaseGacha(GachaLevel level, Action<bool> completed)
    {
        if (TierOf(level) is not { } tier || QVEventManager.GetEventSaveDataForCurrentEvent() is not { } saved)
        {
            completed(false);
            return;
        }
        // Settled before the deal, since the stamp set inside it changes what IsGachaFree answers.
        bool isFree = level == GachaLevel.Small && IsGachaFree;
        bool isDrawn = Deal.Buy(CurrencyID.Premium, isFree ? 0 : tier.Cost, EnumEconSpendType.BUY_GACHA, () =>
        {
            if (isFree) saved.m_timeOfLastFreeGacha = Clock.UtcDate.ToFileTimeUtc();
            // Each round draws from the full list, so an entry can come twice; a Quantity of 3
            // sends its thing three times.
            for (int i = Globals.RandomInt(tier.MinRewards, tier.MaxRewards); i > 0; i--)
            {
                var entry = Draw(tier.Items);
                QVEventManager.Give(Enumerable.Repeat(entry.RewardId, entry.Quantity), RewardFromType.Default);
            }
        });
        // Max keeps the upper bound from falling below the lower: 15 and 0 roll from 15 to 15.
        if (isDrawn) QVEventManager.RecieveEventCurrency(Globals.RandomInt(tier.MinResource, Math.Max(tier.MinResource, tier.MaxResource)), default);
        else Currencies.ShowNotEnoughPremiumCurrency();
        completed(isDrawn);
    }

    static LiveEventGachaEntryRO Draw(LiveEventGachaEntryRO[] entries) =>
        Globals.RandomElementWeighted(entries.ToDictionary(static entry => entry, static entry => (float)entry.Weight)) ?? entries[0];
}
