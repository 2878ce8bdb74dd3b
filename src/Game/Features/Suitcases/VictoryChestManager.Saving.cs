namespace Corvalis.Brambleton;

/// <remarks>They go on opening while the game is closed. In the record, those that wait for a place follow the others.</remarks>
public static partial class VictoryChestManager
{
    public static void OnSave(SaveData_PlayerData record) => record.victoryChestsInventory =
        [.. chestsInventory.Select(static chest => chest.ToSaveData()), .. s_waiting.Select(static name => new SaveData_VictoryChest { m_chestPrefabName = name })];

    public static void OnLoad(SaveData_PlayerData record)
    {
        DeleteChestsInventory();
        var all = record.victoryChestsInventory ?? [];
        foreach (var (i, saved) in all.Take(chestCount).Index()) chestsInventory[i] = VictoryChestVO.From(saved);
        s_waiting = [.. all.Skip(chestCount).Select(static saved => saved.m_chestPrefabName).OfType<string>()];
    }
}
