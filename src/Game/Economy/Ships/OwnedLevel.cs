using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>What a ship still has on board for one level, in the order in which it is unloaded.</summary>
public sealed partial class OwnedLevel
{
    [JsonPropertyName("1")] public string? levelId { get; set; }

    /// <summary>Whether the ship lies in that level already.</summary>
    [JsonIgnore] public bool generated { get; set; }

    [JsonPropertyName("3")] public List<ShipCollectData> dataList { get; set; } = [];

    [JsonPropertyName("2"), JsonInclude]
    string Generated
    {
        get => generated ? "1" : "0";
        set => generated = value == "1";
    }
}
