using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>What a ship still has on board for one level, in the order in which it is unloaded.</summary>
public sealed class OwnedLevel
{
    [JsonPropertyName("1")] public string? levelId { get; set; }

    /// <summary>Whether the ship lies in that level already.</summary>
    [JsonIgnore] public bool generated { get; set; }

    [JsonPropertyName("3"), AllowNull] public List<ShipCollectData> dataList { get; set => field = value ?? []; } = [];

    [JsonPropertyName("2"), JsonInclude]
    string Generated
    {
        get => generated ? "1" : "0";
        set => generated = value == "1";
    }

    [JsonIgnore] public bool HasData => dataList.Count > 0;

    public ShipCollectData? GetFirstData() => HasData ? dataList[0] : null;

    public void PutAlikeTogether() => dataList = [.. dataList.GroupBy(static it => it.prefabName).SelectMany(static alike => alike)];

    public ShipCollectData? PopFirstData()
    {
        var first = GetFirstData();
        if (HasData) dataList.RemoveAt(0);
        return first;
    }
}
