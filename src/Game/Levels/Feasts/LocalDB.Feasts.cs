/*
 * Reads the current event and festival from Prefs at each access; text that names no theme gives
 * Undefine.
 */
namespace Corvalis.Brambleton;

/// <remarks>Which event and which festival the player takes part in.</remarks>
public static partial class LocalDB
{
    internal const string EventKey = "EvtLvId", FestivalKey = "FstLvId";

    public static EventLevelID curEventLevelId => ReadTheme(EventKey);

    public static FestivalLevelID curFestivalLevelId => FestivalOf(ReadTheme(FestivalKey));

    internal static EventLevelID ReadTheme(string key) => Enum.TryParse<EventLevelID>(Prefs.GetString(key), out var id) ? id : EventLevelID.Undefine;

    /// <summary>
    /// Converts by name because the numbers differ: Lover is 6 as an event, 3 as a festival.
    /// </summary>
    static FestivalLevelID FestivalOf(EventLevelID theme) => Enum.TryParse<FestivalLevelID>($"{theme}", out var id) ? id : FestivalLevelID.Undefine;
}
