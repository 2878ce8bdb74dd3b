namespace Corvalis.Brambleton;

/// <remarks>Chests that were won, and open after a while.</remarks>
public static partial class VictoryChestManager
{
    /// <summary>Until chests can be won, those of the save stay in it.</summary>
    [NotBuilt]
    public static void OnSave(SaveData_PlayerData record)
    {
        if (ModelPlayerData.localSavePlayerData is { } saved) record.victoryChestsInventory = saved.victoryChestsInventory;
    }

    [NotBuilt]
    public static void OnLoad(SaveData_PlayerData record) { }
}
