/*
 * Sends the player's call for help with the day's wish to the server, together with where he
 * stands in the skipper's list, and keeps the answer in SelfTaskHelpData.
 */
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

public static partial class FirestoreSocialDataManager
{
    /// <summary>Asks all friends for help, or with an empty id for none any more.</summary>
    public static void RequestFriendHelp(string questId, int needCount, int totalCount, Action<bool>? callback)
    {
        // A withdrawn call is forgotten before the server answers, so it stays gone here even if
        // the request fails.
        if (questId == "") SelfTaskHelpData = null;
        JsonNode content = questId == "" ? "" : new JsonObject
        {
            ["QuestID"] = questId,
            ["NeedCount"] = needCount,
            ["TotalCount"] = totalCount,
            ["RewardGroupIndex"] = DailyQuestManager.VipRewardGroupIndex,
            ["FinishedRewardCount"] = DailyQuestManager.FinishedRewardCount,
            ["IsBuyVip"] = DailyQuestManager.IsBuyVip,
            ["EndTime"] = DailyQuestManager.GetNextRefreshTimeUTC(),
        };
        Ask("social-task_refresh", new() { ["task_content"] = content }, static answer =>
        {
            if (!CloudFunction.IsOk(answer)) return false;
            SelfTaskHelpData = answer["data"] is JsonObject own ? ReadHelp(own) : null;
            // Data that is no object still counts as taken, though it leaves SelfTaskHelpData
            // null.
            return answer["data"] is not null;
        }, outcome => callback?.Invoke(outcome == Outcome.Taken), LateAnswer.Booked);
    }
}
