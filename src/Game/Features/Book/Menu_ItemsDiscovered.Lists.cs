/*
 * Holds the discoveries of home, island, events and festivals, and stores those of events and
 * festivals in Prefs. Home and island lists hold definitions and grow through Add, which also
 * refreshes the book's button. The other four hold names; changing one stores nothing until its
 * Save method is called, and its Load method replaces the list with what was stored.
 */
namespace Corvalis.Brambleton;

/// <remarks>What was found for the first time waits in the book to be looked up. Home and island keep it with the kinds; events and festivals
/// keep lists of their own, which end with them.</remarks>
public sealed partial class Menu_ItemsDiscovered
{
    public static List<MatchObjectDefinition> NewDiscoveryList = [];
    public static List<MatchObjectDefinition> NewIslandDiscoveryList = [];

    /// <summary>By the names of their templates, as are the three below.</summary>
    public static List<string> NewEventDiscoveryList = [];
    public static List<string> EventDiscoveryList = [];
    public static List<string> NewFestivalDiscoveryList = [];
    public static List<string> FestivalDiscoveryList = [];

    public static void AddToNewDiscoveryList(MatchObjectDefinition definition) => Add(definition, NewDiscoveryList, "discovery list");

    public static void AddToNewIslandDiscoveryList(MatchObjectDefinition definition) => Add(definition, NewIslandDiscoveryList, "island discovery list");

    public static void SaveNewEventDiscoveryList() => Save(Consts.E_NewDiscovery, NewEventDiscoveryList);

    public static void SaveEventDiscoveryList() => Save(Consts.E_Discovery, EventDiscoveryList);

    public static void SaveNewFestivalDiscoveryList() => Save(Consts.F_NewDiscovery, NewFestivalDiscoveryList);

    public static void SaveFestivalDiscoveryList() => Save(Consts.F_Discovery, FestivalDiscoveryList);

    public static void LoadNewEventDiscoveryList() => Load(Consts.E_NewDiscovery, ref NewEventDiscoveryList);

    public static void LoadEventDiscoveryList() => Load(Consts.E_Discovery, ref EventDiscoveryList);

    public static void LoadNewFestivalDiscoveryList() => Load(Consts.F_NewDiscovery, ref NewFestivalDiscoveryList);

    public static void LoadFestivalDiscoveryList() => Load(Consts.F_Discovery, ref FestivalDiscoveryList);

    /// <summary>The next event begins with an empty book.</summary>
    public static void ResetEventDiscoveryList()
    {
        (NewEventDiscoveryList, EventDiscoveryList) = ([], []);
        // The stored names have to go with the lists, or the next load would bring them back.
        Prefs.DeleteKey(Consts.E_NewDiscovery);
        Prefs.DeleteKey(Consts.E_Discovery);
    }

    public static void ResetFestivalDiscoveryList()
    {
        (NewFestivalDiscoveryList, FestivalDiscoveryList) = ([], []);
        Prefs.DeleteKey(Consts.F_NewDiscovery);
        Prefs.DeleteKey(Consts.F_Discovery);
    }

    /// <summary>
    /// A definition without a chain is logged and left out, and the button isn't refreshed.
    /// Duplicates aren't looked for: a definition added twice stands there twice.
    /// </summary>
    static void Add(MatchObjectDefinition definition, List<MatchObjectDefinition> list, string name)
    {
        if (!definition.HasChain)
        {
            EngineLog.Error($"Tried to add item to {name} without a chain: prefab={definition.PrefabName}");
            return;
        }
        list.Add(definition);
        // Comes after the list has grown, so that the button can take the new entry into account.
        UI_Discovery_new_Btn.Refresh();
    }

    /// <summary>
    /// Names must not contain a comma, since Load splits there: A and B are stored as A,B. An empty
    /// list becomes an empty text, which Load turns back into an empty list.
    /// </summary>
    static void Save(string key, List<string> names) => Prefs.SetString(key, string.Join(',', names));

    /// <summary>
    /// Takes the field by ref because it puts a new list there; whoever holds the old one doesn't
    /// see the change. Without a stored key the list stays as it is.
    /// </summary>
    static void Load(string key, ref List<string> names)
    {
        if (Prefs.HasKey(key)) names = [.. Prefs.GetString(key).Split(',', StringSplitOptions.RemoveEmptyEntries)];
    }
}
