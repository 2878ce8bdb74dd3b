using System.Text.Json;

namespace Corvalis.Brambleton;

/// <summary>Reads what was stored as JSON.</summary>
public static class QVJson
{
    /// <returns>Nothing for a text that is damaged, which is reported.</returns>
    public static T? Deserialize<T>(string jsonText)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(jsonText);
        }
        catch (JsonException e)
        {
            EngineLog.Error($"Exception while deserialing data: {e}");
            return default;
        }
    }
}
