namespace Corvalis.Brambleton;

/// <summary>The sale on the pages of the book.</summary>
public static partial class ElvesBookBillingManager
{
    /// <summary>Finds out whether there is one now.</summary>
    [NotBuilt]
    public static void UpdateBillingData() { }

    /// <summary>Whether it goes on now, for this player.</summary>
    [NotBuilt]
    public static bool IsOpen => false;

    [NotBuilt]
    public static TimeSpan GetRemainTime() => TimeSpan.Zero;

    /// <summary>Runs once, when what the player pays for has come.</summary>
    public static Action? billingCallBack { get; set; }

    /// <summary>What the sale costs this player, as the store tells it.</summary>
    [NotBuilt]
    public static string Price => "";

    /// <summary>Finds out what this player is offered.</summary>
    [NotBuilt]
    public static void CountUserLevel() { }

    [NotBuilt]
    public static void LoadBillingDictionary() { }

    /// <param name="left">How often he may buy this egg until the sale ends.</param>
    [NotBuilt]
    public static bool CheckEggCanBuy(string egg, out int left)
    {
        left = 0;
        return false;
    }

    /// <summary>The pack that he gets for an egg.</summary>
    [NotBuilt]
    public static BillingData LoadBillingDataByUserLevel(string egg) => new();

    [NotBuilt]
    public static void EggPurchasedCount(string egg) { }

    /// <summary>Takes over the server's time, if that is known.</summary>
    [NotBuilt]
    public static void UpdateServeTime() { }
}
