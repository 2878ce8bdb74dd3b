/*
 * Gathers the player's purchases in one record: lists of plain IDs, flags for single purchases, an
 * optional daily pass and three lists of smaller records. The static table ties each key to its
 * field and notes with since the format in which the field began, up to the present 14. The nested
 * records bring tables and format numbers of their own, so a change inside one of them is
 * versioned there.
 */
using static Corvalis.Brambleton.SyncData_Shop;

namespace Corvalis.Brambleton;

public static class SyncData_Shop
{
    public enum Keys
    {
        /// <summary>
        /// Numbers run on from 0 in this order, and the table names its fields in the same order. A
        /// key put in the middle would renumber those after it, so new ones go at the end.
        /// </summary>
        UnlocksActivatedByPlayer, HardCoinIDsPurchased, DailyPass, DidPurchasePremiumLand, DidPurchaseStarterPack,
        EventTimedOffersPurchased, PurchasedTimedBundleChests, PurchasedProgressionDupes, SmartTimedShopEntries, DidPurchasePremiumLand2,
        DidPurchasePremiumLand3, ShopLimitedItems, lastBuyDataTimeDict, DidPurchaseGemLand1, DidPurchasePremiumLand0,
        DidPurchaseIslandPremiumLand1, DidPurchaseIslandPremiumLand2, DidPurchaseIslandGemLand1, DidPurchaseIslandGemLand2,
    }
}

/// <summary>What the player has bought and unlocked.</summary>
public sealed class SaveData_Shop : SaveRecord<SaveData_Shop>
{
    /// <summary>
    /// This list and the next start as null, and the table marks both omitNull; the other lists
    /// start empty and have no such mark.
    /// </summary>
    public List<string>? UnlocksActivatedByPlayer;
    public List<string>? HardCoinIDsPurchased;
    /// <summary>
    /// Goes with m_dailyPass: the table declares the pass as a Part under this flag, so whoever
    /// sets or clears one has to keep the other in step.
    /// </summary>
    public bool m_exists_dailyPass;
    public SaveData_DailyPass? m_dailyPass;
    public bool DidPurchasePremiumLand;
    public bool DidPurchaseStarterPack;
    public List<string>? EventTimedOffersPurchased = [];
    public List<string>? PurchasedTimedBundleChests = [];
    public List<string>? PurchasedProgressionDupes = [];
    /// <summary>
    /// The table identifies an entry by m_timedShopId, not by its prefab, so two offers of the same
    /// prefab can be told apart.
    /// </summary>
    public List<SaveData_TimedShopEntry>? SmartTimedShopEntries = [];
    public bool DidPurchasePremiumLand2;
    public bool DidPurchasePremiumLand3;
    public List<SaveData_ShopLimitedItem>? ShopLimitedItems = [];
    /// <summary>
    /// A list in spite of its name; saveID serves as the key of an entry.
    /// </summary>
    public List<SaveData_ShopBuyInfo>? lastBuyDataTimeDict = [];
    public bool DidPurchaseGemLand1;
    public bool DidPurchasePremiumLand0;
    public bool DidPurchaseIslandPremiumLand1;
    public bool DidPurchaseIslandPremiumLand2;
    public bool DidPurchaseIslandGemLand1;
    public bool DidPurchaseIslandGemLand2;

    protected override RecordTable<SaveData_Shop> Table => _table;

    /// <summary>
    /// A new field needs a raised format and a since to match: DidPurchaseGemLand1 has 14, so a
    /// record of format 12 is known to lack it. The island flags have TextOnly in place of a
    /// number.
    /// </summary>
    static readonly RecordTable<SaveData_Shop> _table = new RecordTable<SaveData_Shop>(format: 14)
        .Field(Keys.UnlocksActivatedByPlayer, r => ref r.UnlocksActivatedByPlayer, FieldForms.PlainTexts, omitNull: true)
        .Field(Keys.HardCoinIDsPurchased, r => ref r.HardCoinIDsPurchased, FieldForms.PlainTexts, omitNull: true, since: 2)
        .Part(r => ref r.m_exists_dailyPass, since: 3, declare: part => part
            .Field(Keys.DailyPass, r => ref r.m_dailyPass))
        .Field(Keys.DidPurchasePremiumLand, r => ref r.DidPurchasePremiumLand, since: 4)
        .Field(Keys.DidPurchaseStarterPack, r => ref r.DidPurchaseStarterPack, since: 5)
        .Field(Keys.EventTimedOffersPurchased, r => ref r.EventTimedOffersPurchased, FieldForms.PlainTexts, since: 6)
        .Field(Keys.PurchasedTimedBundleChests, r => ref r.PurchasedTimedBundleChests, FieldForms.PlainTexts, since: 7)
        .Field(Keys.PurchasedProgressionDupes, r => ref r.PurchasedProgressionDupes, FieldForms.PlainTexts, since: 8)
        .List(Keys.SmartTimedShopEntries, r => ref r.SmartTimedShopEntries, entry => entry.m_timedShopId, since: 9)
        .Field(Keys.DidPurchasePremiumLand2, r => ref r.DidPurchasePremiumLand2, since: 10)
        .Field(Keys.DidPurchasePremiumLand3, r => ref r.DidPurchasePremiumLand3, since: 10)
        .List(Keys.ShopLimitedItems, r => ref r.ShopLimitedItems, item => item.m_prefabId, since: 11)
        .List(Keys.lastBuyDataTimeDict, r => ref r.lastBuyDataTimeDict, info => info.saveID, since: 12)
        .Field(Keys.DidPurchaseGemLand1, r => ref r.DidPurchaseGemLand1, since: 14)
        .Field(Keys.DidPurchasePremiumLand0, r => ref r.DidPurchasePremiumLand0, since: 14)
        .Field(Keys.DidPurchaseIslandPremiumLand1, r => ref r.DidPurchaseIslandPremiumLand1, since: TextOnly)
        .Field(Keys.DidPurchaseIslandPremiumLand2, r => ref r.DidPurchaseIslandPremiumLand2, since: TextOnly)
        .Field(Keys.DidPurchaseIslandGemLand1, r => ref r.DidPurchaseIslandGemLand1, since: TextOnly)
        .Field(Keys.DidPurchaseIslandGemLand2, r => ref r.DidPurchaseIslandGemLand2, since: TextOnly);
}
