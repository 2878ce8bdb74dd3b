/*
 * Requests the friend list and, if a friend has completed today's quest, fulfils it here and later
 * opens a window about that help.
 */
namespace Corvalis.Brambleton;

/// <remarks>A friend may have finished the quest of the day.</remarks>
public sealed partial class CommonUISystem
{
    const float SecondsUntilThanks = 3;

    static void HearFromFriends(bool isThere)
    {
        if (!isThere) return;
        FirestoreSocialDataManager.RequestGetFriendList(null);
        if (FirestoreSocialDataManager.SelfTaskHelpData is not { HelpCompleted: true, QuestID: not "" } help) return;
        // Both must match: the same quest ID can be drawn again on another day, with another end
        // time.
        if (help.QuestID != DailyQuestManager.OpenQuestID || help.EndTime != DailyQuestManager.GetNextRefreshTimeUTC()) return;
        DailyQuestManager.CompleteQuestByFriend();
        DelayInvoke.DelayDo(() => Game.WhenNothingShows(() => UIManager.Instance.OpenUIPanel(new FriendLikeModalDefinition(help), UILayer.Normal), onlyAtHome: true), SecondsUntilThanks);
    }
}
