namespace Corvalis.Brambleton;

/// <summary>What friends are told when the player has changed something about himself.</summary>
public static class CampProfile
{
    public static int GetCampScore() => Level.TryGetCampHighScore();

    /// <summary>The farthest level that he has got to.</summary>
    public static string GetBestLevelId()
    {
        var highest = WorldMapManager.Exists ? WorldMapManager.Instance.GetHighestUnlockedLevel() : null;
        return highest ? highest.ActiveLevelID : QVServices.GetFriendService()?.GetMyUserModel()?.BestLevelId ?? "";
    }

    public static void TellStats() => QVServices.GetFriendService()?.SetUserStats(
        DrawnObject.GetCampDragonPower(), LevelDataManager.TotalHomeStarsEarned, GetCampScore(), Monster.GetTotalDragonsDiscovered(), GetBestLevelId());
}
