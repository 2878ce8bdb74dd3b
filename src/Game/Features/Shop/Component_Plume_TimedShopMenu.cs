namespace Corvalis.Brambleton;

/// <summary>Today's shelf: one offer of each price, and a fourth one for whoever has bought up the first three.</summary>
public static class Component_Plume_TimedShopMenu
{
    const int MysteryPlace = 3;

    public static List<TimedShopMenu_ItemDefinition> Slot1MenuItemDefinitions { get; private set; } = [];
    public static List<TimedShopMenu_ItemDefinition> Slot2MenuItemDefinitions { get; private set; } = [];
    public static List<TimedShopMenu_ItemDefinition> Slot3MenuItemDefinitions { get; private set; } = [];
    public static List<TimedShopMenu_ItemDefinition> SlotMysteryMenuItemDefinitions { get; private set; } = [];

    /// <summary>What lies on it now, from the first place to the last.</summary>
    public static List<TimedShopMenu_ItemDefinition> smartTimedShopIds { get; set; } = [];

    /// <summary>Everybody knows that it is new each day.</summary>
    public static int TimedShopNewItemCount => 0;

    static List<TimedShopMenu_ItemDefinition>[] Places =>
        [Slot1MenuItemDefinitions, Slot2MenuItemDefinitions, Slot3MenuItemDefinitions, SlotMysteryMenuItemDefinitions];

    public static void TakeOffers(List<TimedShopMenu_ItemDefinition> offers)
    {
        Slot1MenuItemDefinitions = In("1");
        Slot2MenuItemDefinitions = In("2");
        Slot3MenuItemDefinitions = In("3");
        SlotMysteryMenuItemDefinitions = In("Mystery");

        List<TimedShopMenu_ItemDefinition> In(string slot) => offers.FindAll(it => it.Slot == slot);
    }

    /// <summary>A new day has come.</summary>
    public static void GenerateItemsForSmartTimedShop()
    {
        smartTimedShopIds = [];
        ShopSaveManager.SmartTimedShopEntries.Clear();
        foreach (var place in Places)
        {
            if (GetRandomlyChosenItem(place) is not { } item) continue;
            item.Draw();
            smartTimedShopIds.Add(item);
            ShopSaveManager.SmartTimedShopEntries.Add(
                new() { m_timedShopId = item.TimedShopId, m_prefabId = item.PrefabName, m_saleLimit = item.SaleLimit });
        }
        RefreshCountButtonAndPips();
        QVSaveLoad.SavePlayerData();
    }

    /// <summary>The day isn't over: the same things are still there.</summary>
    public static void LoadItemsForSmartTimedShopFromSave()
    {
        smartTimedShopIds = [];
        var entries = ShopSaveManager.SmartTimedShopEntries;
        if (entries.Count == 0)
        {
            GenerateItemsForSmartTimedShop();
            return;
        }
        var offers = Places.SelectMany(static place => place).ToList();
        foreach (var entry in entries)
        {
            if (offers.Find(it => it.TimedShopId == entry.m_timedShopId) is not { } item) continue;
            (item.PrefabName, item.SaleLimit) = (entry.m_prefabId ?? "", entry.m_saleLimit);
            smartTimedShopIds.Add(item);
        }
        RefreshCountButtonAndPips();
    }

    public static bool IsMysteryItemUnlocked() =>
        smartTimedShopIds.Count >= MysteryPlace && smartTimedShopIds.Take(MysteryPlace).All(static it => it.IsSoldOut);

    /// <summary>What is sold now. The fourth offer waits under its cloth.</summary>
    public static List<ShopOffer> GetOffers() =>
        Game.InAHomeArea ? [.. smartTimedShopIds.Take(IsMysteryItemUnlocked() ? MysteryPlace + 1 : MysteryPlace)] : [];

    /// <summary>What is still under its cloth; null when it isn't.</summary>
    public static TimedShopMenu_ItemDefinition? GetMystery() =>
        Game.InAHomeArea && !IsMysteryItemUnlocked() ? smartTimedShopIds.ElementAtOrDefault(MysteryPlace) : null;

    public static void RefreshCountButtonAndPips()
    {
        CommonUISystem.RefreshUberShop();
        UI_DailySale.RefreshItemsStats();
    }

    /// <returns>Null when there is nothing for this player.</returns>
    static TimedShopMenu_ItemDefinition? GetRandomlyChosenItem(List<TimedShopMenu_ItemDefinition> place)
    {
        var bag = new ChanceBag<TimedShopMenu_ItemDefinition>();
        foreach (var item in place)
            if (item.IsOfUse && item.RequireDiscoveryOf is not { m_discoveryState: DiscoveryItemStateID.Undiscovered }) bag.Add(item, item.Weight);
        return bag.Random();
    }
}
