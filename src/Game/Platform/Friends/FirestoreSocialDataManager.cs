namespace Corvalis.Brambleton;

/// <summary>The player's friends, as the cloud knows them. Nothing of it is saved here: it is asked for in each run, and for each account.</summary>
public static partial class FirestoreSocialDataManager
{
    /// <summary>Messages are fresh for so many seconds.</summary>
    const double SecondsOfMessages = 360;

    /// <summary>When the messages came, by the time since the start; none yet.</summary>
    static double? lastRequestMsgTime;

    /// <summary>Whether the cloud has told how the player stands.</summary>
    public static bool HasSocialInit { get; private set; }

    /// <summary>By it, others find the player.</summary>
    public static string FriendTag
    {
        get => Game.FriendTag;
        private set => Game.FriendTag = value;
    }

    /// <summary>How many like the player's garden.</summary>
    public static int LikesCount { get; private set; }

    public static int InviteNum { get; private set; }

    // ---- Friends ----

    public static int MaxFriendCount => 99;
    public static int MyFriendCount { get; private set; }
    public static bool HasGetFriends { get; private set; }
    public static Dictionary<string, FriendData> MyFriendDic { get; private set; } = [];

    /// <summary>Whether there is anybody who could be asked.</summary>
    public static bool HasFriends => MyFriendCount > 0;

    public static bool HasGetRecommendFriends { get; private set; }

    /// <summary>Players whom he may not know yet, the one with most pluck first.</summary>
    public static OrderedDictionary<string, FriendData> RecommendFriendDic { get; private set; } = [];

    // ---- What waits for the player ----

    /// <summary>Who wants to be his friend.</summary>
    public static OrderedDictionary<string, FriendData> MsgInviteDic { get; private set; } = [];

    /// <summary>Whose gift waits.</summary>
    public static List<string> MsgGiftList { get; private set; } = [];

    /// <summary>What friends have asked for.</summary>
    public static Dictionary<string, TaskHelpData> MsgHelpDic { get; private set; } = [];

    // ---- Gifts ----

    public static int GiftMaxCountPerDay => 10;

    /// <summary>So many gifts, given or taken, bring a present.</summary>
    public static int GiftProcessCount => 30;

    public static int GiftProcess { get; private set; }
    public static int GiftLeftSendCount { get; private set; }
    public static int GiftLeftRecieveCount { get; private set; }

    /// <summary>Who has had a gift today.</summary>
    public static List<string> SendedGiftIdList { get; private set; } = [];

    // ---- Help with the skipper's wishes ----

    /// <summary>What the player has asked his friends for; null if it is nothing.</summary>
    public static TaskHelpData? SelfTaskHelpData { get; set; }

    /// <summary>How often the player has helped today.</summary>
    public static int TaskAssistCount { get; private set; }

    public static int TaskAssistMaxCount => 5;

    /// <summary>Forgets the account that the player had until now. Whose guest he is, he stays.</summary>
    public static void ResetSocial()
    {
        HasSocialInit = HasGetFriends = HasGetRecommendFriends = false;
        FriendTag = "";
        GiftLeftSendCount = GiftLeftRecieveCount = GiftProcess = InviteNum = TaskAssistCount = 0;
        SelfTaskHelpData = null;
        MyFriendDic.Clear();
        SendedGiftIdList.Clear();
        ForgetMessages();
    }

    public static bool IsMyFriend(string firebaseId) => MyFriendDic.ContainsKey(firebaseId);

    /// <summary>The invitations, gifts and calls for help that the player can answer now.</summary>
    public static int MessageCount => MsgInviteDic.Count + Math.Min(MsgGiftList.Count, GiftLeftRecieveCount) + MsgHelpDic.Keys.Count(CanHelp);

    public static bool HasMessages() => MessageCount > 0;

    public static bool NeedRequestMsgAgin() => lastRequestMsgTime is not { } last || Clock.Uptime - last > SecondsOfMessages;

    public static bool NeedRefreshRecommendFriendList() => RecommendFriendDic.Count == 0;

    static void ForgetMessages()
    {
        MsgInviteDic.Clear();
        MsgGiftList.Clear();
        MsgHelpDic.Clear();
    }
}
