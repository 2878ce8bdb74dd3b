/*
 * Keeps the whole daily list as one record, loaded and saved under the same key.
 */
namespace Corvalis.Brambleton;

public static partial class QVSaveLoad
{
    public static SaveData_DailyChestTask? LoadDailyActivity() => Load<SaveData_DailyChestTask>(Activity_DailyChestTask);

    public static void SaveDailyActivity(SaveData_DailyChestTask record) => Save(record, Activity_DailyChestTask);
}
