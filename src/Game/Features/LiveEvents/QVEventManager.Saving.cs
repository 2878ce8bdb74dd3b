namespace Corvalis.Brambleton;

/// <remarks>Events that run for a few days.</remarks>
public static partial class QVEventManager
{
    /// <summary>Until there are events, what was saved of them stays as it is.</summary>
    [NotBuilt]
    public static void OnSave(SaveData_PlayerData record)
    {
        if (ModelPlayerData.localSavePlayerData is { } saved) record.eventsData = saved.eventsData;
    }

    [NotBuilt]
    public static void OnLoad(SaveData_PlayerData record) { }
}
