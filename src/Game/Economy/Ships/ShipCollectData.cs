using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>One thing on board of a ship.</summary>
public sealed class ShipCollectData
{
    [JsonPropertyName("1")] public string? prefabName { get; set; }

    /// <summary>The offer of the build menu that it comes from.</summary>
    [JsonPropertyName("2")] public string? shopBuildMenuItemDefSaveId { get; set; }

    [JsonPropertyName("3")] public bool onTapCostPaid { get; set; }

    /// <summary>So many of a kind, each as a thing of its own.</summary>
    public static IEnumerable<ShipCollectData> Many(string prefabName, int count) =>
        Enumerable.Range(0, Math.Max(0, count)).Select(_ => new ShipCollectData { prefabName = prefabName });
}
