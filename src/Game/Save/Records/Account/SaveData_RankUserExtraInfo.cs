using System.Text.Json.Nodes;
using static Corvalis.Brambleton.SyncData_RankUserExtraInfo;

namespace Corvalis.Brambleton;

public static class SyncData_RankUserExtraInfo
{
    public enum Keys
    {
        CampName, ProfileUrl, Sex, ElfPower, HomeStar, MaxUnlockedLevelIdx, PlayTime, WonderItems, CastleItems,
    }
}

/// <summary>What others may see of a player: friends, and whoever stands beside him on the ranks.</summary>
public sealed partial class SaveData_RankUserExtraInfo : TextOnlyRecord<SaveData_RankUserExtraInfo>
{
    public string? campName;
    public string? avatarUrl;
    public int sex;
    public int elfPower;
    public int homeStar;
    public int maxUnlockedLevelIdx;

    /// <summary>In seconds.</summary>
    public int playGameTime;

    /// <summary>The wonders in his camp, and how many of each.</summary>
    public List<GoodsData>? wonderItems;

    public List<string>? castleItemNames = [];

    // What only the server knows.
    public string? friendTag = "";
    public int likeCount;
    public int friendCount;

    protected override RecordTable<SaveData_RankUserExtraInfo> Table => _table;

    static readonly FieldForm<List<GoodsData>?> _wonders = JsonText(static wonder => GoodsData.GetDataDic(wonder), static node => GoodsData.ParseData(node as JsonObject));
    static readonly FieldForm<List<string>?> _castles = JsonText(static name => JsonValue.Create(name), static node => node?.ToString());

    static readonly RecordTable<SaveData_RankUserExtraInfo> _table = new RecordTable<SaveData_RankUserExtraInfo>(format: 1)
        .Field(Keys.CampName, r => ref r.campName)
        .Field(Keys.ProfileUrl, r => ref r.avatarUrl)
        .Field(Keys.Sex, r => ref r.sex)
        .Field(Keys.ElfPower, r => ref r.elfPower)
        .Field(Keys.HomeStar, r => ref r.homeStar)
        .Field(Keys.MaxUnlockedLevelIdx, r => ref r.maxUnlockedLevelIdx)
        .Field(Keys.PlayTime, r => ref r.playGameTime)
        .Field(Keys.WonderItems, r => ref r.wonderItems, _wonders)
        .Field(Keys.CastleItems, r => ref r.castleItemNames, _castles);

    public override void Import(QVSyncObject tree)
    {
        base.Import(tree);
        ImportSocial(tree);
    }

    /// <summary>Takes over what the server adds, which may stand beside the record, too.</summary>
    public void ImportSocial(QVSyncObject tree)
    {
        if (tree.ContainsKey("tag")) friendTag = tree.GetString("tag");
        if (tree.ContainsKey("likes")) likeCount = tree.GetInt("likes");
        if (tree.ContainsKey("friendcount")) friendCount = tree.GetInt("friendcount");
    }

    /// <summary>The record, and beside it what else only the server would know.</summary>
    public JsonObject ExportWithSocial()
    {
        var card = JsonNode.Parse(QVSyncObject.Of(this).WriteToIntKeyJson())!.AsObject();
        (card["tag"], card["likes"], card["friendcount"]) = (friendTag, likeCount, friendCount);
        return card;
    }

    public bool CheckWonderDiscovered(string prefabName) => GetWonderItemCount(prefabName) > 0;

    public int GetWonderItemCount(string prefabName) => wonderItems?.Find(wonder => wonder.goodsName == prefabName && wonder.goodsCount > 0)?.goodsCount ?? 0;

    public bool CheckCastleDiscocered(string prefabName) => castleItemNames?.Contains(prefabName) ?? false;

    /// <summary>A list that stands in the text as a JSON document of its own. What doesn't fit into it is left out.</summary>
    static FieldForm<List<E>?> JsonText<E>(Func<E, JsonNode?> write, Func<JsonNode?, E?> read) where E : class => new("JSON text")
    {
        ToText = (text, list) => text.Write(list is null ? null : new JsonArray([.. list.Select(write)]).ToJsonString()),
        FromTree = value => JsonNode.Parse((string)value) is JsonArray { Count: > 0 } array ? [.. array.Select(read).OfType<E>()] : [],
        ToBinary = static (_, _) => { },
        FromBinary = static _ => null,
    };
}
