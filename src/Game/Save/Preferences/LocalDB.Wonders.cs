using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>The wonders of the home camp, for those who ask while the player is somewhere else.</remarks>
public static partial class LocalDB
{
    internal const string WonderItems = "WonderItm";

    const string WondersInHome = "HomeWonders";

    /// <summary>How many there were of each when the player left. The game may have ended since.</summary>
    public static IReadOnlyDictionary<string, int> AllWondersInHomeDict
    {
        get => QVJson.TryRead<Dictionary<string, int>>(Prefs.GetString(WondersInHome, "{}")) ?? [];
        private set => Prefs.SetString(WondersInHome, JsonSerializer.Serialize(value));
    }

    static IEnumerable<MatchObjectDefinition> Wonders =>
        MatchObjectDefinition.Definitions.Values.OfType<MatchObjectDefinition>().Where(static kind => kind.HasCategory(CategoryID.Wonders));

    /// <summary>To be called at home, before the player leaves.</summary>
    public static void UpdateHomeWondersBeforeEnterLevel()
    {
        AllWondersInHomeDict = CountWonders();
        UpdateWonderItemJsonData();
    }

    /// <summary>How many there are of each: on the board, in parcels, and on ships.</summary>
    public static IReadOnlyDictionary<string, int> CountWonders()
    {
        if (!Game.InAHomeArea) return AllWondersInHomeDict;
        var packed = GoodsShipManager.GetPerfabNameFromGoodsShip()
            .Concat(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs).SelectMany(static parcel => parcel.CustomLootBundle.GetAllListPrefabNames())).CountBy(static name => name).ToDictionary();
        return Wonders.Select(kind => (Name: kind.PrefabName, Count: CountAwake(kind.PrefabName) + packed.GetValueOrDefault(kind.PrefabName)))
            .Where(static it => it.Count > 0).ToDictionary(static it => it.Name, static it => it.Count);
    }

    /// <summary>Those that he knows, for his friends to see.</summary>
    static void UpdateWonderItemJsonData() => Prefs.SetString(WonderItems, new JsonArray([.. Wonders
        .Where(static kind => kind.m_discoveryState is DiscoveryItemStateID.JustDiscoveredAndUnlockable or DiscoveryItemStateID.Discovered)
        .Select(static kind => GoodsData.GetDataDic(new(GoodsType.Item, kind.PrefabName, Math.Max(1, DrawnObject.GetDefObject(kind.PrefabName)?.Count ?? 0))))]).ToJsonString());

    static int CountAwake(string kind) => DrawnObject.GetDefObject(kind)?.Count(static it => !it.Dead && !it.InFog) ?? 0;
}
