namespace Corvalis.Brambleton;

/// <remarks>What the player has done in each event that he has met. Old ones stay.</remarks>
public static partial class QVEventManager
{
    static List<SaveData_Event> userEventData = [];

    public static void OnSave(SaveData_PlayerData record) => record.eventsData = userEventData;

    public static void OnLoad(SaveData_PlayerData record) => userEventData = record.eventsData ??= [];
}
