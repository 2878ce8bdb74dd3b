namespace Corvalis.Brambleton;

/// <remarks>They go on opening while the game is closed.</remarks>
public static partial class VictoryChestManager
{
    public static void OnSave(SaveData_PlayerData record) => record.victoryChestsInventory = [.. chestsInventory.Select(static chest => chest.ToSaveData())];

    public static void OnLoad(SaveData_PlayerData record)
    {
        DeleteChestsInventory();
        foreach (var (i, saved) in (record.victoryChestsInventory ?? []).Take(chestCount).Index()) chestsInventory[i] = VictoryChestVO.From(saved);
    }
}
