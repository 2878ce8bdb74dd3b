namespace Corvalis.Brambleton;

/// <summary>Whether anything is told at all, and the few deeds that always were.</summary>
public static class Track
{
    /// <summary>The player may switch it off. Then nothing is written down or sent any more.</summary>
    public static bool Enabled => InnerMetrics.MetricsOn;

    public static bool Disabled => !Enabled;

    public static void Enable() => InnerMetrics.MetricsOn = true;

    public static void Disable() => InnerMetrics.MetricsOn = false;

    public static void OptInOutChanged(bool optedOut) => InnerMetrics.MetricsOn = !optedOut;

    public static void LevelWin_FirstTime(LevelData levelData) => KilnCustomEventSender.Fenwold_LevelWon_FirstTime(levelData.LevelID);

    /// <summary>Fog at home has lifted.</summary>
    public static void Unfog(FogGroupID fogID) => KilnCustomEventSender.Fenwold_Home_Unfog($"{fogID}");

    /// <param name="def">The dew that was bought.</param>
    public static void PurchaseGems(PremiumCurrencyPackDefinition def, int purchaseNumberOfAllTime, int numGemsPurchasedThisTime) =>
        KilnCustomEventSender.Fenwold_GemPurchase(purchaseNumberOfAllTime, numGemsPurchasedThisTime);

    /// <summary>What somebody who reads it knows a thing by: its chain, and how far up it is.</summary>
    public static string GetDrawnObjDisplayName(MatchObjectDefinition def)
    {
        string name = def.ChainName == "" ? def.Name : def.ChainName;
        return def.HasVisibleLevel ? $"{name}-{def.VisibleLevel}" : name;
    }
}
