using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>When adverts of one kind may come: as it was built, or as the publisher has set it from afar. What he leaves out stays as it was.</summary>
sealed class AdvertRule<T>(string configKey, T built) where T : AdvertSettings
{
    const int ShortestSetting = 10;

    /// <summary>Read once in a run.</summary>
    public T Settings => field ??= Read();

    /// <summary>Whoever has paid for anything sees no advert that he didn't ask for.</summary>
    public bool CanInterrupt => Settings.Show && !LocalDB.GetFlag("AdRemoved");

    T Read()
    {
        string? text = VantorSdk.GetRemoteConfigString(configKey);
        if (text is not { Length: >= ShortestSetting }) return built;
        try
        {
            using var changed = JsonDocument.Parse(text);
            var settings = JsonSerializer.SerializeToNode(built, DataAsset.Form)!.AsObject();
            foreach (var value in changed.RootElement.EnumerateObject())
                if (FindKey(settings, value.Name) is { } key) settings[key] = JsonNode.Parse(value.Value.GetRawText());
            return settings.Deserialize<T>(DataAsset.Form) ?? built;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            EngineLog.Error($"{configKey}, Parse Data Error, jsonStr as follow:::\n{text}\nerror as follow:::\n{e.Message}");
            return built;
        }
    }

    static string? FindKey(JsonObject settings, string name) =>
        settings.Select(static entry => entry.Key).FirstOrDefault(key => key.Equals(name, StringComparison.OrdinalIgnoreCase));
}

record AdvertSettings(bool Show);

/// <summary>How many there are still today. It is filled again when a day begins.</summary>
/// <param name="times">Asked when it is needed, since the publisher may have another number.</param>
/// <param name="lastTaken">Where it says when one was taken last. Then it is filled when that day is over.</param>
sealed class DailyBudget(string key, Func<int> times, string? lastTaken = null)
{
    /// <summary>Days are counted by the logins on them.</summary>
    int _lastDay = -1;

    bool IsNewDay => lastTaken is null
        ? LocalDB.isNewDay
        : !long.TryParse(Prefs.GetString(lastTaken), CultureInfo.InvariantCulture, out long time) || time <= 0 || !Globals.IsToday(DateTime.FromFileTime(time));

    public int Left
    {
        get
        {
            int day = LocalDB.GetLoginDayCount();
            if (day != _lastDay && IsNewDay) Prefs.SetInt(key, times());
            _lastDay = day;
            return Prefs.GetInt(key, times());
        }
    }

    /// <returns>False if there is none left.</returns>
    public bool TryTake()
    {
        int left = Left;
        if (left <= 0) return false;
        Prefs.SetInt(key, left - 1);
        if (lastTaken is not null) Prefs.SetString(lastTaken, $"{Clock.LocalDate.ToFileTime()}");
        return true;
    }
}
