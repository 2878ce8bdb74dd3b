namespace Corvalis.Brambleton;

/// <summary>Knows what others see of the player.</summary>
public partial interface ISocialModuleFriendService
{
    bool IsAuthenticated();

    /// <summary>Whether this player may have friends.</summary>
    bool IsSocialModuleEnabled();

    /// <summary>What friends see of the player; null if he has left.</summary>
    QVUserModel.Player? GetMyUserModel();

    bool HasCampProfileBeenSet();

    void SetProfileInfo(string campName, string profilePicUrl, int sex, Action? success = null, Action? error = null);

    void SetUserStats(int dragonPower, int starCount, int score, int dragonsDiscovered, string bestLevelId, Action? success = null, Action? error = null) { }
}
