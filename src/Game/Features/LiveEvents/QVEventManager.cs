namespace Corvalis.Brambleton;

/// <summary>Events that the publisher starts from afar.</summary>
public static partial class QVEventManager
{
    /// <summary>The latest event that was announced.</summary>
    [NotBuilt]
    public static QVEventDefinition? eventDefinition => null;

    /// <summary>Whether nobody has asked for one yet.</summary>
    [NotBuilt]
    public static bool ShouldTryLoadEvent() => false;

    /// <summary>Whether there may be another one than the player knows.</summary>
    [NotBuilt]
    public static bool ShouldTryFetchNewEvent() => false;

    [NotBuilt]
    public static void Init() { }

    [NotBuilt]
    public static void LoadEvent() { }

    /// <summary>What is saved of the running event; null without one.</summary>
    [NotBuilt]
    public static SaveData_Event? GetEventSaveDataForCurrentEvent() => null;

    [NotBuilt]
    public static bool IsPlayerInEventLevelAndEventIsPlayable(string levelID) => false;

    [NotBuilt]
    public static bool HasEventBeenStarted() => false;

    [NotBuilt]
    public static void AddLevelToStartedList() { }

    /// <summary>Adds to what the player has in it, and pays what he has reached.</summary>
    [NotBuilt]
    public static void RecieveEventCurrency(int amount, Vector2 place) { }

    /// <summary>Shows how far the player has come in it.</summary>
    [NotBuilt]
    public static void RefreshEventUI() { }

    /// <summary>The player was away: there may be another event by now.</summary>
    [NotBuilt]
    public static IEnumerator<Wait?> WaitAndFetchEventData()
    {
        yield break;
    }
}
