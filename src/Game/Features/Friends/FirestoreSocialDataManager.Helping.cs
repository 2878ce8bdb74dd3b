namespace Corvalis.Brambleton;

/// <remarks>Friends help each other with the skipper's wishes.</remarks>
public static partial class FirestoreSocialDataManager
{
    /// <summary>Whether there is anybody who could be asked.</summary>
    [NotBuilt]
    public static bool HasFriends => false;

    /// <summary>What friends have asked for, by their ids.</summary>
    [NotBuilt]
    public static IReadOnlyDictionary<string, TaskHelpData> MsgHelpDic => new Dictionary<string, TaskHelpData>();

    /// <summary>Whose camp the player visits.</summary>
    [NotBuilt]
    public static string VisitFirebaseId => "";

    /// <summary>How much of what this friend asks for the player has at home.</summary>
    [NotBuilt]
    public static int VisitHasHelpItemCount => 0;

    /// <summary>How often the player has helped today.</summary>
    [NotBuilt]
    public static int TaskAssistCount => 0;

    [NotBuilt]
    public static int TaskAssistMaxCount => 5;

    /// <summary>Whether the friends were asked for at all.</summary>
    [NotBuilt]
    public static bool HasSocialInit => true;

    /// <summary>Asks all friends for help, or with an empty id for none any more.</summary>
    [NotBuilt]
    public static void RequestFriendHelp(string questId, int needCount, int totalCount, Action<bool>? callback) => callback?.Invoke(false);

    /// <summary>Helps a friend.</summary>
    /// <param name="callback">Gets his call as it is now; null with a code above 0 if he needs no help any more.</param>
    [NotBuilt]
    public static void RequestHelpTask(string friendId, Action<TaskHelpData?, int> callback) => callback(null, 0);

    /// <summary>Asks whether the player wants to go home.</summary>
    [NotBuilt]
    public static void SocialConfirm(string friendId, int operation, string gardenName, int marker, Action? callback) { }
}
