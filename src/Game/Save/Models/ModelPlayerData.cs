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
            else saved.InitGameWithLoadedPlayerData();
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
        localSavePlayerData.InitGameWithLoadedPlayerData();
        QVSaveLoad.SavePlayerData();
    }

    /// <summary>Nothing of a game that was given up lives on.</summary>
    static void BeginAnew()
    {
        new SaveData_PlayerData { m_showingInfoBar = true }.InitGameWithLoadedPlayerData();
        Currencies.Init();
        Currencies.SetNewGameData();
    }
}
