/*
 * Ties the shop to the life of the game. GetSteps loads the three lists of offers, OnLoaded and
 * OnSaving move the price increments from and to the player's save, and Files adds the purchase
 * history as a record of its own. OnShelf then fills today's shelf, OnDay takes back certain price
 * rises, and further overrides answer lookups or pass events on to the shop and its button.
 */
namespace Corvalis.Brambleton;

/// <summary>What pennies buy.</summary>
sealed class ShopFeature() : Feature(order: 100)
{
    internal override IEnumerable<StartUpStep> GetSteps() =>
    [
        new("Build Menu Data", LoadScriptID.BuildMenu_ItemDefinitions, BuildMenu_ItemDefinition.Init_LoadDefinitions),
        new("Shop Menu Data", LoadScriptID.ShopMenu_ItemDefinitions, ShopMenu_ItemDefinition.Init_LoadDefinitions),
        new("Timed Shop Menu Data", LoadScriptID.TimedShopMenu_ItemDefinitions, TimedShopMenu_ItemDefinition.Init_LoadDefinitions),
    ];

    protected override IEnumerable<(string Name, Func<SaveRecord> New)> Files => [("PurchaseHistory", static () => new SaveData_PurchaseHistory())];

    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        // A player without a save starts with an empty record, and so without increments.
        PermaCostIncManager.InitFromSaveData(saved?.m_permaCostIncs ?? new());
        // Drops the shelf of the player loaded before; OnShelf lays it out again.
        Component_Plume_TimedShopMenu.smartTimedShopIds = [];
    }

    protected override void OnSaving(SaveData_PlayerData record) => record.m_permaCostIncs = PermaCostIncManager.GetSaveDataObject();

    protected internal override void OnDay(bool isNew)
    {
        if (isNew) RestorePrices();
    }

    protected internal override void OnShelf(bool isNew)
    {
        if (isNew) Component_Plume_TimedShopMenu.GenerateItemsForSmartTimedShop();
        else Component_Plume_TimedShopMenu.LoadItemsForSmartTimedShopFromSave();
    }

    /// <summary>Only eggs and houses are asked for one by one. Some eggs are only sold while they lie on today's shelf.</summary>
    protected override ShopOffer? GetOffer(MatchObjectDefinition kind) =>
        Component_Plume_ShopMenu.GetCandidateShopItemDefinitions(ShopButtonID.EggShop).Find(it => it.PrefabName == kind.PrefabName && it.CanShowInShop())
        ?? Component_Plume_TimedShopMenu.GetOffers().Find(it => it.PrefabName == kind.PrefabName && !it.IsSoldOut)
        ?? Component_Plume_BuildMenu.GetOffers().Find(it => it.PrefabName == kind.PrefabName);

    /// <summary>
    /// Cargo that belongs to no build offer finds no definition and is passed over.
    /// </summary>
    protected internal override void OnUnloaded(DrawnObject thing, ShipCollectData cargo) => Component_Plume_BuildMenu.GetBuildItemDef(cargo.shopBuildMenuItemDefSaveId)?.TellSite(thing);

    protected override (string Header, string Body)? GetLootInfo(LootInfoType kind) => kind != LootInfoType.DUZO_MYSTERY_ITEM ? null
        : (Terms.Find("Dialogs/Smart_Timed_Shop_Duzo_Mystery_Item_Label"), Component_Plume_LootInfoButton.GetDuzoMysteryItemLootInfo());

    /// <summary>
    /// The first look also considers gifts; later ones only whether the purse is full.
    /// </summary>
    protected internal override void OnPennies(bool isFirstLook) =>
        Component_Plume_ShopButton.ShowMainPanelShopArrow(isMaxCoinOnly: !isFirstLook, Currencies.IsFull(CurrencyID.Emblems));

    protected internal override void OnDelivered(int billingId)
    {
        // The shop is refreshed before the callback runs, and no callback need be set.
        UberShopSystem.RefreshUberShop();
        UIPanel_PremiumShop.BillingSuccessCallback?.Invoke(billingId);
    }

    /// <summary>In a challenge there is no time for it.</summary>
    protected internal override void OnPlaceReady(LevelData place)
    {
        if (place.IsChallenge) Component_Plume_ShopButton.HiddenMainPanelShopArrow();
    }

    protected internal override void OnLeaving() => UberShopSystem.CleanUberShop();

    static void RestorePrices()
    {
        // Only offers under the home tag are restored, and only those on show now that ask for it.
        // An increment of 40 goes back to 0; offers sharing the tag get cheaper with it.
        foreach (var item in Component_Plume_ShopMenu.MenuItemDefinitionsPerTag.GetValueOrDefault("home", []))
            if (item.CanShowInShop() && item.PermaIncrementRestore) PermaCostIncManager.DeleteIncrementValue(item.PermaIncrementTag);
    }
}
