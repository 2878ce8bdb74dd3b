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

    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        PermaCostIncManager.InitFromSaveData(saved?.m_permaCostIncs ?? new());
        Component_Plume_TimedShopMenu.smartTimedShopIds = [];
    }

    protected override void OnSaving(SaveData_PlayerData record) => record.m_permaCostIncs = PermaCostIncManager.GetSaveDataObject();

    protected internal override void OnDay(bool isNew)
    {
        if (isNew) RestorePrices();
    }

    protected internal override void OnLeaving() => UberShopSystem.CleanUberShop();

    static void RestorePrices()
    {
        foreach (var item in Component_Plume_ShopMenu.MenuItemDefinitionsPerTag.GetValueOrDefault("home", []))
            if (item.CanShowInShop() && item.PermaIncrementRestore) PermaCostIncManager.DeleteIncrementValue(item.PermaIncrementTag);
    }
}
