/*
 * Loads and saves the pass under one key, so that Initialize finds what SaveData wrote.
 */
namespace Corvalis.Brambleton;

public static partial class QVSaveLoad
{
    public static SaveData_BattlePassActivity? LoadBattlePassActivity() => Load<SaveData_BattlePassActivity>(Activity_BattlePass);

    public static void SaveBattlePassActivity(SaveData_BattlePassActivity record) => Save(record, Activity_BattlePass);
}
