namespace Corvalis.Brambleton;

/// <summary>Asks before the player goes to a friend, leaves him, or gives him up.</summary>
public sealed class FriendConfirmModalDefinition(string firebaseId, int opType, string name, int visitDot, Action? callBack, string? avatar) : ModalDialogDefinition(Doors.Visit)
{
    public const int Enter = 0, Leave = 1, Delete = 2;

    /// <summary>Where it was asked.</summary>
    public const int FromRanks = 0, FromProfile = 1, FromFriends = 2, FromFriendsProfile = 3;

    public string firebaseId { get; } = firebaseId;
    public int opType { get; } = opType;

    /// <summary>Of his garden, or his own.</summary>
    public string name { get; } = name;

    public int visitDot { get; } = visitDot;

    /// <summary>The name of his picture, if the caller knows it.</summary>
    public string? avatar { get; } = avatar;

    /// <summary>Gives him up.</summary>
    public Action? callBack { get; } = callBack;
}
