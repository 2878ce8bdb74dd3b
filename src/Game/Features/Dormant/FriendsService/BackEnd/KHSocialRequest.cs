/*
 * Defines the questions about players, friends and gifts that KHSocialGBSModule.Ask takes. Ask
 * writes the asking player's ID into a request and then calls Validate, which joins three checks:
 * the ID and time from the base, IsComplete for the request's own values, and a success callback
 * unless NeedsAnswer is false. A request that fails goes to its ErrorCallback and never to the
 * adapter. A new kind of question derives from KHSocialRequest with its response type and
 * overrides IsComplete if it has values that may not be empty.
 */
using Failed = System.Action<Corvalis.Brambleton.GameBackendServiceException>;

namespace Corvalis.Brambleton;

/// <summary>A question to the back end. The module says who asks.</summary>
public abstract record BaseKHGBSRequest(Failed? ErrorCallback)
{
    /// <summary>
    /// Empty until the module sets it, so a request that is validated before that fails.
    /// </summary>
    public string RequesterQVClientID { get; set; } = "";

    /// <summary>In seconds since 1970.</summary>
    public long RequestTimestamp { get; } = new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds();

    /// <summary>
    /// The time is taken once, when the request is made, and not again when it is sent.
    /// </summary>
    public virtual bool Validate() => RequesterQVClientID != "" && RequestTimestamp > 0;
}

/// <summary>
/// T ties a question to its answer, so that an adapter can create the right response for the
/// callback.
/// </summary>
public abstract record KHSocialRequest<T>(Action<T>? SuccessCallback, Failed? ErrorCallback) : BaseKHGBSRequest(ErrorCallback) where T : BaseKHGBSResponse
{
    /// <summary>Whether it says all that it has to.</summary>
    protected virtual bool IsComplete => true;

    /// <summary>Some questions are only orders.</summary>
    protected virtual bool NeedsAnswer => true;

    /// <summary>
    /// A request for friend lists with an ID but no success callback fails here, as nobody would
    /// get the answer. The same lack is fine for RespondFriendRequestRequest, which sets
    /// NeedsAnswer to false.
    /// </summary>
    public override bool Validate() => base.Validate() && IsComplete && (SuccessCallback is not null || !NeedsAnswer);
}

// ---- The player ----

public sealed record EnableSocialModuleForPlayerRequest(Action<EnableSocialModuleForPlayerResponse>? Success, Failed? Error = null)
    : KHSocialRequest<EnableSocialModuleForPlayerResponse>(Success, Error);

public sealed record UpdatePlayerProfileCampNameRequest(string CampName, Action<UpdatePlayerProfileCampNameResponse>? Success, Failed? Error = null)
    : KHSocialRequest<UpdatePlayerProfileCampNameResponse>(Success, Error)
{
    /// <summary>
    /// An empty name can't be sent, so this request can't be used to clear the name.
    /// </summary>
    protected override bool IsComplete => CampName != "";
}

public sealed record UpdatePlayerProfilePictureURLRequest(string ProfilePictureURL, Action<UpdatePlayerProfilePictureURLResponse>? Success, Failed? Error = null)
    : KHSocialRequest<UpdatePlayerProfilePictureURLResponse>(Success, Error)
{
    /// <summary>
    /// As with the name, an empty address is refused before it gets to an adapter.
    /// </summary>
    protected override bool IsComplete => ProfilePictureURL != "";
}

public sealed record UpdatePlayerProfileCampDataRequest(string CampName, string ProfilePictureURL, Action<UpdatePlayerProfileCampDataResponse>? Success, Failed? Error = null)
    : KHSocialRequest<UpdatePlayerProfileCampDataResponse>(Success, Error)
{
    /// <summary>
    /// Both values have to be there. To change one alone, use the request for just the name or just
    /// the picture.
    /// </summary>
    protected override bool IsComplete => CampName != "" && ProfilePictureURL != "";
}

public sealed record UpdatePlayerMetaProfileRequest(PlayerMetaProfileRO? MetaProfile, Action<UpdatePlayerMetaProfileResponse>? Success, Failed? Error = null)
    : KHSocialRequest<UpdatePlayerMetaProfileResponse>(Success, Error)
{
    /// <summary>
    /// Only the presence of the profile is checked; zeros in its numbers pass.
    /// </summary>
    protected override bool IsComplete => MetaProfile is not null;
}

// ---- Others ----

public sealed record GetPlayerProfileByIDGBSRequest(string QVClientIDToGet, Action<GetPlayerProfileByIDGBSResponse>? Success, Failed? Error = null)
    : KHSocialRequest<GetPlayerProfileByIDGBSResponse>(Success, Error)
{
    protected override bool IsComplete => QVClientIDToGet != "";
}

public sealed record GetPlayerProfileByIDListGBSRequest(List<string>? QVClientIDsToGet, Action<GetPlayerProfileByIDListGBSResponse>? Success, Failed? Error = null)
    : KHSocialRequest<GetPlayerProfileByIDListGBSResponse>(Success, Error)
{
    /// <summary>
    /// Null is refused, but an empty list passes and reaches the adapter.
    /// </summary>
    protected override bool IsComplete => QVClientIDsToGet is not null;
}

public sealed record GetPlayerProfileByTagGBSRequest(string PlayerTag, Action<GetPlayerProfileByTagGBSResponse>? Success, Failed? Error = null)
    : KHSocialRequest<GetPlayerProfileByTagGBSResponse>(Success, Error)
{
    protected override bool IsComplete => PlayerTag != "";
}

public sealed record GetPlayerCampDataRequest(string QVClientIDToGet, Action<GetPlayerCampDataResponse>? Success, Failed? Error = null)
    : KHSocialRequest<GetPlayerCampDataResponse>(Success, Error)
{
    protected override bool IsComplete => QVClientIDToGet != "";
}

public sealed record GetRandomFriendSuggestionsRequest(int Count, Action<GetRandomFriendSuggestionsResponse>? Success, Failed? Error = null)
    : KHSocialRequest<GetRandomFriendSuggestionsResponse>(Success, Error)
{
    /// <summary>
    /// 1 is the least that can be asked for; 0 and negative counts fail.
    /// </summary>
    protected override bool IsComplete => Count > 0;
}

// ---- Friends ----

public sealed record AddPlayerAsFriendRequest(string QVClientIDToAddAsFriend, string FriendSource, Action<AddPlayerAsFriendResponse>? Success, Failed? Error = null)
    : KHSocialRequest<AddPlayerAsFriendResponse>(Success, Error)
{
    /// <summary>
    /// The source is needed as much as the player, so callers have to say where the friend was
    /// found.
    /// </summary>
    protected override bool IsComplete => QVClientIDToAddAsFriend != "" && FriendSource != "";
}

public sealed record SendFriendRequestRequest(string QVClientIDToAddAsFriend, string FriendSource, Action<SendFriendRequestResponse>? Success, Failed? Error = null)
    : KHSocialRequest<SendFriendRequestResponse>(Success, Error)
{
    /// <summary>
    /// Asks for the same two values as AddPlayerAsFriendRequest, but is answered with a response
    /// that can carry the friend request made.
    /// </summary>
    protected override bool IsComplete => QVClientIDToAddAsFriend != "" && FriendSource != "";
}

public sealed record RespondFriendRequestRequest(string RequestKey, int ResponseType, Action<RespondFriendRequestResponse>? Success = null, Failed? Error = null)
    : KHSocialRequest<RespondFriendRequestResponse>(Success, Error)
{
    /// <summary>
    /// ResponseType 0 is accepted and -1 is not. There is no upper limit here.
    /// </summary>
    protected override bool IsComplete => RequestKey != "" && ResponseType >= 0;
    /// <summary>
    /// An order: Success may be left out, and Validate still lets it through.
    /// </summary>
    protected override bool NeedsAnswer => false;
}

public sealed record BlockPlayerRequest(string QVClientIDToBlock, Action<BlockPlayerResponse>? Success, Failed? Error = null) : KHSocialRequest<BlockPlayerResponse>(Success, Error)
{
    protected override bool IsComplete => QVClientIDToBlock != "";
}

public sealed record UnblockPlayerRequest(string QVClientIDToUnblock, Action<UnblockPlayerResponse>? Success, Failed? Error = null) : KHSocialRequest<UnblockPlayerResponse>(Success, Error)
{
    protected override bool IsComplete => QVClientIDToUnblock != "";
}

public sealed record RemoveFriendRequest(string QVClientIDToRemove, Action<RemoveFriendResponse>? Success, Failed? Error = null) : KHSocialRequest<RemoveFriendResponse>(Success, Error)
{
    protected override bool IsComplete => QVClientIDToRemove != "";
}

/// <summary>
/// IsComplete isn't overridden, so the flags aren't checked: even with all three false the request
/// is valid.
/// </summary>
public sealed record GetFriendListsRequest(
    bool FetchActiveFriendsListFlag, bool FetchHiddenFriendsListFlag, bool FetchBlockedPlayerListFlag, Action<GetFriendListsResponse>? Success, Failed? Error = null)
    : KHSocialRequest<GetFriendListsResponse>(Success, Error);

/// <summary>
/// Has no values of its own, so only the player's ID, the time and the callback count.
/// </summary>
public sealed record GetFriendRequestsRequest(Action<GetFriendRequestsResponse>? Success, Failed? Error = null) : KHSocialRequest<GetFriendRequestsResponse>(Success, Error);

// ---- Gifts ----

public sealed record SendGiftRequest(string QVClientIDToSendGift, string GiftID, Action<SendGiftResponse>? Success, Failed? Error = null) : KHSocialRequest<SendGiftResponse>(Success, Error)
{
    /// <summary>
    /// Needs both the receiver and the gift; either one empty makes the request fail.
    /// </summary>
    protected override bool IsComplete => QVClientIDToSendGift != "" && GiftID != "";
}

/// <summary>
/// As with the friend lists, both flags may be false and the request still passes.
/// </summary>
public sealed record GetGiftListsRequest(bool FetchReceivedGiftsListFlag, bool FetchSentGiftsListFlag, Action<GetGiftListsResponse>? Success, Failed? Error = null)
    : KHSocialRequest<GetGiftListsResponse>(Success, Error);

public sealed record RespondGiftRequestRequest(string GiftKey, int ResponseType, Action<RespondGiftRequestResponse>? Success = null, Failed? Error = null)
    : KHSocialRequest<RespondGiftRequestResponse>(Success, Error)
{
    protected override bool IsComplete => GiftKey != "" && ResponseType >= 0;
    /// <summary>
    /// Lets a gift be answered without a success callback, as for friend requests.
    /// </summary>
    protected override bool NeedsAnswer => false;
}

public sealed record RespondGiftRequestBulkRequest(int ResponseType, Action<RespondGiftRequestBulkResponse>? Success = null, Failed? Error = null)
    : KHSocialRequest<RespondGiftRequestBulkResponse>(Success, Error)
{
    /// <summary>
    /// There is no key to check, because this request names no single gift. The keys concerned can
    /// come back in the response's GiftKeys.
    /// </summary>
    protected override bool IsComplete => ResponseType >= 0;
    protected override bool NeedsAnswer => false;
}
