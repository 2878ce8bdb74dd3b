using Merge.Proto.SyncPlayerProto;

namespace Corvalis.Brambleton;

/// <summary>Brings back what the player has.</summary>
public static class ModelPlayerData
{
    /// <summary>What was loaded, or came from the server since.</summary>
    public static SaveData_PlayerData? localSavePlayerData { get; set; }

    /// <returns>Null for a new player, who gets what everybody begins with.</returns>
    public static SaveData_PlayerData? LoadData()
    {
        ResponseManager.RegisterMode<PlayerData>(MergeModelConstant.MODEL_PLAYER_DATA, Receive);
        if (localSavePlayerData is not null) return localSavePlayerData;
        try
        {
            var saved = QVSaveLoad.LoadPlayerData();
            if (saved is null) BeginAnew();
            else TakeOver(saved);
            return localSavePlayerData = saved;
        }
        catch
        {
            BeginAnew(); // half a wallet would be worse
            throw;
        }
    }

    /// <summary>The game server knows better what the player has. What it doesn't speak of stays.</summary>
    static void Receive(PlayerData message)
    {
        localSavePlayerData = SyncDataParse.ParseS2C(message, SaveData_PlayerData.GetSaveDataObject())!;
        TakeOver(localSavePlayerData);
        QVSaveLoad.SavePlayerData();
    }

    static void TakeOver(SaveData_PlayerData saved)
    {
        KeepRunningEvent(saved.eventsData ??= []);
        saved.InitGameWithLoadedPlayerData();
    }

    /// <summary>An event that the player is in goes on, even if the save that he takes over has never heard of it.</summary>
    static void KeepRunningEvent(List<SaveData_Event> saved)
    {
        if (QVEventManager.GetEventSaveDataForCurrentEvent() is { } running && !saved.Exists(it => it.m_eventId == running.m_eventId)) saved.Add(running);
    }

    /// <summary>Nothing of a game that was given up lives on.</summary>
    static void BeginAnew()
    {
        new SaveData_PlayerData { m_showingInfoBar = true }.InitGameWithLoadedPlayerData();
        Currencies.Init();
        Currencies.SetNewGameData();
    }
}
