/*
 * Answers that there is no login, no friends and no profile, so QVServices.TellFriends turns back
 * before it would call SetUserStats.
 */
using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

[NotBuilt]
public sealed class QVNakamaFriendService : ISocialModuleFriendService, IService
{
    public bool IsAuthenticated() => false;

    public bool IsSocialModuleEnabled() => false;

    public QVUserModel.Player? GetMyUserModel() => null;

    public bool HasCampProfileBeenSet() => false;

    public void SetUserStats(int dragonPower, int starCount, int score, int dragonsDiscovered, string bestLevelId) { }
}
