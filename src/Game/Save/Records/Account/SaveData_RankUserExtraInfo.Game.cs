/*
 * Builds the card that other players see from the stored profile and the game's state. In a home
 * area, power, stars and wonders are taken live; elsewhere they come from the figures and the
 * "WonderItm" preference kept from home. Castles are looked up in the definitions in both cases.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>The player himself.</remarks>
public sealed partial class SaveData_RankUserExtraInfo
{
    public static SaveData_RankUserExtraInfo GetSaveDataObject()
    {
        // A missing profile gives null for name and picture, and 0 for sex.
        var profile = QVSaveLoad.Load<SaveData_UserModalPlayer>(QVSaveLoad.PROFILE);
        // Away from home, entry 0 is the power and entry 6 the stars, so at least seven entries
        // are needed there.
        int[] figures = LocalDB.GetHomeDataBeforeEnterLevel();
        return new()
        {
            campName = profile?.CampName,
            avatarUrl = profile?.ProfilePicUrl,
            sex = profile?.Sex ?? 0,
            elfPower = Game.InAHomeArea ? DrawnObject.TotalDragonPower : figures[0],
            homeStar = Game.InAHomeArea ? LevelDataManager.TotalStarsEarned : figures[6],
            maxUnlockedLevelIdx = LevelManager.TryGetUnLockMaxLevel(),
            playGameTime = LocalDB.GetUserPlayTime(),
            wonderItems = (Game.InAHomeArea ? CountWonders() : ReadWonders()) is { Count: > 0 } wonders ? wonders : null,
            castleItemNames = [.. Known(CategoryID.castle, static kind => kind.m_islandDiscoveryState).Select(static kind => kind.PrefabName)],
        };
    }

    /// <summary>
    /// A discovered wonder counts at least once: no object or a count of 0 gives 1, while 3 stays
    /// 3.
    /// </summary>
    static List<GoodsData> CountWonders() => [.. Known(CategoryID.Wonders, static kind => kind.m_discoveryState).Select(static kind =>
        new GoodsData(GoodsType.Item, kind.PrefabName, Math.Max(1, DrawnObject.GetDefObject(kind.PrefabName)?.Count ?? 0)))];

    /// <summary>Elsewhere, those count that stood at home when he left.</summary>
    static List<GoodsData> ReadWonders() => QVJson.TryRead<JsonNode>(Prefs.GetString("WonderItm", "[]")) is JsonArray array
        ? [.. array.Select(static it => GoodsData.ParseData(it as JsonObject)).OfType<GoodsData>()] : [];

    static IEnumerable<MatchObjectDefinition> Known(CategoryID category, Func<MatchObjectDefinition, DiscoveryItemStateID> stateOf) =>
        MatchObjectDefinition.Definitions.Values.OfType<MatchObjectDefinition>().Where(kind =>
            kind.Categories.Contains(category) && stateOf(kind) is DiscoveryItemStateID.JustDiscoveredAndUnlockable or DiscoveryItemStateID.Discovered);
}
