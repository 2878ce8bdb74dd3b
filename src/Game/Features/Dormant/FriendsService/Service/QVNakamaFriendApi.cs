/*
 * Defines the JSON shapes exchanged with the friends' back end, as records without behaviour. Each
 * property names its key explicitly, so a C# member can be renamed freely, while a changed key
 * string breaks the exchange. QVUserModel.FromNakamaUser turns a User into the game's model, and
 * QVUserModel.GetStats goes the other way and makes Stats.
 */
using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>What the back end of friends says, and is told.</summary>
public static class QVNakamaFriendApi
{
    /// <summary>
    /// The "property:" target is needed: on a record parameter the attribute would otherwise apply
    /// to the constructor's parameter, where JsonPropertyName is not allowed.
    /// </summary>
    public sealed record UpdateInfo([property: JsonPropertyName("display_name")] string DisplayName, [property: JsonPropertyName("avatar_url")] string AvatarUrl);

    public sealed record UpdateInfoResponse([property: JsonPropertyName("tag")] string Tag);

    /// <summary>
    /// FromNakamaUser reads straight through Metadata, so it has to be present in a user that is
    /// converted.
    /// </summary>
    public sealed record User(
        [property: JsonPropertyName("id")] string Id, [property: JsonPropertyName("display_name")] string DisplayName,
        [property: JsonPropertyName("avatar_url")] string AvatarUrl, [property: JsonPropertyName("metadata")] UserMetadata Metadata);

    public sealed record UserMetadata(
        [property: JsonPropertyName("tag")] string Tag, [property: JsonPropertyName("best_level")] string BestLevel,
        [property: JsonPropertyName("velmarc_id")] string VelmarcId, [property: JsonPropertyName("dragon_power")] int DragonPower,
        [property: JsonPropertyName("dragons_discovered")] int DragonsDiscovered, [property: JsonPropertyName("score")] int Score,
        [property: JsonPropertyName("stars")] int Stars, [property: JsonPropertyName("disabled")] bool Disabled);

    /// <summary>
    /// Four of the five values are neighbouring ints, so swapped arguments still compile. Keep this
    /// order in step with QVUserModel.GetStats.
    /// </summary>
    public sealed record Stats(
        [property: JsonPropertyName("best_level")] string BestLevel, [property: JsonPropertyName("dragon_power")] int DragonPower,
        [property: JsonPropertyName("dragons_discovered")] int DragonsDiscovered, [property: JsonPropertyName("score")] int Score,
        [property: JsonPropertyName("stars")] int Stars);

    /// <summary>
    /// Gifts and invites each carry a reset time of their own, so the two limits run independently.
    /// </summary>
    public sealed record Metadata([property: JsonPropertyName("gifts")] Gifts Gifts, [property: JsonPropertyName("invite")] Invites Invite);

    public sealed record Gifts([property: JsonPropertyName("recipients")] string[] Recipients, [property: JsonPropertyName("reset_timestamp")] long ResetTimestamp);

    public sealed record Invites(
        [property: JsonPropertyName("rewards_claimed")] int RewardsClaimed, [property: JsonPropertyName("invites_sent")] int InvitesSent,
        [property: JsonPropertyName("reset_timestamp")] long ResetTimestamp);

    public sealed record Invite([property: JsonPropertyName("timestamp")] long Timestamp);

    public sealed record Gift([property: JsonPropertyName("gift_id")] string GiftId);

    /// <summary>
    /// The envelope shared by different answers; T decides how the payload is read. The status code
    /// is part of the body, so it is known only after parsing.
    /// </summary>
    public sealed record Response<T>([property: JsonPropertyName("status_code")] int StatusCode, [property: JsonPropertyName("payload")] T Payload);

    public sealed record NotificationResponse([property: JsonPropertyName("success")] bool Success, [property: JsonPropertyName("cursor")] string Cursor);

    public sealed record VisitResponse([property: JsonPropertyName("success")] bool Success, [property: JsonPropertyName("data")] Visit Data);

    /// <summary>
    /// Both are strings, so their contents arrive unparsed and need a second step; a JSON object in
    /// either place would not fit.
    /// </summary>
    public sealed record Visit([property: JsonPropertyName("camp")] string Camp, [property: JsonPropertyName("dragons")] string Dragons);
}
