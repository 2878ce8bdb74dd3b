namespace Corvalis.Brambleton;

/// <summary>The offers of the day on the HUD.</summary>
public static partial class UI_DailySale
{
    /// <summary>Shows what is sold today, or hides where everything is sold out.</summary>
    [NotBuilt]
    public static void RefreshItemsStats() { }

    /// <summary>Marks what the player can pay for now.</summary>
    [NotBuilt]
    public static void UpdateBuyButtons() { }
}
