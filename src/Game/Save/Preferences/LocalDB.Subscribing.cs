namespace Corvalis.Brambleton;

/// <remarks>The tidy neighbour, who is paid by the month, and the basket for newcomers.</remarks>
public static partial class LocalDB
{
    const string Subscribed = "Subscribed.", StarterPackPaid = "StarterPack1PayState";
    const int DaysOfSubscription = 30;

    /// <summary>Whether the tidy neighbour is paid for this month.</summary>
    public static bool subscribeState => HasPaidThisMonth || GetFlag(Subscribed);

    static DateTime ServerDate => DateTimeOffset.FromUnixTimeSeconds(GetServerSecTimeNow()).UtcDateTime;

    /// <summary>Whether it was not only paid, but has arrived.</summary>
    public static bool HasPaidThisMonth
    {
        get
        {
            if (!TryReadDate(Prefs.GetString(Consts.SubscribeUpdateTime), out var paid)) return false;
            if (Globals.IsFromWrongClock(paid, ServerDate)) SetDate(Consts.SubscribeUpdateTime, ServerDate);
            return (ServerDate - paid).TotalDays <= DaysOfSubscription;
        }
    }

    /// <param name="isBuy">It was paid just now; otherwise somebody says how it stands.</param>
    /// <param name="force">Whether that holds against what was paid.</param>
    public static void UpdateSubscribeState(bool state, bool isBuy = false, bool force = false)
    {
        if (state && isBuy && !force) SetDate(Consts.SubscribeUpdateTime, ServerDate);
        if (!state && force) Prefs.DeleteKey(Consts.SubscribeUpdateTime);
        SetFlag(Subscribed, state || HasPaidThisMonth);
    }

    public static bool GetStarterPackPaidState() => GetFlag(StarterPackPaid);

    public static void BuyStarterPack() => SetFlag(StarterPackPaid, true);
}
