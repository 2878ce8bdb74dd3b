using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>What the publisher wants to know of a day among friends.</remarks>
public static partial class LocalDB
{
    const string HelpedFriends = "FriendHelpCountOneday", HelpRewards = "FriendHelpRewardsOneday", LikesOfYesterday = "Last_likes_count";
    const int MostFirstLikes = 10;

    /// <summary>By then, everybody around has heard that somebody is up.</summary>
    const int DayOfNeighbours = 3;

    /// <summary>Whether the neighbours come to the gate: when there is pluck enough, and to everybody on his third day.</summary>
    /// <param name="power">That of the player's home.</param>
    public static bool AreNeighboursUp(int power) => power >= UnlockFriendPower || GetLoginDayCount() >= DayOfNeighbours;

    /// <summary>Who has asked the player for help today.</summary>
    public static List<string> FriendHelpIds => Prefs.GetString(HelpedFriends) is { Length: > 0 } text ? QVJson.Deserialize<List<string>>(text) ?? [] : [];

    public static void UpdateFriendHelpIDs(string firebaseId, bool save)
    {
        var ids = FriendHelpIds;
        if (save && !ids.Contains(firebaseId)) Prefs.SetString(HelpedFriends, JsonSerializer.Serialize<string[]>([.. ids, firebaseId]));
    }

    public static void ResetFriendHelpIDs() => Prefs.SetString(HelpedFriends, "");

    public static int GetFriendHelpCount() => FriendHelpIds.Count;

    public static void AddFriendHelpRewardCount() => Prefs.SetInt(HelpRewards, GetFriendHelpRewardCount() + 1);

    public static int GetFriendHelpRewardCount() => Prefs.GetInt(HelpRewards);

    public static void ResetFriendHelpRewardCount() => Prefs.SetInt(HelpRewards, 0);

    /// <summary>Remembers how many liked the player's garden before today, unless that is known.</summary>
    public static void CheckLikesCount(int recentCount)
    {
        if (Prefs.GetInt(LikesOfYesterday) == 0 && FirestoreSocialDataManager.LikesCount >= recentCount)
            Prefs.SetInt(LikesOfYesterday, FirestoreSocialDataManager.LikesCount - recentCount);
    }

    public static void ResetLikeCount() => Prefs.SetInt(LikesOfYesterday, FirestoreSocialDataManager.LikesCount);

    public static int GetLikesCountOneday()
    {
        int before = Prefs.GetInt(LikesOfYesterday), today = FirestoreSocialDataManager.LikesCount - before;
        return before != 0 || today <= MostFirstLikes ? Math.Clamp(today, 0, maxIntNum) : 0;
    }
}
