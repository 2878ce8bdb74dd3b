/*
 * Passes commands for adding, hurrying and deleting suitcases, and for making the daily box due,
 * on to the managers; deletion is followed by a save, so that the record loses them too.
 */
namespace Corvalis.Brambleton;

/// <remarks>Suitcases without a won level, and without the wait.</remarks>
public static partial class ConsoleCommands
{
    public static void AddVictoryChest(string prefabName = "Suitcase_T1") => VictoryChestManager.AddNewChestToInventory(prefabName);

    public static void HurryVictoryChest() => VictoryChestManager.Debug_ReduceUnlockTimeInUnlockingChest();

    public static void DeleteSavedVictoryChests()
    {
        VictoryChestManager.DeleteChestsInventory();
        QVSaveLoad.SavePlayerData();
    }

    public static void SpawnNextDailyChest() => QVDailyChestsManager.FastForwardToNextChest();
}
