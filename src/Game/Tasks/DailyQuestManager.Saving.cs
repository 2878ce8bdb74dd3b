namespace Corvalis.Brambleton;

/// <remarks>The quest of the day outlives the run.</remarks>
public static partial class DailyQuestManager
{
    /// <summary>Until there are quests, what was saved of them stays as it is.</summary>
    [NotBuilt]
    public static SaveData_DailyQuest? GetSaveDataObject() => ModelPlayerData.localSavePlayerData?.m_dailyQuestData;
}
