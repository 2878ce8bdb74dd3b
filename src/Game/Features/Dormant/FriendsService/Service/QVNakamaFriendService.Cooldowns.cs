/*
 * Answers questions about limits and cooldowns from data at hand, without a request to the back
 * end. Gift and invite counts come from GetMyUserModel, pending invites and requests from the two
 * books, and suggestions from Prefs, where the list and its expiry have separate keys. Gift and
 * invite resets are compared in Unix seconds, but the suggestions' expiry is stored in DateTime
 * ticks, so the two must not be mixed.
 */
using System.Globalization;
using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>How often the player may give and invite, and whom he was offered to meet.</remarks>
public sealed partial class QVNakamaFriendService
{
    const int GIFT_LIMIT = 5, INVITE_LIMIT = 4;
    const int SectionsOfTime = 3;
    const string Suggestions = "__friends_cache", SuggestionsUntil = "__friends_cache_timestamp";

    static readonly TimeSpan SuggestionsLast = TimeSpan.FromHours(4);

    readonly FriendsBook _friendsBook = new();
    readonly NotificationsBook _notifications = new();

    static long Now => new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds();

    /// <summary>
    /// Answers before it returns, with a new list on each call, and never uses error.
    /// </summary>
    public void GetNPCs(Action<List<QVUserModel.Friend>?> success, Action? error)
    {
        const string TraderId = "10000000000000000000000000000001", Trader = "Trader Camp";
        success([new()
        {
            ProfileType = QVUserModel.Friend.Npc, Id = TraderId, VelmarcId = TraderId, Tag = "AAAAAAAAAA", ProfilePicUrl = "Profile_picture_7", Name = Trader, CampName = Trader,
            DragonPower = 500, DragonsDiscovered = 1000, Score = 500, StarCount = 500,
        }]);
    }

    public int GetRequestCount() => _notifications.GetCount();

    public bool HasInviteBeenSent(QVUserModel? user) => user is { Id: not "" } && _friendsBook.IsPending(user.Id);

    partial void ForgetFriends()
    {
        _friendsBook.Clear();
        _notifications.Clear();
        ClearSuggestionCache();
    }

    /// <summary>
    /// Seven gifts sent give 0, not -2; without a user model none count as sent, which gives 5.
    /// </summary>
    int GetGiftsRemaining() => Math.Max(GIFT_LIMIT - (GetMyUserModel()?.GiftsSent ?? 0), 0);

    bool IsGiftingCooldownExpired() => GetMyUserModel() is { } me && me.GiftResetTimestamp < Now;

    /// <summary>
    /// Once the reset time has passed, the old recipients no longer count: with two gifts sent and
    /// the reset behind us, this is false for everybody.
    /// </summary>
    public bool HasUserBeenSentGift(QVUserModel? user) =>
        user is not null && !(IsGiftingCooldownExpired() && GetGiftsRemaining() < GIFT_LIMIT) && GetMyUserModel()?.GiftRecipients.Contains(user.Id) == true;

    /// <summary>
    /// Starts with the first gift, not the last: after one of five this is true while four can
    /// still be sent.
    /// </summary>
    public bool IsGiftingInCooldown() => GetGiftsRemaining() < GIFT_LIMIT && !IsGiftingCooldownExpired();

    public int GetNumberOfGiftsLeftToSend() => IsGiftingCooldownExpired() ? GIFT_LIMIT : GetGiftsRemaining();

    public string GetFormattedGiftCooldown() => GetMyUserModel() is { } me ? Terms.Say("Script/Event_Camp_Side_Button_Before", $"\n{Write(me.GiftResetTimestamp - Now)}") : "";

    public int GetSocialInvitesSent() => GetMyUserModel()?.InvitesSent ?? 0;

    /// <summary>
    /// At the very second of the reset this is already false, while gifts still wait, since
    /// IsGiftingCooldownExpired wants the reset to be strictly earlier.
    /// </summary>
    public bool IsSocialInviteInCooldown() => GetMyUserModel() is { } me && me.InviteResetTimestamp > Now;

    public string GetFormattedInviteCooldown() => GetMyUserModel() is { } me
        ? Terms.Say("Script/Friend_Social_Dragon_Come_Back", UIGlobal.GetFormatTime(Math.Max(0, me.InviteResetTimestamp - Now))) : "";

    public bool CanClaimSocialDragon() => GetSocialInvitesSent() >= INVITE_LIMIT;

    public bool IsSuggestionsCacheExpired() => GetSuggestionTimestamp() < Clock.UtcDate;

    public string GetFormattedFindFriendsCooldown() => Write((long)(GetSuggestionTimestamp() - Clock.UtcDate).TotalSeconds);

    public static List<QVUserModel> ReadCachedSuggestions() => Prefs.GetString(Suggestions) is { Length: > 0 } text ? QVJson.TryRead<List<QVUserModel>>(text) ?? [] : [];

    public static void CacheSuggestions(IEnumerable<QVUserModel> users) => Prefs.SetString(Suggestions, JsonSerializer.Serialize(users.ToArray()));

    public static void RemoveCachedSuggestion(string userId)
    {
        var users = ReadCachedSuggestions();
        // Writes only if the user was found, and leaves the expiry as it was.
        if (users.Find(it => it.Id == userId) is { } known && users.Remove(known)) CacheSuggestions(users);
    }

    public static void ClearSuggestionCache()
    {
        Prefs.DeleteKey(Suggestions);
        Prefs.DeleteKey(SuggestionsUntil);
    }

    /// <summary>
    /// Renews only the expiry, four hours from now; the list itself is saved by CacheSuggestions.
    /// </summary>
    public static void ResetSuggestionsCampTimestamp() =>
        Prefs.SetString(SuggestionsUntil, (Clock.UtcDate + SuggestionsLast).Ticks.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// The range check keeps the DateTime constructor from throwing. A missing or unusable value
    /// gives the year 1, which counts as expired.
    /// </summary>
    static DateTime GetSuggestionTimestamp() =>
        long.TryParse(Prefs.GetString(SuggestionsUntil), CultureInfo.InvariantCulture, out long ticks) && ticks >= 0 && ticks <= DateTime.MaxValue.Ticks ? new(ticks) : default;

    /// <summary>
    /// A time already past is shown as zero instead of a negative span.
    /// </summary>
    static string Write(long seconds) => Timer.GetDisplayString(Math.Max(0, seconds), addLeadingZeros: false, SectionsOfTime);
}
