using System.Globalization;
using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>What time it is, and where the player lives.</remarks>
public sealed partial class OrrinCloud
{
    const int TimeServers = 3;
    const int LongestPlainAnswer = 20;
    const string NoTime = "-1";

    /// <summary>Below 0 until somebody asks; then it moves on with each failure.</summary>
    int timeServerIdx = -1;

    /// <summary>Answers with the seconds since 1970, or "-1". Whoever fails isn't asked again before the others.</summary>
    public void RequestSmartServerTime(Action<string>? listener, int timeoutSecond = 10)
    {
        if (timeServerIdx < 0) timeServerIdx = Globals.RandomInt(0, TimeServers - 1);
        string url = timeServerIdx switch
        {
            0 => PublisherSettings.FirstTimeServer + "/api/timezone/etc/utc",
            1 => PublisherSettings.SecondTimeServer + "/api/Time/current/zone?timeZone=UTC",
            _ => GetUrlNormal(RequestCommand.GetServerTime),
        };
        OrrinHttpHelper.Instance.MakeRequest(url, answer => listener?.Invoke(ReadTime(answer) ?? TryNextServer()), timeoutSecond: timeoutSecond);
    }

    public void RequestServerSecTime(Action<string?> listener, int timeoutSecond = 10) => Ask(RequestCommand.GetServerTime, listener, timeoutSecond);

    public void RequestServerPDTSecTime(Action<string?> listener, int timeoutSecond = 5) => Ask(RequestCommand.GetServerPDTTime, listener, timeoutSecond);

    /// <summary>Answers with a JSON text that has a "country". This machine knows it: nobody else is told the player's address.</summary>
    public void RequestCountryCode(string? ipStr, Action<string?> listener, int timeoutSecond = 10) =>
        OrrinHttpHelper.Instance.MakeRequest("/json/" + ipStr, listener, timeoutSecond: timeoutSecond);

    string TryNextServer()
    {
        timeServerIdx = (timeServerIdx + 1) % TimeServers;
        return NoTime;
    }

    /// <returns>Null if the answer tells no time.</returns>
    static string? ReadTime(string? answer)
    {
        if (string.IsNullOrEmpty(answer)) return null;
        if (answer.Length <= LongestPlainAnswer) return answer;
        try
        {
            using var json = JsonDocument.Parse(answer);
            if (json.RootElement.TryGetProperty("datetime", out var local)) return ReadDate(local, DateTimeStyles.AssumeLocal);
            return json.RootElement.TryGetProperty("dateTime", out var universal) ? ReadDate(universal, DateTimeStyles.AssumeUniversal) : null;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            EngineLog.Error($"RequestSwaggerTime:::parse data error, data:::{answer}\nmsg as follow:::\n{e.Message}\nstack trace as follow:::\n{e.StackTrace}");
            return null;
        }
    }

    /// <param name="unlessTold">What a date without an offset means.</param>
    static string? ReadDate(JsonElement date, DateTimeStyles unlessTold) =>
        DateTimeOffset.TryParse(date.GetString(), CultureInfo.InvariantCulture, unlessTold, out var time)
            ? time.ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture)
            : null;
}
