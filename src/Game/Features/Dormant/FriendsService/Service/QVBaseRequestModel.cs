namespace Corvalis.Brambleton;

/// <summary>Something that waits for an answer between two players.</summary>
/// <param name="From">Null if only his id is known.</param>
public abstract record QVBaseRequestModel(QVUserModel? From, QVUserModel? To, string RequestKey);

public sealed record QVFriendRequestModel(QVUserModel? From, QVUserModel? To, string RequestKey, string FriendSource, int FriendRequestStatus)
    : QVBaseRequestModel(From, To, RequestKey)
{
    public QVFriendRequestModel(string senderId, QVUserModel to, string requestKey, string friendSource, int status) : this((QVUserModel?)null, to, requestKey, friendSource, status) =>
        SenderId = senderId;

    public string SenderId { get; init; } = "";
}

/// <param name="GiftID">The template of what was given.</param>
public sealed record QVGiftRequestModel(QVUserModel? From, QVUserModel? To, string RequestKey, string GiftID) : QVBaseRequestModel(From, To, RequestKey)
{
    public QVGiftRequestModel(string senderId, QVUserModel to, string requestKey, string giftId) : this((QVUserModel?)null, to, requestKey, giftId) => SenderID = senderId;

    public string SenderID { get; init; } = "";
}

/// <param name="GiftRequestKey">Of the request that it answers, if there is one.</param>
public sealed record QVGiftModel(string PlayerId, string GiftId, string? GiftRequestKey = null);
