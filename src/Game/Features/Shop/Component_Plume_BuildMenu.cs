namespace Corvalis.Brambleton;

/// <summary>What can be built at home and on the island.</summary>
public static class Component_Plume_BuildMenu
{
    /// <summary>All that is ever sold, in the order of the sheet.</summary>
    public static List<BuildMenu_ItemDefinition> MenuItemDefinitions { get; internal set; } = [];

    /// <summary>Whether there is anything to see.</summary>
    public static bool IsBuildShopActive { get; private set; }

    public static int BuildShopCanAffordCount { get; private set; }

    public static int BuildShopReadyToUnlockCount { get; private set; }

    /// <summary>Of the island's own things it sells one of each group at a time.</summary>
    public static IEnumerable<IGrouping<string, BuildMenu_ItemDefinition>> ConflictGroupTags =>
        MenuItemDefinitions.Where(static it => it.IsIsland && it.ConflictGroupTag != "").GroupBy(static it => it.ConflictGroupTag);

    static IEnumerable<BuildMenu_ItemDefinition> OfThisPlace => MenuItemDefinitions.Where(
        static it => (Game.InAHomeArea && it.ShowInHomeMenu) || (Game.InDemonIsland && it.ShowInIslandMenu));

    public static List<BuildMenu_ItemDefinition> GetOffers() => ShopOffer.Sort(Game.InDemonIsland ? SoldOnIsland() : OfThisPlace);

    /// <returns>Null when there is none.</returns>
    public static BuildMenu_ItemDefinition? GetBuildItemDef(string? saveId) =>
        string.IsNullOrEmpty(saveId) ? null : MenuItemDefinitions.Find(it => it.SaveID == saveId);

    /// <summary>Everybody who could build is building.</summary>
    public static void ShowNoBuilders() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Message("Script/Dialog_NoBuilders_Title", "Script/Dialog_NoBuilders_Body"));

    public static void RefreshBuildCountButtonAndPips()
    {
        if (!Game.InLevelOrHome) return;
        var offers = OfThisPlace.Where(static it => !it.Locked).ToList();
        BuildShopReadyToUnlockCount = offers.Count(static it => it.ReadyToUnlock);
        BuildShopCanAffordCount = offers.Count(static it => !it.ReadyToUnlock && Currencies.CanAfford(it.CurrencyType, it.GetCurrentCost()));
        IsBuildShopActive = offers.Count > 0 && (!UI_TutorManager.IsPending(TutorStep.Tip_AllAsleep) || LevelDataManager.WasWon(LevelManager.FormOf(Consts.LEVEL_START_4))); // whoever has won that before the shop opens needn't wait for a nap
        CommonUISystem.RefreshUberShop();
    }

    /// <summary>What the island has chosen for these hours.</summary>
    static IEnumerable<BuildMenu_ItemDefinition> SoldOnIsland()
    {
        foreach (string name in Prefs.GetString(UberShopSystem.IslandItems).Split(',', StringSplitOptions.RemoveEmptyEntries))
            if (MenuItemDefinitions.Find(it => it.PrefabName == name) is { } found) yield return found;
            else EngineLog.Notice($"Find ERROR item Null > {name}");
    }
}
