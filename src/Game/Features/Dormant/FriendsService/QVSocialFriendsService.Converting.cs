/*
 * Turns the back end's answers into the game's models. Nearly everything rests on the conversion
 * of a single profile, which the converters of friends, requests and gifts call for the person
 * concerned. The list versions go through ConvertAll, which gives null for a missing or empty list
 * and drops entries that convert to null. Nothing here keeps state, so callers pass in the player
 * himself where a model needs him.
 */
namespace Corvalis.Brambleton;

/// <remarks>What the back end says, in the words of the game.</remarks>
public sealed partial class QVSocialFriendsService
{
    /// <summary>
    /// T lets the same code fill a plain user, a friend or the player himself. Without a
    /// MetaProfile the numbers become 0 and the best level an empty text.
    /// </summary>
    public static T? convertPlayerProfileROToUserModel<T>(PlayerProfileRO? profile) where T : QVUserModel, new() => profile is null ? null : new()
    {
        Id = profile.QVClientID,
        Tag = profile.PlayerTag,
        Name = profile.PlayerName,
        CampName = profile.CampName,
        ProfilePicUrl = profile.ProfilePictureURL,
        DragonPower = profile.MetaProfile?.DragonPower ?? 0,
        DragonsDiscovered = profile.MetaProfile?.DragonsDiscovered ?? 0,
        Score = profile.MetaProfile?.Score ?? 0,
        StarCount = profile.MetaProfile?.StarCount ?? 0,
        BestLevelId = profile.MetaProfile?.BestLevelId ?? "",
    };

    /// <summary>
    /// Null means that there was nothing to convert. If there were entries but none could be
    /// converted, the list is empty instead, so callers have to expect both.
    /// </summary>
    public static List<QVUserModel>? convertPlayerProfileROListToUserModelList(List<PlayerProfileRO>? profiles) =>
        ConvertAll(profiles, convertPlayerProfileROToUserModel<QVUserModel>);

    public static List<QVUserModel.Friend>? convertFriendPlayerProfileListROToUserModelList(List<FriendPlayerProfileRO>? friends) => ConvertAll(friends, static friend =>
    {
        // A friend without a profile is left out of the list. This check must come first, as the
        // line below reads ProfileData without asking again.
        if (convertPlayerProfileROToUserModel<QVUserModel.Friend>(friend.ProfileData) is not { } user) return null;
        (user.Source, user.Status, user.ProfileType) = (friend.Source, friend.Status, friend.ProfileData!.ProfileType);
        return user;
    });

    /// <summary>
    /// This answer's two people are supplied by the caller; only key, source and status are read
    /// from it.
    /// </summary>
    public static QVFriendRequestModel? convertFriendRequestROToQVFriendRequestModel(SendFriendRequestRO? request, QVUserModel? from, QVUserModel? to) =>
        request is null ? null : new(from, to, request.RequestKey, request.Source, request.Status);

    /// <summary>
    /// Made for requests that came in: the requester is the sender and the player himself the
    /// receiver.
    /// </summary>
    public static QVFriendRequestModel? convertActiveFriendRequestROToQVFriendRequestModel(ActiveFriendRequestRO? request, QVUserModel? ownUser) =>
        request is null ? null : new(convertPlayerProfileROToUserModel<QVUserModel>(request.RequesterPlayerProfile), ownUser, request.RequestKey, request.FriendSource, request.RequestStatus);

    public static List<QVFriendRequestModel>? convertActiveFriendRequestROListToQVFriendRequestModelList(List<ActiveFriendRequestRO>? requests, QVUserModel? ownUser) =>
        ConvertAll(requests, request => convertActiveFriendRequestROToQVFriendRequestModel(request, ownUser));

    /// <summary>
    /// Puts the other person first, as the sender, and the player second. It therefore suits
    /// received gifts; for sent ones the two would be the wrong way round.
    /// </summary>
    public static QVGiftRequestModel? convertGiftRequestROToQVGiftRequestModel(GiftRequestRO? gift, QVUserModel? ownUser) =>
        gift is null ? null : new(convertPlayerProfileROToUserModel<QVUserModel>(gift.ParticipantPlayerProfile), ownUser, gift.RequestKey, gift.GiftID);

    public static List<QVGiftRequestModel>? convertGiftRequestROListToQVGiftRequestModelList(List<GiftRequestRO>? gifts, QVUserModel? ownUser) =>
        ConvertAll(gifts, gift => convertGiftRequestROToQVGiftRequestModel(gift, ownUser));

    /// <returns>Null for nothing at all.</returns>
    static List<B>? ConvertAll<A, B>(List<A>? list, Func<A, B?> convert) where B : class => list is { Count: > 0 } ? [.. list.Select(convert).OfType<B>()] : null;
}
