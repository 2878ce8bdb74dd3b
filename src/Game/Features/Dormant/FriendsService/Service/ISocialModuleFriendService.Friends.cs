/*
 * Declares what can be asked of a friends service, with slow results handed to callbacks and quick
 * ones returned. Requests with an empty body are optional: an implementation that leaves one out
 * still compiles, and then neither success nor error is called, so a caller must not block a
 * screen until one arrives. Members without a body have to be implemented.
 */
using GetUser = System.Action<Corvalis.Brambleton.QVUserModel?>;
using GetUsers = System.Action<System.Collections.Generic.List<Corvalis.Brambleton.QVUserModel>?>;
using GetFriends = System.Action<System.Collections.Generic.List<Corvalis.Brambleton.QVUserModel.Friend>?>;

namespace Corvalis.Brambleton;

/// <remarks>The player's friends. What a service can't do, it never answers.</remarks>
public partial interface ISocialModuleFriendService
{
    void Authenticate(Action<bool>? callback) { }

    // ---- Friends ----

    void GetFriendLists(GetFriends success, Action? error) { }

    void VisitCamp(QVUserModel? user, Action? success, Action? error) { }

    void GetUserByTag(string tag, GetUser success, Action? error) { }

    /// <param name="friendSource">Where the two have met.</param>
    void InviteFriend(QVUserModel? user, string friendSource, Action<QVFriendRequestModel?>? success, Action? error) { }

    void BlockPlayer(QVUserModel? user, Action? success, Action? error) { }

    void UnblockPlayer(QVUserModel? user, Action? success, Action? error) { }

    void SetUserShowHideStatus(QVUserModel? user, bool isHidden, Action? success, Action? error) { }

    /// <summary>
    /// By default nobody counts as hidden, so a service that stores the hidden state has to
    /// override this as well as SetUserShowHideStatus.
    /// </summary>
    bool IsUserHidden(QVUserModel? user) => false;

    void GetNPCs(GetFriends success, Action? error) { }

    // ---- Gifts, and what waits for an answer ----

    /// <param name="error">Gets what was wrong.</param>
    void SendGiftToUser(QVUserModel? user, QVGiftModel gift, Action? success, Action<int>? error) { }

    void GetRequestsList(Action<List<QVBaseRequestModel>?> success, Action? error) { }

    int GetRequestCount() => 0;

    void RespondGiftRequest(string giftKey, int responseType, Action<List<string>>? success, Action? error) { }

    void RespondGiftRequestBulk(List<string> giftKeys, int responseType, Action<List<string>>? success, Action? error) { }

    /// <summary>
    /// The answers are the numbers in KHSocialGBSModuleConsts.FriendRequestResponseType: 0 accepts,
    /// 1 rejects, 3 rejects and blocks. There is no 2 among them.
    /// </summary>
    void RespondFriendRequest(QVFriendRequestModel friendRequest, int responseType, Action<string?>? success, Action? error) { }

    bool HasUserBeenSentGift(QVUserModel? user);

    /// <summary>
    /// Being in cooldown doesn't mean that no gift is left. In QVNakamaFriendService it holds from
    /// the first gift on, so ask GetNumberOfGiftsLeftToSend whether another can be sent.
    /// </summary>
    bool IsGiftingInCooldown();

    string GetFormattedGiftCooldown();

    int GetNumberOfGiftsLeftToSend();

    // ---- Finding friends ----

    void GetFindFriendsList(int count, GetUsers success, Action? error) { }

    string GetFormattedFindFriendsCooldown();

    bool IsSuggestionsCacheExpired();

    /// <summary>
    /// Concerns one user who was invited as a friend, unlike GetSocialInvitesSent, which is a bare
    /// count and the one that QVNakamaFriendService measures for the creature.
    /// </summary>
    bool HasInviteBeenSent(QVUserModel? user);

    int GetSocialInvitesSent();

    void SocialInviteSent(Action<bool>? callback) { }

    bool IsSocialInviteInCooldown();

    string GetFormattedInviteCooldown();

    /// <summary>Whoever has invited enough players gets a creature.</summary>
    bool CanClaimSocialDragon();

    void TryClaimSocialDragon(Action<bool>? callback) { }

    // ---- Accounts ----

    void LinkFacebook(Action<bool>? callback) { }

    void SetAsSecondaryDevice(string tag, Action<bool>? callback) { }

    void HijackFacebookLink(Action<bool>? callback) { }
}
