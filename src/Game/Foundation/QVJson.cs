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

    /// <returns>Null for a text that can't be read, which is for the caller to judge.</returns>
    public static T? TryRead<T>(string text) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
