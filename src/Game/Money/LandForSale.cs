using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>A kind of land that the shop sells. At home there may be several of them for dew, so each of those knows by itself whether it is paid.</summary>
/// <param name="Discount">Percent off, for whoever has met what the land asks for.</param>
/// <param name="Remember">Marks that it is bought.</param>
/// <param name="FreeAfter">Preference with the days on which the player has watched films for it, and how many it takes.</param>
public sealed record LandForSale(GameActionTypeID Kind, string SaveId, int Discount, Action Remember, (string Key, int Days) FreeAfter = default)
{
    static readonly LandForSale[] All =
    [
        new(PremiumLand, "premium_land_1", 58, static () => ShopSaveManager.DidPurchasePremiumLand = true, (Consts.PlayerPrefs_PremiumLand1_AdDay, 30)),
        new(PremiumLand2, "premium_land_2", 79, static () => ShopSaveManager.DidPurchasePremiumLand2 = true, (Consts.PlayerPrefs_PremiumLand2_AdDay, 60)),
        new(PremiumLand3, "premium_land_3", 58, static () => ShopSaveManager.DidPurchasePremiumLand3 = true, (Consts.PlayerPrefs_PremiumLand3_AdDay, 90)),
        new(PremiumLand0, "premium_land_0", 10, static () => ShopSaveManager.DidPurchasePremiumLand0 = true, (Consts.PlayerPrefs_PremiumLand0_AdDay, 90)),
        new(GemLand1, nameof(GemLand1), 38, static () => ShopSaveManager.DidPurchaseGemLand1 = true),
        new(IslandPremiumLand1, nameof(IslandPremiumLand1), 0, static () => ShopSaveManager.DidPurchaseIslandPremiumLand1 = true),
        new(IslandPremiumLand2, nameof(IslandPremiumLand2), 0, static () => ShopSaveManager.DidPurchaseIslandPremiumLand2 = true),
        new(IslandGemLand1, nameof(IslandGemLand1), 0, static () => ShopSaveManager.DidPurchaseIslandGemLand1 = true),
        new(IslandGemLand2, nameof(IslandGemLand2), 0, static () => ShopSaveManager.DidPurchaseIslandGemLand2 = true),
    ];

    public bool IsForDew => Kind is GemLand1 or IslandGemLand1 or IslandGemLand2;

    bool IsOnIsland => Kind is IslandPremiumLand1 or IslandPremiumLand2 or IslandGemLand1 or IslandGemLand2;

    /// <summary>Null while the catalogue hasn't got it.</summary>
    public PremiumCurrencyPackDefinition? Pack => PremiumCurrencyPackDefinition.Find(SaveId);

    public bool IsFree => FreeAfter.Days > 0 && Prefs.GetInt(FreeAfter.Key) >= FreeAfter.Days;

    /// <summary>What it costs a stranger, if it costs a friend so much.</summary>
    public int PriceForStrangers(int price) => (int)MathF.Round(price * 100f / (100 - Discount));

    public static LandForSale? Of(GameActionTypeID kind) => Array.Find(All, land => land.Kind == kind);

    /// <summary>The land that a pack of the catalogue brings.</summary>
    public static LandForSale? Of(PremiumCurrencyPackDefinition pack) => Array.Find(All, land => !land.IsForDew && land.SaveId == pack.SaveID);

    /// <summary>It is the player's, even if the game ends before its fog has lifted.</summary>
    public void MarkBought()
    {
        Remember();
        if (Game.InDemonIsland && IsOnIsland) VantorSdk.TrackEvent("demonisland_premiumland", $"purchase_success_{Kind},1,{QVAnalyticsHelper.premiumUser}");
    }

    /// <summary>It is paid in money: its fog lifts at once, or when the player comes there.</summary>
    public void Complete()
    {
        MarkBought();
        var area = Board.Exists ? Board.Instance.m_fogMap.GetFogArea(Kind) : null;
        if (!area) return;
        area.m_fogGoal!.ForceComplete();
        area.Unfog();
    }
}
