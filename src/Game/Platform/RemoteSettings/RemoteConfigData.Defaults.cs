using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>What features want for themselves, as long as nobody says otherwise.</remarks>
public static partial class RemoteConfigData
{
    /// <summary>The resource that holds it.</summary>
    public const string Defaults = "Data/Remote";

    static JsonNode? _defaults;

    public static JsonNode? DefaultOf(RemoteConfigKey key) => (_defaults ??= JsonNode.Parse(Resources.Text(Defaults) ?? "{}"))?[$"{key}"];
}
