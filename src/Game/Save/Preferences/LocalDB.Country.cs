/*
 * Keeps the player's country in memory for the run. GetCountryName returns at once with what is
 * known so far and, while that is nothing, has ReqeustCountryName send a request; TakeCountry
 * stores the answer, so callers must ask again later to see it.
 */
using System.Text.Json;

namespace Corvalis.Brambleton;

public static partial class LocalDB
{
    const double CountryPatience = 3;

    static string? countryName;
    /// <summary>
    /// At MinValue no wait applies, so the next call asks at once.
    /// </summary>
    static double _countryAsked = double.MinValue;

    /// <summary>Where the player is, as far as somebody has told; asks if nobody has.</summary>
    public static string? GetCountryName()
    {
        ReqeustCountryName();
        return countryName;
    }

    public static void ReqeustCountryName()
    {
        if (!string.IsNullOrEmpty(countryName) || Clock.Uptime - _countryAsked < CountryPatience) return;
        _countryAsked = Clock.Uptime;
        OrrinCloud.Instance.RequestCountryCode(null, TakeCountry, requestTimeTimeoutSec);
    }

    static void TakeCountry(string? answer)
    {
        // Reset before the answer is read, so an empty or unreadable one can be followed by a new
        // request without waiting.
        _countryAsked = double.MinValue;
        if (string.IsNullOrEmpty(answer)) return;
        try
        {
            using var place = JsonDocument.Parse(answer);
            if (place.RootElement.TryGetProperty("country", out var country)) countryName = country.GetString();
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            EngineLog.Error($"parse country data error, data:::{answer}, error msg as follow:::\n{e.StackTrace}");
        }
    }
}
