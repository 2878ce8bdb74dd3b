namespace Corvalis.Brambleton;

/// <summary>What the friends' panel says in passing. The words stand under its number.</summary>
public enum FriendTip
{
    TooManyFriends = 0, Invited = 2, Given = 3, Taken = 4, GaveEnough = 5, GotEnough = 6, NothingToSearch = 7, IsFriend = 8, Copied = 9, Agreed = 10, Refused = 11,
    IsOneself = 12, AllHaveOne = 13, NoneWaits = 14,
}

/// <summary>Why a list of the friends' panel is empty. The words stand under its number.</summary>
public enum FriendMessage
{
    NoFriends, NoRequests, NobodyToMeet, Failure, NotFound, Silence,
}
