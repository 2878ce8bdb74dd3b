namespace Corvalis.Brambleton;

/// <summary>The player's friends.</summary>
public static partial class FirestoreSocialDataManager
{
    /// <summary>Where a visit began: 1 in an event, 2 at a festival, 0 elsewhere.</summary>
    public static int LastStateIn { get; set; }

    /// <summary>The name of the camp that the player visits.</summary>
    [NotBuilt]
    public static string? VisitGardenName => null;

    /// <summary>Whose camp the player visits.</summary>
    [NotBuilt]
    public static SaveData_PlayerMetaData? VisitUserData { get; set; }

    /// <summary>The creatures of the camp that the player visits.</summary>
    [NotBuilt]
    public static SaveData_OwnedMonsters? VisitMonstersData => null;

    /// <summary>What the player has asked his friends for; null if it is nothing.</summary>
    public static TaskHelpData? SelfTaskHelpData { get; set; }

    [NotBuilt]
    public static void ResetSocial() { }

    /// <summary>Brings the friends of an account along that the player has given up for the present one.</summary>
    [NotBuilt]
    public static void RequestMoveFriends(string lastFirebaseID) { }

    /// <summary>Whether an invitation, a gift or a call for help waits for an answer.</summary>
    [NotBuilt]
    public static bool HasMessages() => false;

    /// <summary>Asks for all that the player's friends have sent.</summary>
    /// <param name="isMask">Whether nothing can be touched until the answer is there.</param>
    [NotBuilt]
    public static void RequestSocialInit(bool isMask, Action<bool>? callback) => callback?.Invoke(false);

    /// <summary>Shows what somebody lets others see of him.</summary>
    /// <param name="avatar">The name of his picture.</param>
    [NotBuilt]
    public static void ShowProfile(string firebaseId, string campName, string avatar) { }

    /// <param name="callBack">Gets whether the answer came, and what was wrong.</param>
    [NotBuilt]
    public static void RequestGetFriendList(Action<bool, int>? callBack) => callBack?.Invoke(false, 0);
}
