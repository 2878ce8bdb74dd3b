/*
 * Keeps the player's allowances: gifts to send, suggestions of new friends, and invitations that
 * count towards a creature. Each has a point in time stored as ticks in the player's save, and its
 * pause lasts while that point lies after the server's time. Sending the last gift starts the gift
 * pause, and GetNumberOfGiftsLeftToSend is what ends it by clearing the counts. Fetching
 * suggestions and counting an invitation start their own pauses. The ids of those who got a gift
 * are kept apart, through the persistency service.
 */
using System.Text.Json;
using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <remarks>How many gifts the player may send, whom he is offered to meet, and what he gets for inviting others. The counts stand in <see cref="QVPlayer"/>.</remarks>
public sealed partial class QVSocialFriendsService
{
    const int NUMBER_OF_GIFTS_TO_SEND = 5, InvitesForSocialDragon = 4;
    /// <summary>
    /// An invitation counted at 18:00 lets the next one count from 17:00 on the following day.
    /// </summary>
    const int HoursBetweenInvites = 23;

    /// <summary>Under a key without a name.</summary>
    const string PERSISTENCY_KEY__LOCAL_GIFT_SENT_USERS = "";

    List<QVGiftRequestModel> sentGiftRequestListLocalCopy = [], receivedGiftRequestListLocalCopy = [];
    /// <summary>
    /// Call PersistGiftedUsers after each change, or the stored list falls behind this one.
    /// </summary>
    List<string> giftSentDuringCooldownUserIDLocalPersistedList = [];

    static int _giftsSent
    {
        get => Game.player.giftsSent;
        set => Game.player.giftsSent = value;
    }

    static int _numberOfInvitesSent
    {
        get => Game.player.invitesSent;
        set => Game.player.invitesSent = value;
    }

    /// <summary>
    /// Stored as ticks. A stored 0 is the first day of the year 1, which lies in the past and
    /// therefore means no pause.
    /// </summary>
    static DateTime _timeStampOfGiftReset
    {
        get => new(Game.player.giftResetTime);
        set => Game.player.giftResetTime = value.Ticks;
    }

    static DateTime _timestampOfFindFriendsReset
    {
        get => new(Game.player.findFriendsResetTime);
        set => Game.player.findFriendsResetTime = value.Ticks;
    }

    static DateTime _timestampOfInviteReset
    {
        get => new(Game.player.inviteResetTime);
        set => Game.player.inviteResetTime = value.Ticks;
    }

    /// <summary>
    /// Can't fall below 0, although the count goes past the allowance: after the fifth gift
    /// _giftsSent stands at 6, and 5 - 6 becomes 0.
    /// </summary>
    static int _numberOfGiftsLeftToSend => Math.Max(0, NUMBER_OF_GIFTS_TO_SEND - _giftsSent);

    /// <summary>
    /// The device's UTC time, moved by the seconds the timer service gives as the difference. All
    /// pauses are set and compared with this, so they must not be mixed with the local clock.
    /// </summary>
    static DateTime ServerNow => Clock.UtcDate.AddSeconds(QVServices.GetTimerService().RemoteLocalTimeDelta);

    void IService.OnAwake()
    {
        string stored = persistencyService.GetString(PERSISTENCY_KEY__LOCAL_GIFT_SENT_USERS);
        // With nothing stored yet, the empty list is written. If reading yields null, the list
        // starts empty too.
        if (stored == "") PersistGiftedUsers();
        else giftSentDuringCooldownUserIDLocalPersistedList = QVJson.TryRead<List<string>>(stored) ?? [];
    }

    // ---- Gifts ----

    public bool IsGiftingInCooldown() => _timeStampOfGiftReset > ServerNow;

    /// <summary>
    /// A pause that has just run out would give negative seconds, so they are held at 0.
    /// </summary>
    public string GetFormattedGiftCooldown() => Terms.Say("Script/Event_Camp_Side_Button_Before",
        $"\n{Timer.GetDisplayString(Math.Max(0, (float)(_timeStampOfGiftReset - ServerNow).TotalSeconds), addLeadingZeros: false)}");

    /// <summary>Whoever asks after the pause gives anew.</summary>
    public int GetNumberOfGiftsLeftToSend()
    {
        // Asking has an effect: this is where a used-up allowance is filled again. It happens only
        // when none is left and the pause is over; with three of five sent, no pause has begun and
        // two remain. SendGiftToUser doesn't refill, so this must be called before sending after a
        // pause.
        if (_numberOfGiftsLeftToSend == 0 && !IsGiftingInCooldown())
        {
            _giftsSent = 0;
            ownPlayer?.GiftRecipients.Clear();
            giftSentDuringCooldownUserIDLocalPersistedList.Clear();
            PersistGiftedUsers();
        }
        return _numberOfGiftsLeftToSend;
    }

    /// <summary>
    /// Looks in the list held in memory, not in the persisted one. A user who is null or has an
    /// empty id counts as not having been sent anything.
    /// </summary>
    public bool HasUserBeenSentGift(QVUserModel? user) => user is { Id: not "" } && sentGiftRequestListLocalCopy.Exists(gift => gift.To?.Id == user.Id);

    /// <summary>One gift too many is no question.</summary>
    public void SendGiftToUser(QVUserModel? user, QVGiftModel gift, Action? success, Action<int>? error)
    {
        // Returns without calling either callback. A request that fails later reports -1, which is
        // ServerError in GiftErrorCode.
        if (_numberOfGiftsLeftToSend < 1 || HasUserBeenSentGift(user)) return;
        Ask(new SendGiftRequest(gift.PlayerId, gift.GiftId, _ =>
        {
            // Counted only after the back end has agreed, and before the check below: the fifth
            // gift brings 4 to 5, leaves none and so starts the pause.
            _giftsSent++;
            if (_numberOfGiftsLeftToSend == 0) StartGiftingCooldown();
            sentGiftRequestListLocalCopy.Add(new(ownPlayer, user, "", gift.GiftId));
            giftSentDuringCooldownUserIDLocalPersistedList.Add(user?.Id ?? "");
            PersistGiftedUsers();
            success?.Invoke();
        }, _ => error?.Invoke(-1)));
    }

    public void GetGiftRequestLists(Action<List<QVGiftRequestModel>?> success, Action? error) =>
        Ask(new GetGiftListsRequest(FetchReceivedGiftsListFlag: true, FetchSentGiftsListFlag: false, answer =>
        {
            var received = convertGiftRequestROListToQVGiftRequestModelList(answer.ReceivedGiftsList, ownPlayer);
            sentGiftRequestListLocalCopy = [];
            // A list of its own, so that a caller who changes the one he is given doesn't change
            // this. No gifts means an empty list here but null for the caller.
            receivedGiftRequestListLocalCopy = [.. received ?? []];
            success(received);
        }, Failed(error)));

    public void RespondGiftRequest(string giftKey, int responseType, Action<List<string>>? success, Action? error) =>
        Ask(new RespondGiftRequestRequest(giftKey, responseType, _ => success?.Invoke([]), Failed(error)));

    /// <summary>It is about all gifts that wait.</summary>
    public void RespondGiftRequestBulk(List<string> giftKeys, int responseType, Action<List<string>>? success, Action? error) =>
        Ask(new RespondGiftRequestBulkRequest(responseType, _ => success?.Invoke([]), Failed(error)));

    // ---- Finding friends ----

    public bool IsSuggestionsCacheExpired() => false;

    public bool IsFindFriendsResetInCooldown() => _timestampOfFindFriendsReset > ServerNow;

    public string GetFormattedFindFriendsCooldown() => TimeUntil(_timestampOfFindFriendsReset);

    /// <summary>For a day they are the same ones.</summary>
    public void GetFindFriendsList(int count, Action<List<QVUserModel>?> success, Action? error)
    {
        // Takes one of three ways. Outside the pause it asks for new people, remembers their ids
        // and starts a pause of one day. During the pause it asks for the profiles of the
        // remembered ids, so names and scores are current while the people stay the same. If no
        // ids are left, it answers null at once.
        if (!IsFindFriendsResetInCooldown())
            Ask(new GetRandomFriendSuggestionsRequest(count, answer =>
            {
                var users = convertPlayerProfileROListToUserModelList(answer.RandomFriendSuggestions);
                success(users);
                Game.player.cachedFindFriendsIds = [.. (users ?? []).Select(static user => user.Id)];
                _timestampOfFindFriendsReset = ServerNow.AddDays(1);
            }, Failed(error)));
        else if (Game.player.cachedFindFriendsIds is { Count: > 0 } known)
            Ask(new GetPlayerProfileByIDListGBSRequest(known, answer => success(convertPlayerProfileROListToUserModelList(answer.PlayerProfiles)), Failed(error)));
        else success(null);
    }

    public bool HasInviteBeenSent(QVUserModel? user) => false;

    // ---- What invitations bring ----

    public int GetSocialInvitesSent() => _numberOfInvitesSent;

    public bool IsSocialInviteInCooldown() => _timestampOfInviteReset > ServerNow;

    public string GetFormattedInviteCooldown() => Terms.Say("Script/Friend_Social_Dragon_Come_Back", TimeUntil(_timestampOfInviteReset));

    /// <summary>One a day counts.</summary>
    public void SocialInviteSent(Action<bool>? callback)
    {
        // Must be decided before the next line, which starts the pause. The callback learns
        // whether this invitation counted.
        bool counts = !IsSocialInviteInCooldown();
        if (counts) (_timestampOfInviteReset, _numberOfInvitesSent) = (ServerNow.AddHours(HoursBetweenInvites), _numberOfInvitesSent + 1);
        callback?.Invoke(counts);
    }

    public bool CanClaimSocialDragon() => _numberOfInvitesSent >= InvitesForSocialDragon;

    public void TryClaimSocialDragon(Action<bool>? callback)
    {
        // Kept before the count is cleared, since asking again afterwards would give false. The
        // count goes to 0 even from above 4.
        bool isEarned = CanClaimSocialDragon();
        if (isEarned) _numberOfInvitesSent = 0;
        callback?.Invoke(isEarned);
    }

    /// <summary>
    /// A date that has passed gives a span of zero, not a negative one.
    /// </summary>
    static string TimeUntil(DateTime date) => UIGlobal.GetFormatTime(date > ServerNow ? date - ServerNow : default);

    /// <summary>
    /// Writes a new list without the given ids, doubles and empty ids: from a, a, b with b given, a
    /// remains. Later calls of GetFindFriendsList during the pause then no longer offer those
    /// people.
    /// </summary>
    static void ForgetSuggestions(List<string> ids) => Game.player.cachedFindFriendsIds = [.. Game.player.cachedFindFriendsIds.Distinct().Where(id => id != "" && !ids.Contains(id))];

    /// <summary>The gift that uses up the allowance counts twice.</summary>
    static void StartGiftingCooldown() => (_giftsSent, _timeStampOfGiftReset) = (_giftsSent + 1, ServerNow.AddDays(1));

    /// <summary>
    /// Replaces the stored text with the whole list as JSON and has it flushed at once.
    /// </summary>
    void PersistGiftedUsers() =>
        persistencyService.SetString(PERSISTENCY_KEY__LOCAL_GIFT_SENT_USERS, JsonSerializer.Serialize(giftSentDuringCooldownUserIDLocalPersistedList), flush: true);
}
