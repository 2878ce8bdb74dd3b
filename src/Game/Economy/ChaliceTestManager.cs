/*
 * Serves energy numbers from the game's own tables and from the defaults that callers pass in.
 * Beside that it keeps a blob of experiment data: SetChaliceData writes its raw JSON to Prefs and
 * drops the cached object, and GetChaliceData parses it again when somebody asks.
 */
using System.Text.Json;

namespace Corvalis.Brambleton;

/// <summary>Answers all questions about the tuning of energy.</summary>
public static class ChaliceTestManager
{
    const string Key = "sttg/chalicedata";
    const int MoreForNewPlayers = 8;

    static ChaliceTestData? chaliceDataCached;

    /// <summary>
    /// Without an entry for energy this is 0, and a new player then starts with the 8 extra alone.
    /// </summary>
    public static int GetChaliceCap() => Globals.CurrencyBaseStorageAmounts.GetValueOrDefault(CurrencyID.Energy);

    /// <summary>A new player begins with more than fits.</summary>
    public static int GetChaliceStartingCount() => GetChaliceCap() + MoreForNewPlayers;

    public static int GetChaliceRefreshDurationInSeconds(int defaultDuration) => defaultDuration;

    public static int GetChaliceCostForLevel(string levelId, int defaultCost) => defaultCost;

    /// <summary>
    /// A null result isn't remembered, so Prefs is read again on each call until its text yields an
    /// object.
    /// </summary>
    public static ChaliceTestData? GetChaliceData() => chaliceDataCached ??= Deserialize(Prefs.GetString(Key));

    public static bool HasChaliceData() => GetChaliceData() is not null;

    public static void SetChaliceData(JsonElement abDatumValue)
    {
        if (abDatumValue.ValueKind != JsonValueKind.Object)
        {
            EngineLog.Notice("[CHALICE] Invalid chalice data received from ab test");
            return;
        }
        // Only the outer kind was checked. A field of the wrong type shows up later, when
        // Deserialize logs it and returns null.
        Prefs.SetString(Key, abDatumValue.GetRawText());
        chaliceDataCached = null;
    }

    static ChaliceTestData? Deserialize(string text)
    {
        if (text == "") return null;
        try
        {
            return JsonSerializer.Deserialize<ChaliceTestData>(text);
        }
        catch (JsonException exception)
        {
            EngineLog.Error($"[CHALICE] Exception while deserialing chalice data: {exception}");
            return null;
        }
    }
}
