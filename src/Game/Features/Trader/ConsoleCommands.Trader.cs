namespace Corvalis.Brambleton;

/// <remarks>The skipper.</remarks>
public static partial class ConsoleCommands
{
    /// <summary>The skipper wishes for something else.</summary>
    public static void NextWish() => DailyQuestManager.RenewDay();

    /// <summary>A friend brings what the skipper wishes for today.</summary>
    public static void FriendBringsWish()
    {
        FirestoreSocialDataManager.SelfTaskHelpData = new(DailyQuestManager.OpenQuestID, DailyQuestManager.GetNextRefreshTimeUTC(), HelpCompleted: true);
        EngineLog.Notice(DailyQuestManager.TakeFriendsHelp() ? "The skipper has what he wanted." : "He wishes for nothing now.");
    }

    /// <summary>As if a friend had got so many things for his own wish. They leave the home camp when the player is back.</summary>
    public static void HelpFriend(string questId, int count) =>
        DailyQuestManager.SetHelpConsumeData(new(questId, EndTime: 0, HelpCompleted: true) { NeedCount = count });
}
