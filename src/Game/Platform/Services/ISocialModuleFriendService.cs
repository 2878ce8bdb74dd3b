namespace Corvalis.Brambleton;

/// <summary>Knows the player's friends, and what they see of him.</summary>
public interface ISocialModuleFriendService
{
    bool IsAuthenticated();

    /// <summary>Whether this player may have friends.</summary>
    bool IsSocialModuleEnabled();

    /// <summary>What friends see of the player; null until he has shown himself.</summary>
    QVUserModel.Player? GetMyUserModel();

    bool HasCampProfileBeenSet();

    void SetUserStats(int dragonPower, int starCount, int score, int dragonsDiscovered, string bestLevelId);
}
