using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton;

/// <remarks>Friends can fulfil a wish for each other. What a helper has given leaves his own board when he is back.</remarks>
public static partial class DailyQuestManager
{
    const float SecondsUntilCall = 1.5f;

    /// <summary>The dearest wishes are for those who have won so many.</summary>
    const int LevelsUntilDew = 7;

    /// <summary>What the player has given to a friend, and gets for it. Whoever quits before he is home has given nothing.</summary>
    static string ConsumeItemID = "";
    static int ConsumeItemCount;

    public static string HelpRewardName { get; private set; } = "";

    /// <summary>Whether the player has asked his friends for today's wish.</summary>
    public static bool HasCalledFriends =>
        SelfTaskHelpData is { QuestID: not "" } call && call.QuestID == OpenQuestID && call.EndTime == GetNextRefreshTimeUTC();

    /// <summary>A friend has brought what was asked for.</summary>
    public static void CompleteQuestByFriend()
    {
        if (HasQuest) Deal.Close(Fulfil);
    }

    /// <summary>Whether a friend has fulfilled the wish by now. Then the player can thank him.</summary>
    public static bool TakeFriendsHelp()
    {
        if (!HasCalledFriends || SelfTaskHelpData is not { HelpCompleted: true } help) return false;
        CompleteQuestByFriend();
        UIManager.Instance.OpenUIPanel(new FriendLikeModalDefinition(help), UILayer.Normal);
        return true;
    }

    /// <summary>Remembers what a friend was given, and what that is worth to the skipper.</summary>
    public static void SetHelpConsumeData(TaskHelpData helpData)
    {
        var wish = GetQuestDataById(helpData.QuestID);
        (ConsumeItemID, ConsumeItemCount) = (wish?.requestedItemId ?? "", helpData.NeedCount);
        if (wish is not null) HelpRewardName = ThanksFor(wish);
    }

    /// <summary>What the skipper has at home for whoever fulfils it to a friend. A single drop would be worth less than the pennies.</summary>
    public static string ThanksFor(DailyQuestData wish) => wish.levelRange.Min < LevelsUntilDew ? "Magic_Coin_3_Root" : "Premium_2_Root";

    /// <summary>Takes from the board what a friend was given.</summary>
    public static void ConsumeHelpDataInLevel()
    {
        if (ConsumeItemCount > 0)
            foreach (var gift in (DrawnObject.GetDefObject(ConsumeItemID) ?? []).Where(static it => !it.Dead).Take(ConsumeItemCount).ToList())
                gift.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
        (ConsumeItemID, ConsumeItemCount) = ("", 0);
    }

    /// <summary>The thanks for helping can be had once.</summary>
    public static string TakeHelpReward()
    {
        string reward = HelpRewardName;
        HelpRewardName = "";
        return reward;
    }

    /// <summary>Friends needn't bring what the player has given himself by now.</summary>
    static void KeepCallUpToDate()
    {
        if (SelfTaskHelpData is { HelpCompleted: false }) DelayInvoke.DelayDo(static () =>
        {
            if (SelfTaskHelpData is not { HelpCompleted: false }) return;
            if (!HasQuest) RequestFriendHelp("", 0, 0, null);
            else if (HasCalledFriends) RequestFriendHelp(OpenQuestID, RemainingItemCount, RequestItemCount, null);
        }, SecondsUntilCall);
    }
}
