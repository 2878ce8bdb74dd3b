namespace Corvalis.Brambleton;

/// <remarks>The island has other things every few hours.</remarks>
public static partial class UberShopSystem
{
    /// <summary>Preferences: which templates it sells, and since when.</summary>
    public const string IslandItems = "IUS_SGI", IslandItemsSince = "IUS_LRT";

    const int HoursOfSelection = 6, MostCastles = 3;

    /// <summary>Until other things come.</summary>
    public static TimeSpan NextBoat
    {
        get
        {
            var left = (DateForm.Second.Read(Prefs.GetString(IslandItemsSince)) ?? default).AddHours(HoursOfSelection) - LocalDB.GetServerSecTimeByZone();
            return left > TimeSpan.Zero ? left : TimeSpan.Zero;
        }
    }

    /// <summary>The boat comes while he looks at the shop.</summary>
    public static void Unload()
    {
        UpdateIslandItemsShop();
        RefreshUberShop();
    }

    /// <summary>Chooses what the island sells for some hours.</summary>
    public static void UpdateIslandItemsShop()
    {
        if (!Game.InDemonIsland) return;
        var now = LocalDB.GetServerSecTimeByZone();
        bool isFresh = Prefs.GetString(IslandItems) != ""
            && DateForm.Second.Read(Prefs.GetString(IslandItemsSince)) is { } since
            && (now - since).Duration() < TimeSpan.FromHours(HoursOfSelection); // also if the clock was ahead
        if (!isFresh) Select(now);
    }

    /// <summary>A house of each group for the castle that he builds next, and houses that his other castles can still grow by.</summary>
    static void Select(DateTime now)
    {
        var castles = DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.castle);
        var growing = castles.FindAll(static it => it.IsUpLevel);
        HashSet<string> names = [];
        foreach (var group in Component_Plume_BuildMenu.ConflictGroupTags)
        {
            var next = group.FirstOrDefault(static it => MatchObjectDefinition.GetDefinition(it.TargetCastleName)?.m_islandDiscoveryState == DiscoveryItemStateID.Undiscovered);
            var others = growing.Count > 0 ? growing : castles;
            if (next is not null) names.Add(next.PrefabName);
            else if (others.Count > 0) names.Add(HouseOf(others.Random()));
        }
        Globals.s_randomNumberGenerator.Shuffle(growing);
        names.UnionWith(growing.Take(MostCastles).Select(HouseOf));

        Deal.Close(() =>
        {
            Prefs.SetString(IslandItems, string.Join(',', names));
            DateForm.Second.Store(IslandItemsSince, now);
            var cases = Component_Plume_ShopMenu.GetCandidateShopItemDefinitions(ShopButtonID.ChestShop).Select(static it => it.PrefabName);
            foreach (string name in names.Concat(cases)) ShopSaveManager.SetPurchased(name, 0);
        });
    }

    /// <summary>Nobody sells a castle.</summary>
    static string HouseOf(DrawnObject castle) => castle.Definition.PrefabName.Replace("_Max", "_6");
}
