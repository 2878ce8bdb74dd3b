/*
 * Speaks to the back end about the player, his friends and their requests. A method wraps its
 * question in a request and gives it to Ask; the answer is converted, kept as a local copy where
 * one is needed, and passed to the caller's callback. The player's own profile becomes known
 * through SetUserStats or SetProfileInfo, and until then GetMyUserModel returns null. Methods that
 * need no answer call their callback at once.
 */
using Corvalis.Module.Core;
using Corvalis.Module.Services.Database;

namespace Corvalis.Brambleton;

/// <summary>The player's friends as a back end knows them. The game's start would have to name it in place of <see cref="QVNakamaFriendService"/>, which does without one.</summary>
public sealed partial class QVSocialFriendsService : ISocialModuleFriendService, IService
{
    /// <summary>
    /// Set from outside by way of the attribute. OnAwake already reads from it, so it has to be
    /// filled before that.
    /// </summary>
    [ServiceDependency(typeof(IPersistencyService))]
    readonly IPersistencyService persistencyService = null!;

    /// <summary>The player himself, once the back end has told who he is.</summary>
    QVUserModel.Player? ownPlayer;

    /// <summary>
    /// Replaced as a whole by each answer, never filled with null: no friends means an empty list.
    /// </summary>
    List<QVUserModel.Friend> activeFriendsListLocalCopy = [], hiddenFriendsListLocalCopy = [], blockedPlayersListLocalCopy = [];
    List<QVFriendRequestModel> receivedFriendRequestsListLocalCopy = [];
    bool _needsRefresh;

    public bool IsAuthenticated() => true;

    public void Authenticate(Action<bool>? callback) => callback?.Invoke(true);

    public bool IsSocialModuleEnabled() => true;

    public QVUserModel.Player? GetMyUserModel() => ownPlayer;

    /// <summary>
    /// False as long as the player's own profile isn't known, not only when his camp has no name.
    /// </summary>
    public bool HasCampProfileBeenSet() => ownPlayer is { CampName: not "" };

    /// <summary>Whether the player has accepted somebody since his friends were asked for.</summary>
    public bool NeedsRefresh() => _needsRefresh;

    /// <summary>
    /// Mind the order: the request takes the star count before the dragon power, while this method
    /// takes them the other way round. Both are int, so the compiler wouldn't notice a swap.
    /// </summary>
    public void SetUserStats(int dragonPower, int starCount, int score, int dragonsDiscovered, string bestLevelId, Action? success = null, Action? error = null) =>
        Ask(new UpdatePlayerMetaProfileRequest(new(starCount, dragonPower, score, dragonsDiscovered, bestLevelId), answer => TakeOwn(answer, success), Failed(error)));

    /// <summary>The back end doesn't ask who somebody is.</summary>
    public void SetProfileInfo(string campName, string profilePicUrl, int sex, Action? success = null, Action? error = null) =>
        Ask(new UpdatePlayerProfileCampDataRequest(campName, profilePicUrl, answer => TakeOwn(answer, success), Failed(error)));

    // ---- Friends ----

    public void GetFriendLists(Action<List<QVUserModel.Friend>?> success, Action? error) => Ask(new GetFriendListsRequest(true, true, true, answer =>
    {
        // May be null when there are no friends, and is handed to the caller like that. The copy
        // below is a separate list.
        var active = convertFriendPlayerProfileListROToUserModelList(answer.ActiveFriendsList);
        activeFriendsListLocalCopy = [.. active ?? []];
        hiddenFriendsListLocalCopy = convertFriendPlayerProfileListROToUserModelList(answer.HiddenFriendsList) ?? [];
        blockedPlayersListLocalCopy = convertFriendPlayerProfileListROToUserModelList(answer.BlockedPlayersList) ?? [];
        success(active);
        // Cleared only after a successful answer; if the question fails, the friends still count
        // as out of date.
        _needsRefresh = false;
    }, Failed(error)));

    /// <summary>Nobody of that tag is no answer.</summary>
    public void GetUserByTag(string tag, Action<QVUserModel?> success, Action? error) => Ask(new GetPlayerProfileByTagGBSRequest(tag, answer =>
    {
        // For an unknown tag neither callback runs, so a caller who shows a spinner can't rely on
        // one of them to end it.
        if (convertPlayerProfileROToUserModel<QVUserModel>(answer.PlayerProfile) is { } user) success(user);
    }, Failed(error)));

    public void InviteFriend(QVUserModel? user, string friendSource, Action<QVFriendRequestModel?>? success, Action? error) =>
        Ask(new SendFriendRequestRequest(user?.Id ?? "", friendSource, answer =>
        {
            // The answer is completed with the player as sender and the invited user as receiver.
            success?.Invoke(convertFriendRequestROToQVFriendRequestModel(answer.SendFriendRequest, ownPlayer, user));
            // Whoever has been invited is no longer offered among the remembered suggestions.
            if (user is not null) ForgetSuggestions([user.Id]);
        }, Failed(error)));

    public void BlockPlayer(QVUserModel? user, Action? success, Action? error)
    {
        // Nobody to block is reported as a failure at once, without asking the back end.
        if (user is null) error?.Invoke();
        else Ask(new BlockPlayerRequest(user.Id, _ => success?.Invoke(), Failed(error)));
    }

    public void UnblockPlayer(QVUserModel? user, Action? success, Action? error)
    {
        if (user is null) error?.Invoke();
        else Ask(new UnblockPlayerRequest(user.Id, _ => success?.Invoke(), Failed(error)));
    }

    public void SetUserShowHideStatus(QVUserModel? user, bool isHidden, Action? success, Action? error) => success?.Invoke();

    public void GetFriendsRequestsList(Action<List<QVFriendRequestModel>?> success, Action? error) => Ask(new GetFriendRequestsRequest(answer =>
    {
        var requests = convertActiveFriendRequestROListToQVFriendRequestModelList(answer.ActiveFriendRequestsList, ownPlayer);
        receivedFriendRequestsListLocalCopy = [.. requests ?? []];
        // Covers invitations already under way according to the back end, including those this
        // session didn't send.
        ForgetSuggestions(answer.ActiveSentFriendRequestsIDList ?? []);
        success(requests);
    }, Failed(error)));

    public void RespondFriendRequest(QVFriendRequestModel friendRequest, int responseType, Action<string?>? success, Action? error) =>
        Ask(new RespondFriendRequestRequest(friendRequest.RequestKey, responseType, answer =>
        {
            // Only ever switches the flag on: rejecting somebody after accepting another leaves it
            // true until GetFriendLists has succeeded.
            _needsRefresh |= responseType == KHSocialGBSModuleConsts.FriendRequestResponseType.ACCEPT;
            success?.Invoke(answer.RequestKey);
        }, Failed(error)));

    // ---- Somebody's garden ----

    public void VisitCamp(QVUserModel? user, Action? success, Action? error)
    {
        if (user is null)
        {
            EngineLog.Error("Failed to load friend camp: GetPlayerCampData failed");
            error?.Invoke();
            return;
        }
        // The user's id is handed over along with him, and both callbacks are left to the visit.
        QVFriendCamp.Visit(user, user.Id, success, error);
    }

    // ---- Accounts ----

    public void LinkFacebook(Action<bool>? callback) => callback?.Invoke(true);

    public void SetAsSecondaryDevice(string tag, Action<bool>? callback) => callback?.Invoke(true);

    public void HijackFacebookLink(Action<bool>? callback) => callback?.Invoke(true);

    /// <summary>
    /// Without a social module the question is dropped, and neither of its callbacks runs.
    /// </summary>
    static void Ask<T>(KHSocialRequest<T> request) where T : BaseKHGBSResponse, new() => GameBackend.KHSocialModule?.Ask(request);

    /// <summary>
    /// Fits the caller's plain callback to what a request expects. The exception is discarded, so
    /// callers learn that it failed but not why.
    /// </summary>
    static Action<GameBackendServiceException> Failed(Action? error) => _ => error?.Invoke();

    /// <summary>
    /// Stores the new profile before calling back, so that the caller already finds it in
    /// GetMyUserModel. An answer without a profile sets the player to null.
    /// </summary>
    void TakeOwn(ProfileResponse answer, Action? success)
    {
        ownPlayer = convertPlayerProfileROToUserModel<QVUserModel.Player>(answer.PlayerProfile);
        success?.Invoke();
    }
}
