namespace Corvalis.Brambleton;

/// <summary>Opens the page about somebody.</summary>
/// <param name="showExtraInfo">It is about another player, and what he has is fetched.</param>
/// <param name="firebaseId">None for the player himself.</param>
/// <param name="campName">If the caller knows it already.</param>
/// <param name="avatar">If the caller knows it already.</param>
public sealed class ProfileModalDefinition(bool showExtraInfo, string? firebaseId = null, string? campName = null, string? avatar = null)
    : ModalDialogDefinition(Doors.Profile)
{
    public bool showExtraInfo { get; } = showExtraInfo;
    public string? curFirebaseId => firebaseId;
    public string? rankCampName => campName;
    public string? rankAvatarUrl => avatar;

    /// <summary>Fetches what he lets others see, by his id. Without it, the friends' cloud is asked.</summary>
    public Action<string, Action<SaveData_RankUserExtraInfo?>> Ask { get; init; } = FirestoreSocialDataManager.RequestGetUserBaseInfo;

    /// <summary>The player is his guest.</summary>
    public bool isVisitCamp { get; init; }

    /// <summary>Opened from the list of friends.</summary>
    public bool isSocialFirend { get; init; }
}
