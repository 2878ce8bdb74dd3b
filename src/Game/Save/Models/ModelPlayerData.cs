namespace Corvalis.Brambleton;

/// <summary>Brings back what the player has.</summary>
public static class ModelPlayerData
{
    /// <summary>What was loaded, or came from the server since.</summary>
    public static SaveData_PlayerData? localSavePlayerData { get; set; }

    /// <returns>Null for a new player, who gets what everybody begins with.</returns>
    public static SaveData_PlayerData? LoadData()
    {
        if (localSavePlayerData is not null) return localSavePlayerData;
        localSavePlayerData = QVSaveLoad.LoadPlayerData();
        if (localSavePlayerData is null) BeginAnew();
        else localSavePlayerData.InitGameWithLoadedPlayerData();
        return localSavePlayerData;
    }

    /// <summary>Nothing of a game that was given up lives on.</summary>
    static void BeginAnew()
    {
        new SaveData_PlayerData { m_showingInfoBar = true, m_permaCostIncs = new() }.InitGameWithLoadedPlayerData();
        Currencies.Init();
        Currencies.SetNewGameData();
    }
}
