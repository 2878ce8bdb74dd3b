namespace Corvalis.Brambleton;

/// <summary>A player in a list of the back end's, as flat as it is sent.</summary>
public sealed record QVSocialPlayer(
    string PlayerID = "", string PlayerTag = "", string PlayerName = "", string CampName = "", string ProfilePictureURL = "",
    int DragonPower = 0, int DragonsDiscovered = 0, int Score = 0, int StarCount = 0, string BestLevelID = "", bool IsOwnProfile = false);

public sealed record QVSocialPlayerList(List<QVSocialPlayer> PlayerList);
