/*
 * Carries the discovery states of the object definitions into a save record and back.
 * GetSaveDataObject sorts definition names into the record's lists; InitObjectDefStateFromSaveData
 * resets the definitions, applies those lists and then tells the features. The states live in the
 * shared MatchObjectDefinition.Definitions, so loading changes them for the whole game.
 */
namespace Corvalis.Brambleton;

public sealed partial class SaveData_ObjectDefState
{
    public static SaveData_ObjectDefState GetSaveDataObject()
    {
        var record = new SaveData_ObjectDefState();
        foreach (var (name, definition) in MatchObjectDefinition.Definitions)
        {
            // An undiscovered kind gets no list from ListOf, so its name is simply missing from
            // the record.
            ListOf(definition.m_discoveryState, record.m_discoveredItems!, record.m_justDiscoveredItems!)?.Add(name);
            ListOf(definition.m_islandDiscoveryState, record.m_islandDiscoveredItems!, record.m_islandJustDiscoveredItems!)?.Add(name);
            if (definition.EverTapped) record.m_everTappedForTapArrows!.Add(name);
        }
        return record;
    }

    /// <summary>Kinds that are no longer in the game are passed over.</summary>
    public void InitObjectDefStateFromSaveData()
    {
        foreach (var definition in MatchObjectDefinition.Definitions.Values)
        {
            // The reset comes first because the lists don't name undiscovered kinds; without it,
            // those would keep their state from before the load.
            definition.m_discoveryState = definition.m_islandDiscoveryState =
                definition.Prediscovered ? DiscoveryItemStateID.Discovered : DiscoveryItemStateID.Undiscovered;
            definition.EverTapped = false;
        }
        // A name in either discovered list sets both states, so the just-discovered lists must
        // follow to put one of them back. A name in m_discoveredItems and
        // m_islandJustDiscoveredItems ends as Discovered and, for the island,
        // JustDiscoveredAndUnlockable.
        foreach (var it in Known(m_discoveredItems)) it.m_discoveryState = it.m_islandDiscoveryState = DiscoveryItemStateID.Discovered;
        foreach (var it in Known(m_islandDiscoveredItems)) it.m_discoveryState = it.m_islandDiscoveryState = DiscoveryItemStateID.Discovered;
        foreach (var it in Known(m_justDiscoveredItems)) it.m_discoveryState = DiscoveryItemStateID.JustDiscoveredAndUnlockable;
        foreach (var it in Known(m_islandJustDiscoveredItems)) it.m_islandDiscoveryState = DiscoveryItemStateID.JustDiscoveredAndUnlockable;
        foreach (var it in Known(m_everTappedForTapArrows)) it.EverTapped = true;
        // Comes last, so that the features find the finished states.
        Feature.Tell(static it => it.OnFindsLoaded());
    }

    static List<string>? ListOf(DiscoveryItemStateID state, List<string> discovered, List<string> justDiscovered) => state switch
    {
        DiscoveryItemStateID.Discovered => discovered,
        DiscoveryItemStateID.JustDiscoveredAndUnlockable => justDiscovered,
        _ => null,
    };

    static IEnumerable<MatchObjectDefinition> Known(List<string>? names) =>
        names?.Select(name => MatchObjectDefinition.Definitions.GetValueOrDefault(name)).OfType<MatchObjectDefinition>() ?? [];
}
