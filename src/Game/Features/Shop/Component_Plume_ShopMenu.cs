namespace Corvalis.Brambleton;

/// <summary>Eggs and cases: what the shop sells of them in this place, and how much of it is new.</summary>
public static class Component_Plume_ShopMenu
{
    const string FreeChestString = "FreeChest";
    const string HomeTagString = "home";
    const string TutorialTag = "shop_tutorial";

    /// <summary>Pluck above which a case comes for nothing now and then.</summary>
    const int PowerForFreeChest = 6;

    public static Dictionary<string, List<ShopMenu_ItemDefinition>> MenuItemDefinitionsPerTag { get; private set; } = [];

    /// <summary>Whether there are cases to see. Nobody sells them while a challenge is celebrated.</summary>
    public static bool IsShopActive
    {
        get => field && Game.CurrentLevel is not { Data.IsChallenge: true, LevelComplete: true };
        private set;
    }

    public static bool IsEggShopActive { get; private set; }

    public static int ChestShopCanAffordCount { get; private set; }

    public static int ChestShopReadyToUnlockCount { get; private set; }

    public static int EggShopCanAffordCount { get; private set; }

    public static int EggShopReadyToUnlockCount { get; private set; }

    /// <summary>Cases that can be had again during the leaves' season.</summary>
    public static int ChestMapleLeafFreeCount => FogMap.IsLeafFogGone
        ? 0
        : GetCandidateShopItemDefinitions(ShopButtonID.ChestShop).Count(static it => it.Interval > 0 && it.Unlocked && !it.IsSoldOut);

    /// <summary>Gifts that wait among the dew.</summary>
    public static int PremiumTipsCount => MonthlyPack.All.Count(static it => it.Call != "");

    /// <summary>What a tab may sell in this level.</summary>
    public static List<ShopMenu_ItemDefinition> GetCandidateShopItemDefinitions(ShopButtonID shopButton) =>
    [
        .. TagsOfThisPlace(shopButton).SelectMany(static tag => MenuItemDefinitionsPerTag.GetValueOrDefault(tag, [])).Distinct()
            .Where(it => shopButton switch
            {
                ShopButtonID.EggShop => it.ShowInShopMenu_Eggs,
                ShopButtonID.ChestShop => it.ShowInShopMenu_Chest,
                _ => true,
            }),
    ];

    public static List<ShopMenu_ItemDefinition> GetOffers(ShopButtonID shopButton) =>
        ShopOffer.Sort(GetCandidateShopItemDefinitions(shopButton).Where(static it => it.CanShowInShop()));

    /// <returns>Of those that are still locked, the one for which the fewest stars are missing; null when there is none.</returns>
    public static ShopMenu_ItemDefinition? GetNextUnlockableItemFromCandidateList(IEnumerable<ShopMenu_ItemDefinition> candidates) =>
        candidates.Where(static it => !it.Unlocked).MinBy(static it => it.UnlockIn);

    public static void RefreshShopCountButtonAndPips()
    {
        if (!Game.InLevelOrHome) return;
        (IsShopActive, ChestShopReadyToUnlockCount, ChestShopCanAffordCount) = Count(ShopButtonID.ChestShop);
        (IsEggShopActive, EggShopReadyToUnlockCount, EggShopCanAffordCount) = Count(ShopButtonID.EggShop);
        CommonUISystem.RefreshUberShop();
    }

    static (bool IsActive, int Ready, int Affordable) Count(ShopButtonID shopButton)
    {
        var offers = GetOffers(shopButton).FindAll(static it => !it.Locked);
        return (offers.Count > 0, offers.Count(static it => it.ReadyToUnlock),
            offers.Count(static it => !it.ReadyToUnlock && Currencies.CanAfford(it.CurrencyType, it.GetCurrentCost())));
    }

    static IEnumerable<string> TagsOfThisPlace(ShopButtonID shopButton)
    {
        bool isLesson = Game.InAHomeArea ? ChallengeLevelController.IsShopTutorialRunning : Game.CurrentLevelID == Consts.LEVEL_START_4_CHALLENGE;
        if (isLesson) yield return TutorialTag;
        if (Game.CurrentLevel?.Data.ShopTags is not { Length: > 0 } own) yield break;
        if (!Game.InAHomeArea)
        {
            foreach (string tag in own) yield return tag;
            yield break;
        }
        yield return HomeTagString;
        if (shopButton != ShopButtonID.ChestShop) yield break;
        if (Feature.Season is { } season && own.Contains(season)) yield return season;
        if (DrawnObject.TotalDragonPower > PowerForFreeChest) yield return FreeChestString;
    }
}
