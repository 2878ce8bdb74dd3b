namespace Corvalis.Brambleton;

/// <remarks>The island has other things every few hours.</remarks>
public static partial class UberShopSystem
{
    /// <summary>Preferences: which templates it sells, and since when.</summary>
    public const string IslandItems = "IUS_SGI", IslandItemsSince = "IUS_LRT";

    const int HoursOfSelection = 6, HighestCastle = 4, MostCastles = 3;

    /// <summary>Whether it was looked at in this run.</summary>
    public static bool IslandDataUpdate { get; private set; }

    /// <summary>Another save may have taken the place of this one.</summary>
    public static void ResetDataInitState() => IslandDataUpdate = false;

    /// <summary>Chooses what the island sells for some hours.</summary>
    public static void UpdateIslandItemsShop(bool force)
    {
        if (!Game.InDemonIsland || (IslandDataUpdate && !force)) return;
        var now = LocalDB.GetServerSecTimeByZone();
        bool isFresh = Prefs.GetString(IslandItems) != ""
            && DateForm.Second.Read(Prefs.GetString(IslandItemsSince)) is { } since
            && (now - since).Duration() <= TimeSpan.FromHours(HoursOfSelection); // also if the clock was ahead
        if (!isFresh) Select(now);
        IslandDataUpdate = true;
    }

    /// <summary>One of each group that he hasn't found yet, and some of his smaller castles.</summary>
    static void Select(DateTime now)
    {
        var castles = DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.castle);
        var small = castles.FindAll(static it => it.Definition.ItemLevel <= HighestCastle);
        List<string> names = [];
        foreach (var group in Component_Plume_BuildMenu.ConflictGroupTags)
        {
            string? name = group.FirstOrDefault(static it => MatchObjectDefinition.GetDefinition(it.TargetCastleName)?.m_islandDiscoveryState == DiscoveryItemStateID.Undiscovered)?.PrefabName;
            var others = small.Count > 0 ? small : castles;
            name ??= others.Count > 0 ? others.Random().Definition.PrefabName : null;
            if (name is not null) names.Add(name);
        }
        Globals.s_randomNumberGenerator.Shuffle(small);
        names.AddRange(small.Take(MostCastles).Select(static it => it.Definition.PrefabName.Replace("_Max", "_6")));

        Deal.Close(() =>
        {
            Prefs.SetString(IslandItems, string.Join(',', names));
            DateForm.Second.Store(IslandItemsSince, now);
            var cases = Component_Plume_ShopMenu.GetCandidateShopItemDefinitions(ShopButtonID.ChestShop).Select(static it => it.PrefabName);
            foreach (string name in names.Concat(cases)) ShopSaveManager.SetPurchased(name, 0);
        });
    }
}
