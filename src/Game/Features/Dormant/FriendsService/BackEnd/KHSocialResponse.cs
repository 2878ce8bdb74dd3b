/*
 * Holds the answers to the friends' questions and the records they are built from. Each response
 * derives from BaseKHGBSResponse, directly or through ProfileResponse, and is the type argument of
 * its request in KHSocialRequest. They have no constructor parameters because the adapters' Ask
 * demands new(), and the mock adapter does return them wholly unset. Readers therefore have to
 * expect null in the texts, lists and profiles of a response, and zero in its numbers.
 */
namespace Corvalis.Brambleton;

/// <summary>What the back end says. Anything may be missing.</summary>
public abstract record BaseKHGBSResponse
{
    public string? Status { get; init; }
    public string? Type { get; init; }
    /// <summary>
    /// 0 when it was not set, as in answers of the mock adapter.
    /// </summary>
    public long ResponseTimestamp { get; init; }
}

/// <summary>An answer that is about one player.</summary>
public abstract record ProfileResponse : BaseKHGBSResponse
{
    /// <summary>
    /// Null has to be handled even in a success callback, since success alone doesn't promise a
    /// profile.
    /// </summary>
    public PlayerProfileRO? PlayerProfile { get; init; }
}

public sealed record EnableSocialModuleForPlayerResponse : ProfileResponse;

public sealed record GetPlayerProfileByIDGBSResponse : ProfileResponse;

public sealed record GetPlayerProfileByTagGBSResponse : ProfileResponse;

public sealed record UpdatePlayerProfileCampNameResponse : ProfileResponse;

public sealed record UpdatePlayerProfilePictureURLResponse : ProfileResponse;

public sealed record UpdatePlayerProfileCampDataResponse : ProfileResponse;

public sealed record UpdatePlayerMetaProfileResponse : ProfileResponse;

public sealed record GetPlayerProfileByIDListGBSResponse : BaseKHGBSResponse
{
    /// <summary>
    /// Null means that no list was given, which is not the same as an empty one.
    /// </summary>
    public List<PlayerProfileRO>? PlayerProfiles { get; init; }
}

/// <summary>The documents of a garden, packed.</summary>
public sealed record GetPlayerCampDataResponse : BaseKHGBSResponse
{
    public string? PlayerHomeSaveData { get; init; }
    public string? PlayerMonstersSaveData { get; init; }
}

public sealed record GetRandomFriendSuggestionsResponse : BaseKHGBSResponse
{
    public List<PlayerProfileRO>? RandomFriendSuggestions { get; init; }
}

public sealed record AddPlayerAsFriendResponse : BaseKHGBSResponse;

public sealed record SendFriendRequestResponse : BaseKHGBSResponse
{
    /// <summary>
    /// Carries the RequestKey by which RespondFriendRequestRequest names a friend request.
    /// </summary>
    public SendFriendRequestRO? SendFriendRequest { get; init; }
}

public sealed record RespondFriendRequestResponse : BaseKHGBSResponse
{
    public string? RequestKey { get; init; }
}

public sealed record BlockPlayerResponse : BaseKHGBSResponse;

public sealed record UnblockPlayerResponse : BaseKHGBSResponse;

public sealed record RemoveFriendResponse : BaseKHGBSResponse;

public sealed record GetFriendListsResponse : BaseKHGBSResponse
{
    /// <summary>
    /// The three lists match the three fetch flags of GetFriendListsRequest.
    /// </summary>
    public List<FriendPlayerProfileRO>? ActiveFriendsList { get; init; }
    public List<FriendPlayerProfileRO>? HiddenFriendsList { get; init; }
    public List<FriendPlayerProfileRO>? BlockedPlayersList { get; init; }
}

public sealed record GetFriendRequestsResponse : BaseKHGBSResponse
{
    public List<ActiveFriendRequestRO>? ActiveFriendRequestsList { get; init; }
    /// <summary>
    /// Sent requests come as plain IDs, while the received ones above come with profile, source and
    /// key.
    /// </summary>
    public List<string>? ActiveSentFriendRequestsIDList { get; init; }
}

public sealed record SendGiftResponse : BaseKHGBSResponse
{
    public string? GiftRequestKey { get; init; }
}

public sealed record GetGiftListsResponse : BaseKHGBSResponse
{
    /// <summary>
    /// Both directions use the same record, so only the list tells whether the participant is the
    /// sender or the receiver.
    /// </summary>
    public List<GiftRequestRO>? SentGiftsList { get; init; }
    public List<GiftRequestRO>? ReceivedGiftsList { get; init; }
}

public sealed record RespondGiftRequestResponse : BaseKHGBSResponse
{
    public string? GiftKey { get; init; }
    /// <summary>
    /// An unset value reads as 0, which is also a type that requests may send, so 0 alone doesn't
    /// show that it was given.
    /// </summary>
    public int ResponseType { get; init; }
}

public sealed record RespondGiftRequestBulkResponse : BaseKHGBSResponse
{
    public List<string>? GiftKeys { get; init; }
    public int ResponseType { get; init; }
}

// ---- What they consist of ----

/// <param name="ProfileType">1 for the game's own people.</param>
public sealed record PlayerProfileRO(string QVClientID, string PlayerTag, string ProfilePictureURL, string CampName, int ProfileType, PlayerMetaProfileRO? MetaProfile)
{
    /// <summary>
    /// Not a constructor parameter, so it stays empty unless an initializer sets it.
    /// </summary>
    public string PlayerName { get; init; } = "";
}

public sealed record PlayerMetaProfileRO(int StarCount, int DragonPower, int Score, int DragonsDiscovered, string BestLevelId);

/// <summary>
/// Wraps the profile with what belongs to the friendship and not to the player, namely source and
/// status.
/// </summary>
public sealed record FriendPlayerProfileRO(PlayerProfileRO? ProfileData, string Source, int Status);

public sealed record ActiveFriendRequestRO(PlayerProfileRO? RequesterPlayerProfile, int RequestStatus, string FriendSource, string RequestKey);

public sealed record SendFriendRequestRO(string PlayerID1, string PlayerID2, int Status, string Source, string RequestKey);

public sealed record GiftRequestRO(PlayerProfileRO? ParticipantPlayerProfile, string GiftID, int Status, int Type, string RequestKey);
